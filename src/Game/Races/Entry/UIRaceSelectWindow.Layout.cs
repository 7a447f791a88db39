using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceSelectWindow
{
    [Template("UI/Prefab/UIRaceSelectWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UIRaceSelectWindow();
        RaceInfo info = window.m_raceInfo;
        Button auto = Ui.button("Auto", RectTransform.At(Anchor.BottomLeft, 52f, 40f, 290f, 112f), "", window.onAuto, eButtonLook.Calm);
        Ui.group("Caption", RectTransform.Fill(0f, 0f, 0f, 8f),
            Ui.bold("Text", RectTransform.TopBar(52f, 16f, 16f, 8f), StringHelper.get("label_auto"), 32f, Theme.letterEdge(eButtonLook.Calm)),
            Ui.row("Price", RectTransform.BottomBar(42f, bottom: 6f), 4f, Anchor.Center,
                Ui.icon("Ticket", new RectTransform { SizeDelta = new(46f) }, "icon_ticket_view"),
                Ui.fitWidth(window.m_curRaceViewItemCount = Ui.bold("Count", new RectTransform { SizeDelta = new(30f, 42f) }, "", 26f, Theme.letterEdge(eButtonLook.Calm))),
                Ui.fitWidth(window.m_needRaceViewItemCount = Ui.bold("Need", new RectTransform { SizeDelta = new(30f, 42f) }, "/1", 26f, Theme.letterEdge(eButtonLook.Calm)))))
            .SetParent(auto.Owner, keepWorld: false);
        return Ui.asWindow(window, Ui.window("UIRaceSelectWindow", 700f, 470f, StringHelper.get("label_race"), window.onClose,
            info.tournamentName = Ui.label("Name", RectTransform.TopBar(44f, 40f, 40f, 52f), "", 30f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Facts", RectTransform.TopBar(44f, 40f, 40f, 102f), 10f, Anchor.Center,
                info.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(40f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f, Theme.Calm, Anchor.Center, FontWeight.Black)),
                info.weatherType = Ui.icon("Weather", new RectTransform { SizeDelta = new(40f) }, null)),
            window.m_rankGround = Ui.box("RankGround", RectTransform.At(Anchor.Top, 0f, -160f, 330f, 112f), Theme.Hollow,
                Ui.label("Title", RectTransform.LeftBar(120f, left: 20f), StringHelper.get("label_favourite"), 22f, Theme.InkSoft, Anchor.Left),
                window.m_rank = Ui.label("Rank", RectTransform.Fill(130f, 4f, 20f, 8f), "", 64f, Theme.Ink, Anchor.Right, FontWeight.Black)),
            auto,
            Ui.button("Manual", RectTransform.At(Anchor.BottomRight, -52f, 40f, 290f, 112f), StringHelper.get("label_manual"), window.onManual)));
    }
}
