/*
 * Adds the betting row to the shared result screen: a box for each paid place, the stake, and
 * either the winnings or a text for no reward. build() creates the window first, since place()
 * fills its m_cheerInfo list and the return button needs its back(). The amounts and currency
 * icons come later, from setRewardSpin.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceSpinResultWindow
{
    private const float Height = 72f;

    [Template("UI/Prefab/UIRaceSpinResultWindow")]
    private static SceneObject build()
    {
        var window = new UIRaceSpinResultWindow();
        SceneObject bet = line("Bet", "race_spin_stake", out UIRaceSpinStartWindow.CheerBet stake);
        SceneObject win = line("Win", "race_spin_win", out UIRaceSpinStartWindow.CheerBet payout);
        (window.m_cheerBet, window.m_cheerReward) = (stake, payout);
        // Built beside the Win box, but setRewardSpin shows just one of the two. With three places
        // and this text, the visible widths and gaps come to 3 * 160 + 180 + 226 + 4 * 8 = 918 of
        // the row's 920.
        window.m_cheerNoReward = Ui.bold("NoReward", new RectTransform { SizeDelta = new(226f, Height) }, StringHelper.get("eventmode_guide04"), 18f, align: Anchor.Left);
        window.m_cheerNoReward.Wraps = true;
        SceneObject rewards = Ui.row("Rewards", RectTransform.At(Anchor.BottomLeft, 24f, 18f, 920f, 74f), 8f, Anchor.Left,
            [.. Enumerable.Range(0, SpinBet.PaidPlaces).Select(i => place(window, i)), bet, win, window.m_cheerNoReward]);
        return window.buildScreen("SpinResult", rewards, buildReturn("race_to_farm", window.back));
    }

    /// <summary>
    /// The caller gets the two widgets that change through bet; the box itself is found again as
    /// the parent of cheerFee.
    /// </summary>
    private static SceneObject line(string name, string code, out UIRaceSpinStartWindow.CheerBet bet)
    {
        bet = new UIRaceSpinStartWindow.CheerBet
        {
            currency = Ui.icon("Currency", RectTransform.At(Anchor.BottomLeft, 10f, 4f, 38f, 38f), null),
            cheerFee = Ui.bold("Fee", RectTransform.At(Anchor.BottomLeft, 52f, 4f, 120f, 38f), "", 25f, align: Anchor.Left),
        };
        return Ui.box(name, new RectTransform { SizeDelta = new(180f, Height) }, Theme.Toast with { Radius = 22f }, bet.currency, bet.cheerFee,
            Ui.label("Caption", RectTransform.TopBar(24f, 14f, 8f, 5f), StringHelper.get(code), 16f, Color.Hex(0xB9C4F2), Anchor.Left));
    }

    private static SceneObject place(UIRaceSpinResultWindow window, int index)
    {
        // One medal for each index, so SpinBet.PaidPlaces can't go above three without another
        // entry here.
        string[] medals = ["Mark_gold", "Mark_silver", "Mark_bronze"];
        var info = new UIRaceSpinStartWindow.CheerInfo
        {
            cheerFee = Ui.bold("Rate", RectTransform.At(Anchor.TopLeft, 54f, -6f, 100f, 28f), "", 21f, align: Anchor.Left),
            currency = Ui.icon("Currency", RectTransform.At(Anchor.BottomLeft, 52f, 8f, 26f, 26f), null),
            reward = Ui.bold("Reward", RectTransform.At(Anchor.BottomLeft, 80f, 7f, 76f, 28f), "", 19f, align: Anchor.Left),
            select = Ui.box("Select", RectTransform.Fill(-3f, -3f, -3f, -3f), new BoxStyle { Radius = 24f, Top = Color.Clear, Border = Theme.Star, BorderWidth = 5f }),
        };
        // The order of adding counts: setRewardSpin takes entry 0 as first place, entry 1 as
        // second.
        window.m_cheerInfo.Add(info);
        return Ui.box($"Place{index + 1}", new RectTransform { SizeDelta = new(160f, Height) }, Theme.Toast with { Radius = 22f },
            Ui.icon("Medal", RectTransform.At(Anchor.Left, 4f, 0f, 48f, 48f), medals[index]), info.cheerFee, info.currency, info.reward, info.select);
    }
}
