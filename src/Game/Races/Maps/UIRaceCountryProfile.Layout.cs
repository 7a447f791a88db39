/*
 * Lays out the card of the chosen race and hands its labels, ticks and buttons to a new profile.
 * build makes the widgets, with buildPrizes for the prize list and need for the two demands, and
 * puts the profile on the card's own object, where the window looks for it. The texts that depend
 * on the race start empty and are written by setCurrentRace, which the window calls for each race
 * it shows.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceCountryProfile
{
    /// <summary>Those that are worked on by running a race.</summary>
    internal static readonly eMission[] missions =
        [eMission.AnyRace, eMission.GetRaceReward, eMission.RaceLength, eMission.SingleRace, eMission.SingleRaceRank, eMission.Potential];

    internal static SceneObject build(RectTransform rect)
    {
        // The length of this array decides how many places are shown: buildPrizes makes a label
        // for each entry, and setPrize later writes to each.
        var profile = new UIRaceCountryProfile { m_txtRewards = new Label[6] };
        // The same object as the profile's own, so the labels set on it below are those that
        // setCurrentRace fills through m_info.
        RaceInfo info = profile.m_info;
        var enter = Ui.button("Enter", RectTransform.BottomBar(80f, 22f, 22f, 20f), StringHelper.get("common_entrance"), profile.OnClickEntrance);
        // Kept in a field because setCurrentRace changes its step with the lock of the race.
        profile.m_missionGoal = UIMissionGoal.on(enter, 0, missions).GetComponent<UIMissionGoal>()!;
        TutorialStep.on(enter, eTutorialType.Farm, 102, UITutorialManager.eAnchor.LB, activeDelay: 0.6f);
        profile.m_btnEntrance = enter;
        profile.m_txtBtnEntrance = enter.text;
        profile.m_objCheat = Ui.iconButton("Cheat", RectTransform.At(Anchor.TopRight, -10f, -10f, 40f, 40f), "cup", profile.onCheat, eButtonLook.Quiet).Owner;
        profile.m_objCheat.SetActive(false);
        // The array is filled in here, not returned: the profile keeps the same array and so gets
        // the labels.
        SceneObject prizes = buildPrizes(profile.m_txtRewards, RectTransform.TopBar(136f, 22f, 22f, 166f));
        // Parts are stacked by fixed distances from the top: the prizes begin at 166 and are 136
        // high, so they end at 302, and the grade follows at 314. A part that grows must push down
        // those below it. The goal and the button are measured from the bottom instead.
        return Ui.card("Race", rect,
            info.tournamentName = Ui.label("Name", RectTransform.TopBar(48f, 22f, 22f, 14f), "", 30f, Theme.Ink, Anchor.Center, FontWeight.Black),
            Ui.row("Facts", RectTransform.TopBar(44f, 16f, 16f, 66f), 8f, Anchor.Center,
                info.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(40f, 40f) }, null),
                Ui.fitWidth(info.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 36f) }, "", 20f)),
                Ui.fitWidth(info.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 36f) }, "", 20f, Theme.Calm, Anchor.Center, FontWeight.Black)),
                info.weatherType = Ui.icon("Weather", new RectTransform { SizeDelta = new(40f, 40f) }, null)),
            Ui.label("RunnersTitle", RectTransform.TopBar(34f, 26f, 150f, 122f), StringHelper.get("label_runners"), 20f, Theme.InkSoft, Anchor.Left),
            info.horseCount = Ui.label("Runners", RectTransform.TopBar(34f, 200f, 26f, 122f), "", 24f, Theme.Ink, Anchor.Right, FontWeight.Black),
            prizes,
            need("Grade", 314f, StringHelper.get("label_grade"), "mark_star", out profile.m_horseGrade, out profile.m_objCheckGrade),
            need("Fee", 360f, StringHelper.get("label_entry_fee"), "Gold", out profile.m_txtFee, out profile.m_objCheckGold),
            Ui.box("Goal", RectTransform.BottomBar(62f, 22f, 22f, 112f), Theme.RowChosen,
                profile.m_txtCondition = Ui.paragraph("Text", RectTransform.Fill(14f, 4f, 46f, 4f), "", 18f, Theme.Ink, Anchor.Left),
                profile.m_objConditionCheck = Ui.icon("Check", RectTransform.At(Anchor.Right, -8f, 0f, 34f, 34f), "mark_done").Owner),
            enter,
            profile.m_objCheat).Owner.Add(profile).Owner;
    }

    /// <summary>Three medals, and in a line below what the next places earn.</summary>
    private static SceneObject buildPrizes(Label[] rewards, RectTransform rect)
    {
        const float High = 33f;
        string[] medals = ["Mark_gold", "Mark_silver", "Mark_bronze"];
        // Made before the loop, because places from the fourth on are hung into it there.
        SceneObject others = Ui.row("Others", RectTransform.BottomBar(26f, 8f, 8f, 6f), 7f, Anchor.Center);
        Box prizes = Ui.box("Prizes", rect, Theme.Hollow, others);
        for (int i = 0; i < rewards.Length; i++)
        {
            // Indices 0 to 2 have a medal and a line of their own. Indices 3 to 5 become the
            // numbers 4 to 6 and share the bottom row, number first and then its gold.
            if (i >= medals.Length)
            {
                Ui.box("Number", new RectTransform { SizeDelta = new(22f) }, new BoxStyle { Radius = 11f, Top = Theme.InkSoft },
                    Ui.label("Text", RectTransform.Fill(0f, 0f, 0f, 1f), FormattableString.Invariant($"{i + 1}"), 15f, Color.White, Anchor.Center, FontWeight.Black)).Owner.SetParent(others, keepWorld: false);
                // Fits its width to the text, as the amounts differ in length and three of them
                // share one row.
                rewards[i] = Ui.fitWidth(Ui.label("Gold", new RectTransform { SizeDelta = new(40f, 26f) }, "", 17f, Theme.Ink, Anchor.Left, FontWeight.Black));
                rewards[i].Owner.SetParent(others, keepWorld: false);
                continue;
            }

            rewards[i] = Ui.label("Gold", RectTransform.Fill(60f, 0f, 52f), "", 23f, Theme.Ink, Anchor.Right, FontWeight.Black);
            // The lines start at 5, 38 and 71 and end at 104. The bottom row starts there too, 26
            // high and 6 above the edge of a box of 136, so a higher line would run into it.
            Ui.group($"Place{i + 1}", RectTransform.TopBar(High, 14f, 14f, 5f + (i * High)),
                Ui.icon("Medal", RectTransform.At(Anchor.Left, 0f, 0f, High, High), medals[i]),
                rewards[i],
                Ui.icon("Coin", RectTransform.At(Anchor.Right, 0f, 0f, 30f, 30f), "Gold")).SetParent(prizes.Owner, keepWorld: false);
        }

        return prizes.Owner;
    }

    /// <summary>Something that the race asks for, with a tick if the player has it.</summary>
    private static SceneObject need(string name, float top, string title, string icon, out Label value, out SceneObject check)
    {
        // The right margin of 84 leaves room for the icon, which is 34 wide and stands 42 from the
        // edge, and a gap of 8.
        value = Ui.label("Value", RectTransform.Fill(150f, 0f, 84f), "", 24f, Theme.Ink, Anchor.Right, FontWeight.Black);
        // Handed out so that refresh can show or hide it. It has a fixed place, so the value and
        // the icon stay where they are when it is gone.
        check = Ui.icon("Check", RectTransform.At(Anchor.Right, 0f, 0f, 30f, 30f), "mark_done").Owner;
        return Ui.group(name, RectTransform.TopBar(40f, 26f, 22f, top),
            Ui.label("Title", RectTransform.Fill(0f, 0f, 200f), title, 20f, Theme.InkSoft, Anchor.Left),
            value,
            Ui.icon("Icon", RectTransform.At(Anchor.Right, -42f, 0f, 34f, 34f), icon),
            check);
    }
}
