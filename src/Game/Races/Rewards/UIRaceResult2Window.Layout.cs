/*
 * Lays out the second result window. build makes the window object first, because the parts are
 * stored in its fields and the buttons call its methods, then creates the parts and joins them in
 * one panel. Goal, mission chip, worn shoe and map buttons are built in every case; the window's
 * initialize later decides which of them are seen. The comparison with the winner has a builder of
 * its own.
 */
using Fernhoof.Horses;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceResult2Window
{
    /// <summary>As in the result before it, the left side belongs to the horse.</summary>
    [Template("UI/Prefab/UIRaceResult2Window")]
    private static SceneObject build()
    {
        var window = new UIRaceResult2Window { m_top = UITop.build() };
        Confetti confetti = buildConfetti();
        // The bonus page gets the same top bar that the panel shows below, so m_top has to be
        // built before this.
        window.m_profile = UIHorseProfileResult.build(RectTransform.At(Anchor.TopRight, -22f, -104f, UIHorseProfileResult.Width, 262f), window.m_top);
        (window.m_objPotential, window.m_objPotentialMax) = (window.m_profile.m_talent, window.m_profile.m_talentMax);
        SceneObject compare = window.buildCompare();
        SceneObject next = Ui.button("NextRace", RectTransform.At(Anchor.Center, 0f, 0f, 300f, 70f), StringHelper.get("race_next"), window.onNextRace, eButtonLook.Go, "mark_next");
        SceneObject retry = Ui.button("Retry", RectTransform.At(Anchor.Center, 0f, 0f, 300f, 70f), StringHelper.get("race_retry"), window.onRetry, eButtonLook.Warm, "mark_refresh");
        // The order must match eMapButton, NextRace at 0 and Retry at 1, because
        // setActiveMapButton compares the index in this list with the enum value.
        window.m_mapButtons.AddRange([next, retry]);
        // Both buttons fill the same place in this group, so only one may be active at a time. In
        // a league the whole group is hidden.
        window.m_objMapButton = Ui.group("MapButtons", RectTransform.At(Anchor.BottomRight, -22f, 18f, 300f, 70f), next, retry);

        window.m_txtGoal = Ui.bold("Text", RectTransform.Fill(186f, 2f, 16f, 4f), "", 21f, align: Anchor.Left);
        window.m_objGoal = chip("Goal", 18f, 500f, Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 44f, 44f), "cup"),
            Ui.label("Caption", RectTransform.LeftBar(122f, 2f, 4f, 58f), StringHelper.get("race_next_goal"), 19f, Color.Hex(0xFFE27A), Anchor.Left, FontWeight.Black), window.m_txtGoal);
        window.m_missionCompleteAlarm = chip("Mission", 82f, 290f, Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 38f, 38f), "mark_check"),
            Ui.bold("Text", RectTransform.Fill(58f, 2f, 16f, 4f), StringHelper.get("system_mission_end"), 21f, align: Anchor.Left));
        Image shoe = Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 44f, 44f), null);
        SceneObject worn = chip("Shoe", 82f, 210f, shoe, Ui.bold("Text", RectTransform.Fill(58f, 2f, 16f, 4f), StringHelper.get("race_shoe_worn"), 21f, align: Anchor.Left));
        // chip puts everything at x 24. The mission chip beside it is 290 wide and ends at 314, so
        // 326 leaves a gap of 12 in the same row.
        worn.Rect().AnchoredPosition = new(326f, 82f);
        // Added to the chip itself, so that its initialize hides the whole chip and not just the
        // icon when no shoe is worn out.
        window.m_exhaustHorseShoeAlarm = worn.Add(new UIExhaustHorseShoeAlarm { m_icon = shoe });
        // An empty point at the bottom left; loadCrownRewardButton hangs the crown panel on it
        // only when there is one to show.
        window.m_crownRewardPanelParent = Ui.group("CrownReward", new RectTransform { AnchorMin = default, AnchorMax = default, AnchoredPosition = new(164f, 186f), SizeDelta = default });

        SceneObject panel = Ui.group("Panel", RectTransform.Fill(),
            Ui.box("Shade", RectTransform.BottomBar(190f), new BoxStyle { Radius = 0f, Top = Color.Hex(0x141A44, 0f), Bottom = Color.Hex(0x141A44, 0.75f) }),
            window.buildMyRanking(new RectTransform { AnchorMin = new(0f, 1f), AnchorMax = new(0f, 1f), AnchoredPosition = new(340f, -214f), SizeDelta = new(10f) }, confetti),
            window.m_profile, compare, window.m_objGoal, window.m_missionCompleteAlarm, worn, window.m_crownRewardPanelParent,
            window.m_home = Ui.button("Farm", RectTransform.At(Anchor.BottomRight, -338f, 18f, 250f, 70f), StringHelper.get("race_to_farm"), window.onNext, eButtonLook.Calm, "mark_home"),
            window.m_objMapButton, window.m_top, confetti);
        return Ui.asWindow(window, Ui.group("RaceResult2", RectTransform.Fill(), panel));
    }

    private static SceneObject chip(string name, float y, float width, params IEnumerable<SceneObject> parts) =>
        Ui.box(name, RectTransform.At(Anchor.BottomLeft, 24f, y, width, 56f), Theme.Toast with { Radius = 28f }, parts);

    private SceneObject buildCompare()
    {
        // With margins of 16 the captions span 16 to 256 and 310 to 550 of the 566, which leaves
        // 54 in the middle for the arrows, 40 wide.
        const float half = 240f;
        m_barStatMine = Ui.statCompare("Mine", RectTransform.LeftBar(half, 40f, 40f, 16f), UIGaugeAdd.eValueDisplay.Current, barHigh: 24f);
        m_barStatWinner = Ui.statCompare("Winner", RectTransform.RightBar(half, 40f, 40f, 16f), UIGaugeAdd.eValueDisplay.Current, barHigh: 24f);
        SceneObject arrows = Ui.group("Arrows", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(40f, -80f), AnchoredPosition = new(0f, 0f) });
        // One row for each of the first five entries of RaceHorseStat.Abilities, in that order:
        // setStatChangeArrow finds the ability by the row's index.
        for (int i = 0; i < 5; i++)
        {
            Image up = Ui.icon("Up", RectTransform.Fill(), "icon_race_good"), down = Ui.icon("Down", RectTransform.Fill(4f, 4f, 4f, 4f), "icon_race_bad");
            // A winner is told apart from himself by nothing: that must not look like an alarm.
            down.GrayScale = 1f;
            down.Color = Color.White.WithAlpha(0.6f);
            m_statChangeArrows.Add(new(up, down));
            // The anchor is the middle of one of five equal bands from the top down: 0.9 for the
            // first row, 0.5 for the third, 0.1 for the last. The column is 80 lower than the box,
            // which matches the 40 kept free above and below the bars.
            Ui.group($"Arrow{i + 1}", new RectTransform { Anchor = new(0.5f, 1f - ((i + 0.5f) / 5f)), SizeDelta = new(30f) }, up, down).SetParent(arrows, keepWorld: false);
        }

        return Ui.box("Compare", RectTransform.At(Anchor.TopRight, -22f, -378f, UIHorseProfileResult.Width, 232f), Theme.Window,
            caption("MineCaption", Anchor.TopLeft, 16f, "race_mine"), m_txtWinner = caption("WinnerCaption", Anchor.TopRight, -16f, "race_winner"),
            m_barStatMine, m_barStatWinner, arrows,
            m_txtLesson = Ui.label("Lesson", RectTransform.BottomBar(30f, 14f, 14f, 8f), "", 18f, Theme.Ink));

        // Returns the label, because the winner's caption is replaced when the player himself has
        // won.
        static Label caption(string name, Anchor anchor, float x, string code) =>
            Ui.label(name, RectTransform.At(anchor, x, -10f, half, 28f), StringHelper.get(code), 20f, Theme.Ink, weight: FontWeight.Black);
    }
}
