/*
 * Builds the screen of the spin race in three columns: the field at the left, the horse profile in
 * the middle, and the bet with its buttons at the right. build creates the window and its profile,
 * then bet and place fill the window's widget fields while they return their part of the tree.
 * heading is made last and hung into the bar of the finished screen. Values stay blank until
 * initialize and showBet write them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceSpinStartWindow
{
    /// <summary>
    /// Indexed by place minus one, so SpinBet.PaidPlaces may not exceed these three entries.
    /// CheerInfo.set likewise knows rates for places 1 to 3 only.
    /// </summary>
    private static readonly string[] s_medals = ["Mark_gold", "Mark_silver", "Mark_bronze"];

    [Template("UI/Prefab/UIRaceSpinStartWindow")]
    private static SceneObject build()
    {
        const float FieldWide = 340f;
        const float BetWide = 410f;
        // The profile takes what the side columns leave, with a gap of 14 on each side: 1240 - 354
        // - 424 = 462 wide. It is built here because the tree below needs it as a child.
        var window = new UIRaceSpinStartWindow { m_horseProfile = UIHorseAIProfile.build(RectTransform.Fill(FieldWide + 14f, 0f, BetWide + 14f)) };
        SceneObject screen = Ui.screen("UIRaceSpinStartWindow", "", window.onClose,
            Ui.group("Middle", new RectTransform { AnchorMin = new(0.5f, 0f), AnchorMax = new(0.5f, 1f), SizeDelta = new(1240f, -32f) },
                UIRaceStartHorseList.buildBets(RectTransform.LeftBar(FieldWide), out window.m_horseList),
                window.m_horseProfile,
                window.bet(RectTransform.RightBar(BetWide))));
        // TopBar exists only once Ui.screen has returned, so the heading is attached afterwards.
        // Without keepWorld its rectangle counts from the bar.
        window.heading().SetParent(screen.Find("TopBar"), keepWorld: false);
        return Ui.asWindow(window, screen);
    }

    /// <summary>On the bar at the top; the currencies stand at the right.</summary>
    private SceneObject heading() => Ui.group("Heading", RectTransform.Fill(110f, 0f, 450f),
        m_raceInfo.tournamentName = Ui.bold("Name", RectTransform.TopBar(44f, top: 4f), "", 34f, Color.Hex(0x262C80), Anchor.Left),
        Ui.row("Facts", RectTransform.BottomBar(34f, bottom: 6f), 8f, Anchor.Left,
            m_raceInfo.trackType = Ui.icon("Ground", new RectTransform { SizeDelta = new(34f) }, null),
            Ui.fitWidth(m_raceInfo.trackName = Ui.label("GroundName", new RectTransform { SizeDelta = new(60f, 32f) }, "", 19f, Color.White)),
            Ui.fitWidth(m_raceInfo.trackLength = Ui.label("Length", new RectTransform { SizeDelta = new(60f, 32f) }, "", 20f, Theme.Star, Anchor.Center, FontWeight.Black)),
            m_raceInfo.weatherType = Ui.icon("Weather", new RectTransform { SizeDelta = new(34f) }, null),
            m_raceInfo.runners(Color.White)));

    private SceneObject bet(RectTransform rect)
    {
        m_cheerBet = new CheerBet
        {
            currency = Ui.icon("Currency", RectTransform.At(Anchor.TopLeft, 18f, -42f, 46f, 46f), null),
            cheerFee = Ui.label("Value", RectTransform.TopBar(50f, 72f, 168f, 39f), "", 36f, Theme.Ink, Anchor.Left, FontWeight.Black),
        };
        // Must exist before the column below is filled, since place writes into it by index.
        // Select is lazy: place runs when the column walks the sequence, and a second walk would
        // build new rows and replace these entries.
        m_cheerInfo = new CheerInfo[SpinBet.PaidPlaces];
        // The Steps card is 178 high and the Bet card stops 190 above the bottom, which leaves a
        // gap of 12 between them. Change the two numbers together.
        return Ui.group("Right", rect,
            Ui.card("Bet", RectTransform.Fill(0f, 0f, 0f, 190f),
                Ui.label("PotTitle", RectTransform.TopBar(26f, 22f, 168f, 14f), StringHelper.get("spin_pot"), 19f, Theme.InkSoft, Anchor.Left),
                m_cheerBet.currency, m_cheerBet.cheerFee,
                Ui.label("HorseTitle", RectTransform.At(Anchor.TopRight, -22f, -14f, 140f, 26f), StringHelper.get("spin_your_horse"), 19f, Theme.InkSoft, Anchor.Right),
                m_betHorse.cap = Ui.icon("Cap", RectTransform.At(Anchor.TopRight, -72f, -38f, 54f, 54f), null),
                m_betHorse.number = Ui.label("HorseNumber", RectTransform.At(Anchor.TopRight, -22f, -39f, 80f, 50f), "", 34f, Theme.Ink, Anchor.Right, FontWeight.Black),
                Ui.column("Places", RectTransform.Fill(16f, 104f, 16f, 10f), 7f, fits: false, Enumerable.Range(0, SpinBet.PaidPlaces).Select(place))),
            Ui.card("Steps", RectTransform.BottomBar(178f),
                m_betHorse.remain = Ui.label("Left", RectTransform.TopBar(26f, 20f, 20f, 10f), "", 19f, Theme.InkSoft),
                Ui.button("Roulette", RectTransform.TopBar(60f, 20f, 20f, 38f), StringHelper.get("spin_wheel"), onRoulette, eButtonLook.Warm, "Spin_iconGold"),
                m_effStart = Ui.glow("Glow", RectTransform.BottomBar(70f, 14f, 14f, 5f)),
                m_startRace = Ui.interactable(Ui.button("Go", RectTransform.BottomBar(58f, 20f, 20f, 11f), StringHelper.get("label_start"), onStartRace))));
    }

    /// <summary>
    /// Builds the row of one paid place and keeps its widgets in m_cheerInfo for showBet. Index 0
    /// takes Mark_gold and is named Place1. No select frame is given, so the isSelected flag of
    /// CheerInfo.set has no effect in this window.
    /// </summary>
    private SceneObject place(int index)
    {
        Image medal = Ui.icon("Medal", RectTransform.At(Anchor.Left, 14f, 0f, 66f, 66f), s_medals[index]);
        CheerInfo info = m_cheerInfo[index] = new()
        {
            rank = medal,
            cheerFee = Ui.label("Rate", RectTransform.At(Anchor.Left, 92f, 0f, 84f, 44f), "", 28f, Theme.Warm, Anchor.Left, FontWeight.Black),
            currency = Ui.icon("Currency", RectTransform.At(Anchor.Right, -158f, 0f, 38f, 38f), null),
            reward = Ui.label("Reward", RectTransform.RightBar(132f, right: 18f), "", 28f, Theme.Ink, Anchor.Right, FontWeight.Black),
        };
        return Ui.box($"Place{index + 1}", new RectTransform { SizeDelta = new(0f, 90f) }, Theme.Row, medal, info.cheerFee, info.currency, info.reward);
    }
}
