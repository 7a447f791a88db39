/*
 * Lays out the choice between watching a race and riding in it. The facts of the race stand on
 * top, in widgets that belong to the window's RaceInfo, and two large buttons made by choice stand
 * below. The watching button shows the tickets held against the one needed, the riding button the
 * horse's expected place. Counts, place and race facts are filled by initialize.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceSelectWindow
{
    [Template("UI/Prefab/UIRaceSelectWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRaceSelectWindow();
        // The labels and icons of the race are stored in this object, so that its set method can
        // fill them from a table row.
        RaceInfo info = window.m_raceInfo;
        // The two buttons fill the width: 52 + 310 + 310 + 52 = 724 of 740, which leaves 16
        // between them. The need is fixed at "/1" and has to agree with the amount that
        // useRaceViewTicket takes. The rank label keeps its markup because setRank writes size
        // tags into it.
        SceneObject tree = Ui.asWindow(window, Ui.window("UIRaceSelectWindow", 740f, 370f, StringHelper.get("label_race"), window.onClose,
            info.tournamentName = Ui.label("Name", RectTransform.TopBar(44f, 40f, 40f, 52f), "", 30f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Facts", RectTransform.TopBar(44f, 40f, 40f, 102f), 10f, Anchor.Center,
                info.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(40f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f, Theme.Calm, Anchor.Center, FontWeight.Black)),
                info.weatherType = Ui.icon("Weather", new RectTransform { SizeDelta = new(40f) }, null)),
            choice("Auto", RectTransform.At(Anchor.BottomLeft, 52f, 40f, 310f, 160f), "label_auto", window.onAuto, eButtonLook.Calm,
                Ui.icon("Ticket", new RectTransform { SizeDelta = new(64f) }, "icon_ticket_view"),
                Ui.fitWidth(window.m_curRaceViewItemCount = Ui.bold("Count", new RectTransform { SizeDelta = new(30f, 60f) }, "", 32f, Theme.letterEdge(eButtonLook.Calm))),
                Ui.fitWidth(window.m_needRaceViewItemCount = Ui.bold("Need", new RectTransform { SizeDelta = new(30f, 60f) }, "/1", 32f, Theme.letterEdge(eButtonLook.Calm)))),
            // The place is what to expect of the player: the jockey rides worse.
            choice("Manual", RectTransform.At(Anchor.BottomRight, -52f, 40f, 310f, 160f), "label_manual", window.onManual, eButtonLook.Go,
                Ui.bold("Title", new RectTransform { SizeDelta = new(124f, 60f) }, StringHelper.get("label_favourite"), 20f, Theme.letterEdge(eButtonLook.Go), Anchor.Left),
                Ui.fitWidth(window.m_rank = Ui.bold("Rank", new RectTransform { SizeDelta = new(60f, 70f) }, "", 64f, Theme.letterEdge(eButtonLook.Go))))));
        // The edge of the large letters would swallow the small ones beside them.
        window.m_rank.OutlineWidth = 3f;
        return tree;
    }

    /// <summary>A button that tells below its caption what to know before it is pressed.</summary>
    private static FaceButton choice(string name, RectTransform rect, string caption, Action clicked, eButtonLook look, params IEnumerable<SceneObject> facts)
    {
        // The button's own caption stays empty, since the caption goes into the group below, above
        // the facts.
        FaceButton button = Ui.button(name, rect, "", clicked, look);
        // Of the button's 160, the margins of 10 and 16 leave 134. The caption takes the upper 50
        // and the facts start at 56, which leaves them 78, enough for the rank's 70.
        Ui.group("Caption", RectTransform.Fill(16f, 10f, 16f, 16f),
            Ui.bold("Text", RectTransform.TopBar(50f), StringHelper.get(caption), 32f, Theme.letterEdge(look)),
            Ui.row("Facts", RectTransform.Fill(0f, 56f, 0f, 0f), 4f, Anchor.Center, facts))
            .SetParent(button.Owner, keepWorld: false);
        return button;
    }
}
