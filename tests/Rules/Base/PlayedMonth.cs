/*
 * Drives a whole game from the player's side: each day logs in, makes three visits to the farm and
 * moves the clock on by 24 hours in all. A visit first ends the timers that have run out, then
 * races, trains, breeds, builds, trades and collects, checking gold, level and room in the
 * databases before it asks. Every request goes through one method, which notes refusals and can
 * restart the game after each answer. Because a restart replaces the databases, they are looked up
 * anew through the game, and steps carry uuids rather than records from one request to the next.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;

namespace Fernhoof.Tests;

/// <summary>
/// Plays as a diligent player does, through requests alone: cares, trains, races, breeds, opens, builds and collects.
/// Asks only for what the player could see is possible, so that every refusal is a fault.
/// </summary>
public sealed class PlayedMonth(RulesGame game, bool isRestarting)
{
    /// <summary>
    /// The race entered at present. It moves on whenever a result opens a new one.
    /// </summary>
    private int m_raceId = 101;

    public int racesAVisit { get; init; } = 6;

    public List<string> refusals { get; } = [];

    /// <summary>
    /// Counts the foals sent to grow up, not the births.
    /// </summary>
    public int foals { get; private set; }

    public int chapter => game.db<UserDB>(eDB.User).missions.curMainChapter;

    private ItemDB items => game.db<ItemDB>(eDB.Item);

    private HorseDB horses => game.db<HorseDB>(eDB.Horse);

    /// <summary>
    /// Worked out anew at each use, so a horse sent to train or to breed drops out for the steps
    /// after it. Recovering condition does not keep a horse from being idle.
    /// </summary>
    private List<LocalMyHorse> idle => horses.find(eHorseBio.Adult)
        .FindAll(horse => horse.itemEvent is eItemEvent.None or eItemEvent.Condition);

    public void play(int days)
    {
        for (int day = 0; day < days; day++)
        {
            var login = ask<S2C_Login>(new C2S_Login());
            if (login!.isNextDayLogin)
                ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.LoginGame });

            collectLoginReward();
            // Three visits of 5 hours and the 9 hours of night make 24, so each pass of the outer
            // loop begins at the same time of day.
            for (int visit = 0; visit < 3; visit++)
            {
                ask<S2C_GetFarmList>(new C2S_GetFarmList());
                ask<S2C_GetMultiItemList>(new C2S_GetMultiItemList { parentsIds = [(int)eItem.Free, (int)eItem.Equip, (int)eItem.Feed] });
                ask<S2C_GetHorseList>(new C2S_GetHorseList());
                endTimers();
                race();
                train();
                breed();
                build();
                trade();
                collectRewards();
                game.clock.Advance(TimeSpan.FromHours(5));
            }

            game.clock.Advance(TimeSpan.FromHours(9));
        }
    }

    /// <summary>
    /// A missing answer counts as a refusal and is noted with the error and the request before any
    /// restart, as the restart would replace the game's state. Callers pass mayQuit as false when
    /// the next request must still belong to the same session.
    /// </summary>
    private T? ask<T>(MurvexHelper.C2S request, bool mayQuit = true) where T : MurvexHelper.S2C
    {
        var answer = game.ask<T>(request);
        if (answer is null)
            refusals.Add($"{game.lastError} to {request.GetType().Name} {MurvexHelper.JsonHelper.toJson(request)}");
        if (isRestarting && mayQuit)
            game.restart();

        return answer;
    }

    /// <summary>What the countdowns of the farm do, and the taps that follow.</summary>
    private void endTimers()
    {
        // Copied first, because the requests in the loop change the list of timers.
        foreach (var timer in ask<S2C_GetCoolTimes>(new C2S_GetCoolTimes())!.coolTimes.ToArray())
        {
            // Timers that belong to no item are passed over, and a timer has run out only once the
            // clock is past its time, not at that very tick.
            if (items.findByUuid(timer.id) is null || game.clock.Now.Ticks <= timer.coolTime)
                continue;
            // The horse shop is reset for free instead of being ended, and the timer of the shop
            // itself is left alone.
            if (timer.type == (int)eItemEvent.ShopHorseReset)
                ask<S2C_ResetShopHorse>(new C2S_ResetShopHorse { isFree = true });
            else if (timer.type != (int)eItemEvent.Shop)
                ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = timer.id, eEvent = (eItemEvent)timer.type });
        }

        // Only the uuids are kept, since each request changes the list searched and may replace
        // the horses in it.
        foreach (string uuid in horses.find(eItemEvent.TrainingDone).ConvertAll(horse => horse.uuid))
        {
            ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = uuid, eEvent = eItemEvent.TrainingDone });
            ask<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = uuid });
        }

        foreach (string uuid in horses.find(eItemEvent.Child).FindAll(horse => !horse.isAdult()).ConvertAll(horse => horse.uuid))
        {
            ask<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = uuid });
            foals++;
        }

        foreach (string uuid in items.findItems((int)eItem.Box).FindAll(box => box.itemEvent == eItemEvent.OpenDone).ConvertAll(box => box.uuid))
            openBox(uuid);

        foreach (string uuid in items.findItems((int)eItem.Box).FindAll(box => box.itemEvent == eItemEvent.Waiting).ConvertAll(box => box.uuid))
            ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = uuid, eEvent = eItemEvent.Opening });

        // The ground is taken to exist. Once its timer is done the wait is cleared and the next
        // one started at once, so it yields again on a later visit.
        var ground = game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground)!;
        if (ground.itemEvent == eItemEvent.OpenDone)
        {
            ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = ground.uuid, eEvent = eItemEvent.OpenDone });
            ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = ground.uuid, eEvent = eItemEvent.Opening });
        }
    }

    private void openBox(string uuid)
    {
        var opened = ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = uuid });
        // The mission gets the box's id only if the answer names a box and the item can still be
        // found, and otherwise 0.
        progress(eMission.OpenBox, opened?.boxUuid is null ? 0 : items.findByUuid(uuid)?.id ?? 0, 0);
        // A box that is still in its opening state needs its timer started again.
        if (items.findByUuid(uuid)?.itemEvent == eItemEvent.Opening)
            ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = uuid, eEvent = eItemEvent.Opening });
    }

    private void race()
    {
        var row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, m_raceId)!;
        for (int i = 0; i < racesAVisit; i++)
        {
            // Chosen again for each race by its present grade and condition. With no fit horse or
            // too little gold for the fee the visit's racing ends, as entering anyway would count
            // as a refusal.
            var horse = idle.Find(horse => row.isSatisfiedNeedHorseGrade(horse.grade) && horse.condition > 30f);
            if (horse is null || game.gold < row.fee)
                return;

            string uuid = horse.uuid;
            ask<S2C_RaceEnter>(new C2S_RaceEnter { raceId = m_raceId, eMode = eRaceMode.Normal });
            ask<S2C_RaceStart>(new C2S_RaceStart { raceId = m_raceId, myHorseUuid = uuid, eMode = eRaceMode.Normal });
            // The places go round from 1 to 4, so six races end 1, 2, 3, 4, 1, 2 and both wins and
            // losses are played.
            int ranking = 1 + i % 4;
            ask<S2C_ReceiveRaceResultBox>(new C2S_ReceiveRaceResultBox { raceId = m_raceId, myHorseRanking = ranking, horseUuid = uuid });
            var result = ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward { raceId = m_raceId, myHorseRanking = ranking, horseUuid = uuid, eMode = eRaceMode.Normal });
            ask<S2C_ReceiveRaceResultCrown>(new C2S_ReceiveRaceResultCrown { ranking = ranking });
            ask<S2C_SetUserLevel>(new C2S_SetUserLevel { userLevel = new MurvexHelper.LevelExp(0, row.rewardExp) });
            ask<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = eSeasonPassPoint.SingleRace });
            progress(eMission.AnyRace, 0, 0);
            progress(eMission.SingleRace, m_raceId, ranking);
            progress(eMission.SingleRaceRank, m_raceId, ranking);
            ask<S2C_GetHorseList>(new C2S_GetHorseList());
            // Also false when the result was refused, as a missing answer has no id to compare.
            // The row must change along with the id, because the remaining races of this visit
            // read their grade and fee from it.
            if (result?.newOpenRaceId > 0)
            {
                m_raceId = result.newOpenRaceId;
                row = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, m_raceId)!;
            }
        }
    }

    private void train()
    {
        var room = game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning)!.findEmptySlot();
        // Training adds 2 to speed, and the sum must stay below saved speed plus its maximum. With
        // a limit of 30, a horse at 27 trains and one at 28 does not.
        var horse = idle.Find(horse => horse.condition > 20f && horse.stat.speed + 2 < horse.statSave.speed + horse.statMaxSave.speed);
        if (room is null || horse is null || game.gold < 1000)
            return;

        ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = horse.uuid, eEvent = eItemEvent.Training, slotUuid = room.uuid, localTraining = new LocalTraining(eTraining.Speed, 2) });
        progress(eMission.Training, (int)eTraining.Speed, 0);
    }

    /// <summary>
    /// Needs a mare without a foal, a stallion, 3000 gold and room in the stable, each checked
    /// beforehand.
    /// </summary>
    private void breed()
    {
        var mare = idle.Find(horse => horse is { gender: eGender.Female, mateChance: > 0, haveFoal: false });
        var stallion = idle.Find(horse => horse is { gender: eGender.Male, mateChance: > 0 });
        if (mare is null || stallion is null || game.gold < 3000 || StableRules.checkRoom(horses, game.db<FarmDB>(eDB.Farm)) != eProtocolError.None)
            return;

        string mareUuid = mare.uuid;
        // A failed mating is an ordinary outcome and ends the step without being noted, while a
        // refusal has already been noted by the request.
        if (ask<S2C_Mating>(new C2S_Mating { maleUuid = stallion.uuid, femaleUuid = mareUuid }) is not { mateFail: false } mated)
            return;

        string foalUuid = mated.newHorse!.uuid;
        // Mare and foal each get a growing timer of their own.
        ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = mareUuid, eEvent = eItemEvent.GrowUp });
        ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = foalUuid, eEvent = eItemEvent.GrowUp });
        progress(eMission.MatingHorse, 0, 0);
    }

    private void build()
    {
        var table = GameTableHelper.instance.getItemBuildingTable();
        // Works on a copy, so each building rises by one level at most in a visit.
        foreach (var building in game.db<FarmDB>(eDB.Farm).farms.getBuildings().ToArray())
        {
            var row = table.findItemRow(building.childType, building.level);
            if (row is null || building.level >= table.findMaxLevel(building.childType) || row.playerLevel > game.db<UserDB>(eDB.User).userLevel.level
                || items.checkPrice(row.upgradePriceType, row.upgradePrice + 2000) != eProtocolError.None)
            {
                continue;
            }

            ask<S2C_UpgradeItem>(new C2S_UpgradeItem { buildingUuid = building.uuid, value = 1 });
            progress(eMission.BuildUpgarde, building.childType, 0);
        }
    }

    private void trade()
    {
        // The highest id counts as the best. The player must hold at least one piece of head gear,
        // since the maximum of an empty list throws.
        int best = items.findItems((int)eItem.Equip).FindAll(item => item.childType == (int)eEquip.Head && item.count > 0).Max(item => item.id);
        ask<S2C_SetCurItem>(new C2S_SetCurItem { row = best });
        // One horse at most is sold in a visit, and only from five idle ones upwards, so four
        // remain. The current horse is never offered.
        if (idle.Count > 4 && idle.Find(horse => horse.uuid != horses.curHorseUuid) is { } spare)
            ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = spare.uuid });
    }

    private void collectLoginReward()
    {
        var status = ask<S2C_GetLoginRewardStatus>(new C2S_GetLoginRewardStatus())!;
        while (status.loginRewards.findRewardByStatus(eReceiveStatus.Possible) is { } reward)
        {
            // No restart may come between receiving the reward and opening its chest, or the chest
            // would no longer be there to open directly.
            var received = ask<S2C_ReceiveLoginReward>(new C2S_ReceiveLoginReward { loginRewardRowId = reward.loginRewardRowId }, mayQuit: false)!;
            // The answer's list replaces the old one. Otherwise the same reward would be found as
            // possible again and the loop would not end.
            status.loginRewards = received.loginRewards;
            openChest(received.receiveItem);
        }
    }

    private void collectRewards()
    {
        var quest = ask<S2C_GetQuestStatus>(new C2S_GetQuestStatus())!;
        if (quest.dailyRewards.getCurReward() is not null && !MurvexHelper.TimeHelper.isCoolTime(quest.dailyRewards.coolTime))
            ask<S2C_ReceiveDailyReward>(new C2S_ReceiveDailyReward());
        if (game.db<CrownRewardDB>(eDB.CrownReward).rewards.isEnableReceive())
            collectCrownReward();

        // Missions are brought up to date before the completable ones are read, and the ids are
        // copied because completing a mission changes them.
        ask<S2C_refreshMission>(new C2S_refreshMission());
        ask<S2C_GetMainMission>(new C2S_GetMainMission());
        foreach (int id in game.db<UserDB>(eDB.User).getPossibleCompleteMissions().ToArray())
            ask<S2C_CompleteMainMission>(new C2S_CompleteMainMission { missionId = id });
    }

    private void collectCrownReward() => openChest(ask<S2C_ReceiveCrownRewardItem>(new C2S_ReceiveCrownRewardItem(), mayQuit: false)?.receiveItem);

    /// <summary>A chest among the rewards opens by itself. For who quits before, it waits among the presents.</summary>
    private void openChest(LocalBaseItem? reward)
    {
        if (reward is { parentsType: (int)eItem.Box })
            ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = reward.uuid, eOpenType = eBoxOpenType.ShopOpen });
    }

    /// <summary>
    /// The values depend on the mission: race and place for a single race, the kind for training,
    /// the building type for an upgrade, and 0 where nothing is needed.
    /// </summary>
    private void progress(eMission mission, int value1, int value2) =>
        ask<S2C_ProgressMission>(new C2S_ProgressMission { missionType = mission, value1 = value1, value2 = value2 });
}
