/*
 * Shows the finishers and settles the player's bet. initialize reads the race and the stake, fills
 * the list, shows the reward for the player's place and then asks the server to pay. The answer
 * stores m_gold and clears the saved bet; when the opening animation ends, onAnimationOpenEndEvent
 * posts that m_gold for the currency display. m_row, the race's table row, may be null, and then
 * the bet's amounts are not filled in.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The result of a race that the player has bet on, and what the bet pays.</summary>
public partial class UIRaceSpinResultWindow : UIRaceResultWindow
{
    private readonly List<UIRaceSpinStartWindow.CheerInfo> m_cheerInfo = [];
    private UIRaceSpinStartWindow.CheerBet m_cheerBet = null!;
    private UIRaceSpinStartWindow.CheerBet m_cheerReward = null!;
    private Label m_cheerNoReward = null!;
    private LocalBaseItem? m_gold;

    /// <summary>What was bet; the saved bet is over when it is paid.</summary>
    private SafeInt m_safeGold;

    private SpinRaceRow? m_row;

    public override void initialize(UIWidgetData data)
    {
        m_raceId = RaceCourse.data?.raceId ?? 0;
        base.initialize(data);
        RaceHorse? horse = RaceHorseHelper.instance.getMyHorse();
        m_myHorseLevel = horse?.horseLevel ?? 0;
        m_myHorseUuid = horse?.horseUuid ?? "";
        m_top.requestGetCurrency();
        m_top.hideCondition();
        // Copied before requestReward, whose callback clears the saved bet; the display and the
        // request both use this copy.
        m_safeGold.Value = SpinBet.betGold;
        m_row = GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, m_raceId);
        if (m_row is not null)
            setTournamentInfo(m_row.nameId, m_row.trackLength, m_row.trackType, m_row.horseCount);

        foreach ((RaceRanking.FinalRanking entry, RaceHorse runner, int ranking) in getFinishers())
        {
            loadHorsePrefab(createData(entry, runner, ranking), eResource.UIRaceSpinResultHorse);
            if (!runner.isMyHorse)
                continue;

            setMyHorse(entry, ranking, runner.horseName);
            setRewardSpin(ranking);
        }

        if (GameServer.getInstance().request<S2C_GetUserLevel>(new C2S_GetUserLevel()) is { isSuccess: true } level)
            m_top.setLevel(level.nowUserLevel);
        // Comes after the loop, since the request carries the player's place, which is found
        // there.
        requestReward();
        GameServer.getInstance().requestAddSeasonPassPoint(eSeasonPassPoint.SpinRace, null);
        playFanfare();
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        // Nothing is posted without the server's answer, or for a place that isn't paid.
        if (m_row is null || m_gold is null || m_myHorseRanking > SpinBet.PaidPlaces)
            return;

        eCurrencyValueId id = m_row.betFeeType == (int)eCurrency.Gem ? eCurrencyValueId.ResultGem : eCurrencyValueId.ResultGold;
        GameMsgHelper.post(new SetCurrencyItemMsg(id, m_gold, m_cheerReward.currency, true));
    }

    /// <summary>A bet leads to no further window.</summary>
    public override void onResult2()
    {
        // back() has set m_isLeft by the time it calls this; clearing it lets a later back() come
        // here again.
        stay();
        onNext();
    }

    private void setRewardSpin(int ranking)
    {
        if (m_row is null)
            return;

        int pot = m_safeGold.Value;
        Sprite? currency = GameResourceHelper.getInstance().getSprite((eCurrency)m_row.betFeeType);
        // Second place, ranking 2, selects index 1; a place past the end of the list selects none.
        for (int i = 0; i < m_cheerInfo.Count; i++)
            m_cheerInfo[i].set(m_row, i + 1, pot, isSelected: i == ranking - 1);

        m_cheerBet.set(pot, currency);
        // Starts at 0 and, for a paid place, counts up to the payout after a delay of 0.8.
        m_cheerReward.set(0, currency);
        bool isPaid = ranking <= SpinBet.PaidPlaces;
        // The parent is the whole Win box, so its caption and icon come and go with the amount.
        m_cheerReward.cheerFee.Owner.Parent!.SetActive(isPaid);
        m_cheerNoReward.Owner.SetActive(!isPaid);
        if (isPaid)
            countUp(m_cheerReward.cheerFee, m_row.parseGold(pot, ranking), StringHelper.getCommaInt, delay: 0.8f);
    }

    private void requestReward()
    {
        var ask = new C2S_ReceiveRaceResultReward
        {
            raceId = m_raceId,
            myHorseRanking = m_myHorseRanking,
            horseUuid = m_myHorseUuid,
            eMode = RaceCourse.data?.raceMode ?? eRaceMode.Spin,
            betGold = m_safeGold.Value,
        };
        GameServer.getInstance().requestCallback<S2C_ReceiveRaceResultReward>(ask, s2c =>
        {
            m_gold = s2c.gold;
            SpinBet.clear();
            // Unpaid places, and a ranking of 0, are not logged.
            if (m_myHorseRanking is >= 1 and <= SpinBet.PaidPlaces)
                FirebaseAnalytics.logIdEvent(eAnalystics.SpinMode_reward_Id, m_myHorseRanking);
        });
    }
}
