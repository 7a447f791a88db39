using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// Has the rules settle a race that was run: box, reward, level and crowns, each asked for when the one before was granted,
/// the missions, and the points of the season. A league answers in its own time.
/// </summary>
/// <param name="race">The race.</param>
/// <param name="ranking">The place of the player's horse, from 1.</param>
/// <param name="horseUuid">The player's horse.</param>
/// <param name="result">Takes what the race brought, as the answers come.</param>
public sealed class RaceSettlement(RaceRow race, int ranking, string horseUuid, UIRaceResult2WindowData result)
{
    public eItemEvent injury { get; init; }

    /// <summary>How well the player rode; null when he didn't.</summary>
    public float? riding { get; init; }

    public eRaceMode mode { get; init; } = RaceCourse.data?.raceMode ?? eRaceMode.Normal;

    // The window may be closed when one of these is called.
    public required Action<S2C_ReceiveRaceResultBox> boxCame { get; init; }
    public required Action<S2C_ReceiveRaceResultReward> rewardCame { get; init; }
    public required Action<S2C_SetUserLevel> levelCame { get; init; }
    public required Action<S2C_GetCrownRewardStatus> crownsCame { get; init; }

    private static GameServer server => GameServer.getInstance();

    /// <param name="gold">What the place earns, as missions count it.</param>
    public void begin(int gold)
    {
        requestBox();
        progressMissions(gold);
        server.requestAddSeasonPassPoint(mode == eRaceMode.League ? eSeasonPassPoint.MultiRace : eSeasonPassPoint.SingleRace, null);
    }

    private void requestBox()
    {
        var ask = new C2S_ReceiveRaceResultBox { raceId = race.id, myHorseRanking = ranking, horseUuid = horseUuid };
        server.requestCallback<S2C_ReceiveRaceResultBox>(ask, s2c =>
        {
            boxCame(s2c);
            requestReward();
        });
    }

    private void requestReward()
    {
        var ask = new C2S_ReceiveRaceResultReward
        {
            raceId = race.id,
            myHorseRanking = ranking,
            horseUuid = horseUuid,
            eMode = mode,
            eInjury = injury,
            riding = riding,
        };
        server.requestCallback<S2C_ReceiveRaceResultReward>(ask, s2c =>
        {
            result.gold = s2c.gold;
            result.gem = s2c.gem;
            result.newOpenRaceId = s2c.newOpenRaceId;
            result.exhaustHorseShoeId = s2c.exhaustHorseShoeId;
            result.myHorse = s2c.horse;
            rewardCame(s2c);
            if (s2c.newOpenWorldId is 2 or 3)
                PlayerPrefsHelper.instance.setBool(PlayerPrefsKey.OpenOptionWindowWithHightlightCloud, true);
            requestUserLevel();
            if (GameTableHelper.instance.getTable<ShopTable>(eTable.Shop).findByRaceId(race.id) is { } offer)
                server.request<S2C_AddBundle>(new C2S_AddBundle { bundleId = offer.itemId });
            server.requestCallback<S2C_GetCrownRewardStatus>(new C2S_GetCrownRewardStatus(), requestCrowns);
        });
    }

    private void requestUserLevel()
    {
        var ask = new C2S_SetUserLevel { userLevel = new LevelExp(0, race.rewardExp) };
        server.requestCallback<S2C_SetUserLevel>(ask, s2c =>
        {
            result.level = s2c.nowUserLevel;
            levelCame(s2c);
        });
    }

    /// <summary>Taken before the player reads of them, like all the rest: he may quit right here.</summary>
    private void requestCrowns(S2C_GetCrownRewardStatus status)
    {
        if (!status.crownRewards.isAllReceived)
            result.crowns = server.request<S2C_ReceiveRaceResultCrown>(new C2S_ReceiveRaceResultCrown { ranking = ranking });
        crownsCame(status);
    }

    private void progressMissions(int gold)
    {
        foreach ((eMission mission, int value1, int value2) in MissionRaces.findDeeds(race, ranking, gold))
        {
            var s2c = server.request<S2C_ProgressMission>(new C2S_ProgressMission { missionType = mission, value1 = value1, value2 = value2 });
            if (s2c is not { isSuccess: true, missionEvent: eMissionEvent.PossibleComplete })
                continue;

            result.isMissionComplete = true;
            GameMsgHelper.post(new ToastMsg(StringHelper.get("system_mission_end"), true));
        }
    }
}
