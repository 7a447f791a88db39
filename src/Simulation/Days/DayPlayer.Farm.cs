/*
 * Plays the part of a visit that goes to the farm: it sends requests as a player's taps would, and
 * spends gold by fixed shares of the purse. lookAfterFarm makes the round; collectRewards, work
 * and findWishes stand apart from it. When ask gives null the request was refused, and several
 * loops here need that to end. Gold and items are looked at when a decision is made, so it sees
 * what the one before has left.
 */
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Jobs;
using Fernhoof.Missions;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;

namespace Fernhoof.Simulation;

// Timers, chests, gear, buildings and rewards.
public sealed partial class DayPlayer
{
    private const int FreeGold = 101;
    private const int FreeGems = 111;
    private const int FreeHay = 301;

    // Of the gold at hand.
    private const double SmallChange = 0.04;

    private static readonly eEquip[] Tack = [eEquip.Head, eEquip.Saddle, eEquip.Knee];

    // What a share of each ability is worth in a race.
    private static readonly GameSettings.Race.OddsFormula Weights = GameSettings.instance.race.oddsFormula;

    /// <summary>
    /// The order matters: endTimers opens chests before dress picks the best gear, and upgrades
    /// report their progress before completeMissions collects. Gear from a chest bought in shop is
    /// not worn before the next round.
    /// </summary>
    private void lookAfterFarm()
    {
        endTimers();
        dress();
        build();
        shop();
        completeMissions();
    }

    /// <summary>What the countdowns of the farm do, and the taps that follow.</summary>
    private void endTimers()
    {
        foreach (LocalCoolTime timer in ask<S2C_GetCoolTimes>(new C2S_GetCoolTimes())!.coolTimes.ToArray())
        {
            // A timer is over only after its last tick, and one whose item is gone is passed over.
            if (m_clock.Now.Ticks <= timer.coolTime || items.findByUuid(timer.id) is null)
                continue;
            // Timers of the free offers are not ended here; shop asks isCoolTime about them
            // itself.
            if (timer.type == (int)eItemEvent.ShopHorseReset)
                ask<S2C_ResetShopHorse>(new C2S_ResetShopHorse { isFree = true });
            else if (timer.type != (int)eItemEvent.Shop)
                ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = timer.id, eEvent = (eItemEvent)timer.type });
        }

        // Has to follow the loop above, because ending a Training timer is what brings a horse to
        // TrainingDone.
        foreach (LocalMyHorse horse in horses.find(eItemEvent.TrainingDone).ToArray())
            finishTraining(horse);

        foreach (LocalMyHorse foal in horses.find(eItemEvent.Child).FindAll(static horse => !horse.isAdult()))
        {
            ask<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = foal.uuid });
            progress(eMission.GetHorse, (int)foal.grade);
        }

        openChests();
        collectIncome();
    }

    private void openChests()
    {
        // Chests of the store wait there; others are presents, which open at once.
        List<LocalSlot> places = farms.findBuildingWithType((int)eFarmHouse.Box)!.slotList;
        foreach (LocalBaseItem box in items.findItems((int)eItem.Box))
        {
            // A chest is in the store when a slot names its uuid. There it is opened at OpenDone
            // and gets its countdown at Waiting; in any other state it is left alone.
            if (!places.Exists(slot => slot.horseUuid == box.uuid))
                open(box.uuid, eBoxOpenType.ShopOpen);
            else if (box.itemEvent == eItemEvent.OpenDone)
                open(box.uuid, eBoxOpenType.None);
            else if (box.itemEvent == eItemEvent.Waiting)
                ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = box.uuid, eEvent = eItemEvent.Opening });
        }
    }

    private void open(string uuid, eBoxOpenType type)
    {
        if (ask<S2C_GetBoxItem>(new C2S_GetBoxItem { itemUuid = uuid, eOpenType = type }) is null)
            return;

        progress(eMission.OpenBox);
        if (items.findByUuid(uuid)?.itemEvent == eItemEvent.Opening)
            ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = uuid, eEvent = eItemEvent.Opening });
    }

    private void collectIncome()
    {
        LocalBuilding ground = farms.findBuildingWithType((int)eFarmHouse.Ground)!;
        if (ground.itemEvent != eItemEvent.OpenDone)
            return;

        // The first request takes what is ready, the second starts the next countdown, without
        // which a later visit would find nothing new.
        ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = ground.uuid, eEvent = eItemEvent.OpenDone });
        ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = ground.uuid, eEvent = eItemEvent.Opening });
    }

    /// <summary>Wears the best gear, and makes better what is worn; also the rest while a mission asks for it.</summary>
    private void dress()
    {
        foreach (eEquip kind in Tack)
            wearBest((int)eItem.Equip, (int)kind);
        wearBest((int)eItem.Npc, (int)eNpc.Jockey);
        completeSets();

        // One step for each piece, worn or not. The mission is looked at again before each, so
        // this stops as soon as the steps suffice.
        foreach (LocalBaseItem gear in items.findItems((int)eItem.Equip))
        {
            if (!isMissionOpen(eMission.ItemUpgarde))
                return;
            improve(gear, isOnce: true);
        }
    }

    /// <summary>Makes the rest better too while it costs next to nothing, and takes what complete sets give.</summary>
    private void completeSets()
    {
        // Only steps below 4 % of the gold: of 10,000, one for 399 but not one for 400.
        foreach (LocalBaseItem gear in items.findItems((int)eItem.Equip).Concat(items.findItems((int)eItem.Npc)).ToArray())
            improve(gear, isOnce: false, share: SmallChange);

        foreach (eCollectionCategory kind in Enum.GetValues<eCollectionCategory>())
        {
            foreach (eItemGrade grade in Enum.GetValues<eItemGrade>())
            {
                // The condition does all the work. The request has to be part of it, or a refusal
                // that leaves isEnableReceive true would keep the loop running forever.
                while (items.itemCollection.isEnableReceive(kind, grade)
                    && ask<S2C_ReceiveItemCollectionStat>(new C2S_ReceiveItemCollectionStat { collectionCategory = kind, itemGrade = grade }) is not null)
                {
                    continue;
                }
            }
        }
    }

    private void wearBest(int parentsType, int childType)
    {
        // Items without an ItemEquip row are left out, because findUse and findStep take that row
        // for granted.
        var owned = items.findItems(parentsType).FindAll(item => item.childType == childType && tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is not null);
        if (owned.MaxBy(findUse) is not { } best)
            return;
        if (farms.getCurItem().TrueForAll(worn => worn.id != best.id))
            ask<S2C_SetCurItem>(new C2S_SetCurItem { row = best.id });
        improve(best, isOnce: false);
    }

    private void improve(LocalBaseItem gear, bool isOnce, double share = 0.5)
    {
        // The limit shrinks with the purse. With 1,000 gold and steps of 400, the first is below
        // 500 and is bought; 600 remain, and as 400 is not below 300, the loop ends.
        while (findUpgrade(gear) is { } step && gear.enough(step.needExp) && step.upgradePrice < gold * share
            && ask<S2C_UpgradeEquipItem>(new C2S_UpgradeEquipItem { shopRowId = gear.id }) is not null)
        {
            progress(eMission.ItemUpgarde);
            if (isOnce)
                return;
        }
    }

    private bool isMissionOpen(eMission type) => db<UserDB>(eDB.User).missions.GetMainMissions().Exists(mission =>
        !mission.CheckPossibleComplete() && mission.localMissions.Exists(part => tables.getRow<MissionRow>(eTable.Mission, part.id)?.missionType == type));

    private static float findUse(LocalBaseItem item)
    {
        ItemEquipRow row = tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id)!;
        // Where there is a step for the present level, its value replaces the row's own. Only the
        // first ability of a piece counts.
        float value = findStep(item)?.itemEffectValue ?? row.statusValues[0];
        // The switch binds tighter than the product, so it picks the weight first: a value of 10
        // at a weight of 0.3 gives 3. Types that are not named get the weight of balance.
        return value * (eTraining)row.statusTypes[0] switch
        {
            eTraining.Speed => Weights.speedPercentage,
            eTraining.Accel => Weights.accelerationPercentage,
            eTraining.Gallop => Weights.gallopPercentage,
            eTraining.Endurance => Weights.endurancePercentage,
            _ => Weights.balancePercentage,
        };
    }

    /// <summary>
    /// The step belongs to the level that the piece has now: its itemEffectValue is what the piece
    /// gives at present, its price and needExp are what leaving that level takes.
    /// </summary>
    private static ItemUpgradeRow? findStep(LocalBaseItem item) => tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable)
        .findItemRow(item.parentsType, item.childType, tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id)!.grade, item.level);

    private static ItemUpgradeRow? findUpgrade(LocalBaseItem item) =>
        item.level < tables.getTable<ItemUpgradeTable>(eTable.ItemUpgradeTable).MaxLevel ? findStep(item) : null;

    private void build()
    {
        foreach (LocalBuilding building in farms.getBuildings().ToArray())
        {
            // A level has to cost less than 60 % of the gold, the place after it less than 40 % of
            // what is left. From 10,000, a level for 5,000 leaves 5,000, and the place must then
            // cost less than 2,000.
            if (findNextLevel(building) is { } row && row.playerLevel <= level && row.upgradePrice < gold * 0.6
                && ask<S2C_UpgradeItem>(new C2S_UpgradeItem { buildingUuid = building.uuid, value = 1 }) is not null)
            {
                progress(eMission.BuildUpgarde, building.childType);
            }

            if (findNextStall(building) is { } stall && stall.level1 <= level && stall.unlockPrice1 < gold * 0.4
                && ask<S2C_AddBuildingSlot>(new C2S_AddBuildingSlot { buildingUuid = building.uuid, value = 1, type = (int)eCurrency.Gold }) is not null)
            {
                progress(eMission.BuildExpansion, building.childType);
            }
        }
    }

    private static ItemBuildingRow? findNextLevel(LocalBuilding building)
    {
        ItemBuildingTable table = tables.getItemBuildingTable();
        return building.level < table.findMaxLevel(building.childType) ? table.findItemRow(building.childType, building.level) : null;
    }

    /// <summary>
    /// A building with three places looks for the row of the fourth; no row means that there is
    /// nothing more to add.
    /// </summary>
    private static RoomSlotRow? findNextStall(LocalBuilding building) =>
        tables.getTable<RoomSlotTable>(eTable.RoomSlotTable).findRow(building.childType, building.slot + 1);

    private void shop()
    {
        foreach (int id in (int[])[FreeGold, FreeGems, FreeHay])
        {
            ShopRow row = tables.getRow<ShopRow>(eTable.Shop, id)!;
            // The timer of an offer runs on its maker item, so without that item the offer is
            // passed over.
            if (items.findById(row.makerId) is { } maker && !db<CoolTimeDB>(eDB.CoolTime).isCoolTime(maker.uuid, (int)eItemEvent.Shop))
                ask<S2C_BuyFreeItem>(new C2S_BuyFreeItem { rowId = id });
        }

        if (m_isSaving)
            return;

        // Chests bring gear: the best one that is a small part of the purse.
        foreach (int id in (int[])[205, 204, 203, 202, 201])
        {
            // Tried from the highest id down. A chest that is inactive, too dear or refused leads
            // to the next, and the first one bought ends the shopping of this round.
            if (buy(id, 0.15) is not { } chest)
                continue;

            open(chest.uuid, eBoxOpenType.ShopOpen);
            return;
        }
    }

    /// <summary>Buys from the shop when that takes no more than this share of what the player has. None when it was not bought.</summary>
    private LocalBaseItem? buy(int shopId, double share)
    {
        ShopRow row = tables.getRow<ShopRow>(eTable.Shop, shopId)!;
        // The share limits gold only. With 20,000 gold and a share of 0.15 a price up to 3,000
        // passes, while a price in gems is held against all the gems.
        bool isForGems = row.priceType == (int)eShopPrice.Cash;
        return row.active && row.userLevel <= level && row.priceValue <= (isForGems ? gems : gold * share)
            ? ask<S2C_BuyShopItem>(new C2S_BuyShopItem { shopRowId = shopId })?.addItem
            : null;
    }

    private void collectRewards()
    {
        var login = ask<S2C_GetLoginRewardStatus>(new C2S_GetLoginRewardStatus())!.loginRewards;
        while (login.findRewardByStatus(eReceiveStatus.Possible) is { } reward)
            login = ask<S2C_ReceiveLoginReward>(new C2S_ReceiveLoginReward { loginRewardRowId = reward.loginRewardRowId })!.loginRewards;

        var quest = ask<S2C_GetQuestStatus>(new C2S_GetQuestStatus())!;
        if (quest.dailyRewards.getCurReward() is not null && !TimeHelper.isCoolTime(quest.dailyRewards.coolTime))
            ask<S2C_ReceiveDailyReward>(new C2S_ReceiveDailyReward());
        while (db<CrownRewardDB>(eDB.CrownReward).rewards.isEnableReceive()
            && ask<S2C_ReceiveCrownRewardItem>(new C2S_ReceiveCrownRewardItem()) is not null)
        {
        }

        collectPass();
    }

    /// <summary>Farm work, while a minute of it pays more than a minute of racing.</summary>
    private void work()
    {
        // A job qualifies when three times its gold exceeds that of the next race: against 1,000,
        // a job for 334 does and one for 333 does not.
        foreach (PartTimeJobRow job in tables.getRowList<PartTimeJobRow>(eTable.PartTimeJob).Where(job => job.rewardGold * 3 > nextRace.rewardGold))
        {
            var id = (ePartTimeJobId)job.id;
            while (ask<S2C_StartPartTimeJob>(new C2S_StartPartTimeJob { id = id }) is not null
                && ask<S2C_ReceivePartTimeJobReward>(new C2S_ReceivePartTimeJobReward { partTimeJobId = id }) is not null)
            {
            }
        }
    }

    private void collectPass()
    {
        var pass = db<SeasonPassDB>(eDB.SeasonPass);
        // Refused until four hours have passed.
        foreach (PassExpShopRow row in tables.getRowList<PassExpShopRow>(eTable.PassExpShop).Where(static row => row.priceType == eShopPrice.Free))
            ask<S2C_BuySeasonPassPoint>(new C2S_BuySeasonPassPoint { passExpShopId = row.id });

        foreach (PassRewardRow row in tables.getTable<PassRewardTable>(eTable.PassReward).findRowsBySeasonId(pass.seasonId))
        {
            if (row.passLevel <= pass.levelExp.level && row.getRewardCount(false) > 0 && !pass.rewards.isReceived(row.id, false))
                ask<S2C_ReceivePassReward>(new C2S_ReceiveSeasonPassReward { seasonId = pass.seasonId, passId = row.id });
        }
    }

    private void completeMissions()
    {
        // Reported before the missions are read, so that one completed by this is collected in the
        // same round.
        progress(eMission.BuildUpgarde);
        progress(eMission.BuildExpansion);
        ask<S2C_refreshMission>(new C2S_refreshMission());
        // The list of missions also credits races that were run before.
        ask<S2C_GetMainMission>(new C2S_GetMainMission());
        // Walks a copy, since completing a mission changes which ones are possible. Experience is
        // gained only when the request was accepted.
        foreach (int id in db<UserDB>(eDB.User).getPossibleCompleteMissions().ToArray())
        {
            if (ask<S2C_CompleteMainMission>(new C2S_CompleteMainMission { missionId = id }) is not null)
                gainExp(tables.getRow<MainMissionRow>(eTable.MainMission, id)!.getExp);
        }

        var daily = ask<S2C_GetQuestStatus>(new C2S_GetQuestStatus())!.dailyMissions;
        for (int i = 0; i < 2; i++)
        {
            if (daily.getMission(i)?.isComplete() == true)
                ask<S2C_ReceiveDailyMissionReward>(new C2S_ReceiveDailyMissionReward { dailyMissionIndex = i });
        }

        var chest = db<QuestDB>(eDB.Quest).rewardBox;
        if (tables.getRow<MissionBoxRow>(eTable.MissionBoxTable, chest.rowId) is { } row && chest.curExp >= row.needBoxExp
            && ask<S2C_ReceiveQuestBoxReward>(new C2S_ReceiveQuestBoxReward()) is { } received)
        {
            open(received.box.uuid, eBoxOpenType.ShopOpen);
        }
    }

    /// <summary>What gold could do now or soon, cheapest first.</summary>
    private List<string> findWishes()
    {
        // Keeps the level limits of build but none of its shares of gold, so the list also names
        // what the purse cannot pay yet.
        var wishes = new List<(string name, long price)>();
        foreach (LocalBuilding building in farms.getBuildings())
        {
            if (findNextLevel(building) is { } next && next.playerLevel <= level)
                wishes.Add((((eFarmHouse)building.childType).ToString(), next.upgradePrice));
            if (findNextStall(building) is { } stall && stall.level1 <= level)
                wishes.Add(($"{(eFarmHouse)building.childType} place", stall.unlockPrice1));
        }

        foreach (LocalBaseItem worn in farms.getCurItem())
        {
            if (tables.getRow<ItemEquipRow>(eTable.ItemEquip, worn.id) is not null && findUpgrade(worn) is { } step
                && items.findById(worn.id)?.enough(step.needExp) == true)
            {
                wishes.Add(("gear", step.upgradePrice));
            }
        }

        // A chest is a wish only while some worn piece is below the highest level, and only the
        // last of the gold chests open to the player is named.
        if (farms.getCurItem().Exists(static worn => tables.getRow<ItemEquipRow>(eTable.ItemEquip, worn.id) is not null && findUpgrade(worn) is not null))
        {
            wishes.AddRange(tables.getTable<ShopTable>(eTable.Shop).getShopList(eShopCategory.Box)
                .Where(row => row.priceType == (int)eShopPrice.Gold && row.userLevel <= level).Select(static row => ("chest", (long)row.priceValue)).TakeLast(1));
        }

        // The price of all the points still missing: 12 at a trainingPrice of 50 make 600. The
        // cast comes before the product, so that it is reckoned in long and does not overflow an
        // int.
        wishes.AddRange(adults.Where(static horse => countUntrained(horse) > 0)
            .Select(static horse => ("training", (long)tables.findHorseGradeRow(horse)!.trainingPrice * countUntrained(horse))));
        // The search is lazy, so Take ends it at the first match that promises enough, and
        // breeding adds one entry at most.
        wishes.AddRange(adults.Where(static horse => horse is { gender: eGender.Female, mateChance: > 0 }).SelectMany(findMatches)
            .Where(match => match.promise > LeastPromise).Select(static match => ("foal", match.price)).Take(1));
        // Sorted by price, so that the first three, which DayDiary prints, are the cheapest.
        return [.. wishes.Where(static wish => wish.price > 0).OrderBy(static wish => wish.price).Select(static wish => FormattableString.Invariant($"{wish.name} {wish.price:N0}"))];
    }
}
