/*
 * Builds the screen shown before a race against the best of a league: the runners on the left, the
 * player's horse in the middle, the race on the right. The window object is made first, since the
 * lists, bars and labels are stored in it and in its horse profile and race info as they are
 * created. The window's initialize then fills them, and the buttons call its onClose and
 * onSelectHorse.
 */
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

public partial class UIRaceLeagueStartWindow
{
    [Template("UI/Prefab/UIRaceLeagueStartWindow")]
    private static SceneObject build()
    {
        // The widths of the side cards. The middle group is 1240 wide and keeps a gap of 14 at
        // each side, so the horse gets 1240 - 434 - 344 = 462; widening a card narrows the horse.
        const float FieldWide = 420f;
        const float RaceWide = 330f;
        var window = new UIRaceLeagueStartWindow { m_horseProfile = new UIHorseProfile() };
        UIHorseProfile profile = window.m_horseProfile;
        ScrollRect rows = Ui.list("Rows", RectTransform.Fill(10f, 50f, 6f, 10f), 4f);
        // The list component sits on the scroll view itself, but its rows go under the content,
        // which is what scrolls.
        window.m_horseList = rows.Owner.Add(new UIRaceStartHorseList { m_listParent = rows.Content.Owner });
        // The bars are 182 high, and the stage leaves 196 free below it, which makes a gap of 14.
        // Change both together.
        profile.m_BarAbility = Ui.statBars("Stats", RectTransform.BottomBar(182f, 4f, 4f, 0f), UIGaugeAdd.eValueDisplay.CurItem);
        return Ui.asWindow(window, Ui.screen("UIRaceLeagueStartWindow", StringHelper.get("league_honour_race"), window.onClose,
            Ui.group("Middle", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(1240f, -32f) },
                Ui.card("Field", RectTransform.LeftBar(FieldWide),
                    Ui.label("Title", RectTransform.TopBar(38f, 22f, 22f, 10f), StringHelper.get("label_runners"), 20f, Theme.InkSoft, Anchor.Left),
                    rows),
                Ui.group("Horse", RectTransform.Fill(FieldWide + 14f, 0f, RaceWide + 14f),
                    profile.stage(RectTransform.Fill(0f, 0f, 0f, 196f), canRename: false, canBrowse: true),
                    profile.m_BarAbility).Add(profile),
                race(window, RectTransform.RightBar(RaceWide)))));
    }

    /// <summary>
    /// Makes the race card and puts its labels into the window's m_raceInfo. It has neither a
    /// weather icon nor conditions, unlike the card in the league window.
    /// </summary>
    private static Box race(UIRaceLeagueStartWindow window, RectTransform rect)
    {
        RaceInfo info = window.m_raceInfo;
        // The rules fill what is left between the rows above, which end at 166, and the button,
        // which ends 94 from the bottom.
        return Ui.card("Race", rect,
            info.tournamentName = Ui.label("Name", RectTransform.TopBar(44f, 16f, 16f, 16f), "", 27f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Ground", RectTransform.TopBar(44f, 16f, 16f, 70f), 10f, Anchor.Center,
                info.trackType = Ui.icon("Icon", new RectTransform { SizeDelta = new(42f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("Name", new RectTransform { SizeDelta = new(60f, 36f) }, "", 22f)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 23f, Theme.Calm, Anchor.Center, FontWeight.Black))),
            Ui.row("Runners", RectTransform.TopBar(44f, 16f, 16f, 122f), 10f, Anchor.Center,
                Ui.icon("Icon", new RectTransform { SizeDelta = new(40f) }, "icon_horse_bay"),
                Ui.fitWidth(info.horseCount = Ui.label("Count", new RectTransform { SizeDelta = new(30f, 36f) }, "", 23f, Theme.Ink, Anchor.Center, FontWeight.Black))),
            Ui.paragraph("Rules", RectTransform.Fill(26f, 190f, 26f, 110f), StringHelper.get("league_honour_rules"), 20f, Theme.InkSoft, Anchor.Top),
            Ui.button("Go", RectTransform.BottomBar(78f, 16f, 16f, 16f), StringHelper.get("label_start"), window.onSelectHorse));
    }
}
