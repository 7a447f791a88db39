/*
 * Compares waiting times and daily limits in the running game with the values in its tables. Each
 * entry of s_waits prepares a game and returns a request with the seconds it should take; the test
 * sends the request and looks for the exact end time in the saved state. Entries of s_turns pair a
 * request with the number of times a day it is granted, which is counted by asking until refused.
 * Free shop offers are tested by taking them just before and just after their time is up.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Shop;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>How long each thing takes or must be waited for, and how often a day has it, as the tables say.</summary>
public class WaitTests
{
    private const int Minute = 60;

    /// <summary>
    /// Each function may change the game or move its clock before it returns, because the test
    /// reads the clock only afterwards. Table times differ in unit: those multiplied by Minute are
    /// in minutes, the others are already in seconds.
    /// </summary>
    private static readonly Dictionary<string, Func<RulesGame, Wait>> s_waits = new()
    {
        ["a training"] = static game => new(new C2S_StartCoolTime
        {
            horseUuid = game.horse.uuid,
            eEvent = eItemEvent.Training,
            slotUuid = house(game, eFarmHouse.Trainning).slotList[0].uuid,
            localTraining = new LocalTraining(eTraining.Speed, 2),
        }, shorten(game, eFarmHouse.Trainning, 2 * grade(game).trainingTime * Minute)),
        ["a rest"] = static game =>
        {
            game.horse.condition = 20f;
            // The expected time is the full conditionTime of the grade, less what the stable
            // saves; the condition of 20 set above does not enter into it.
            return new(new C2S_StartCoolTime { horseUuid = game.horse.uuid, eEvent = eItemEvent.Condition }, shorten(game, eFarmHouse.HorseHouse, grade(game).conditionTime * Minute));
        },
        ["a foal"] = static game =>
        {
            LocalMyHorse foal = bear(game);
            int minutes = GameTableHelper.instance.getRowList<MatingRow>(eTable.Mating)[0].horseGrowTime;
            // The foal itself is named in the request, so its own growth is timed and not its
            // mother's. The minutes come from the first row of the mating table.
            return new(new C2S_StartCoolTime { horseUuid = foal.uuid, eEvent = eItemEvent.GrowUp }, shorten(game, eFarmHouse.FoalHouse, minutes * Minute));
        },
        ["a chest"] = static game =>
        {
            // The chest has to be placed first, since the request needs the uuid of the placed
            // item and not the table id 8002.
            LocalBaseItem chest = BoxRules.place(game.db<FarmDB>(eDB.Farm), game.db<ItemDB>(eDB.Item), find<ItemRow>(eTable.Item, 8002))!;
            return new(new C2S_StartCoolTime { horseUuid = chest.uuid, eEvent = eItemEvent.Opening }, find<ItemBoxRow>(eTable.ItemBox, 8002).openTime);
        },
        ["the farm's income"] = static game => new(
            new C2S_StartCoolTime { horseUuid = house(game, eFarmHouse.Ground).uuid, eEvent = eItemEvent.Opening }, find<GameSettingRow>(eTable.GameSettingTable, 1).incomeTime),
        ["other horses in the shop"] = static _ => new(new C2S_ResetShopHorse { isFree = true }, find<GameSettingRow>(eTable.GameSettingTable, 1).shopHorseTime),
        ["an offer for a while"] = static _ => new(new C2S_AddBundle { bundleId = 60202 }, find<ShopRow>(eTable.Shop, 60202).coolTime),
        ["the chest after a race"] = static game =>
        {
            // This day does not lengthen the expected wait, which is counted from the clock as it
            // stands after this function.
            game.clock.Advance(TimeSpan.FromDays(1));
            return new(new C2S_ReceiveRaceResultBox { raceId = 101, myHorseRanking = 1, horseUuid = game.horse.uuid },
                find<RaceSettingRow>(eTable.RaceSettings, 1).rewardBoxCoolTime * Minute);
        },
        ["the next gift of the day"] = static _ => new(new C2S_ReceiveDailyReward(), GameTableHelper.instance.getRowList<DailyRewardRow>(eTable.DailyRewardTable)[1].coolTime),
        ["the next mission of the day"] = static game =>
        {
            LocalDailyMission mission = game.db<DailyMissionDB>(eDB.DailyMission).missions.getMission(0)!;
            MissionRow kind = find<MissionRow>(eTable.Mission, find<DailyMissionRow>(eTable.DailyMissionTable, mission.rowId).missionId);
            // Progress goes up by one until the mission is complete, because the request asks for
            // its reward. The bound of 1000 keeps a mission that never completes from hanging the
            // test.
            for (int i = 0; i < 1000 && !mission.isComplete(); i++)
                mission.Progress(kind.missionType, kind.missionValue[0], 1);
            return new(new C2S_ReceiveDailyMissionReward(), find<MissionSettingRow>(eTable.MissionSettingTable, 1).dailyMissionGenerateTime);
        },
        ["another trick"] = static game =>
        {
            PlayWithRow row = find<PlayWithRow>(eTable.PlayWith, (int)ePlayWithId.Jump);
            // Whether the horse is willing or not: nobody asks once more.
            game.db<PlayWithDB>(eDB.PlayWith).find(ePlayWithId.Jump)!.refuseCount = row.maxTryCount;
            return new(new C2S_RunPlayWith { playWithId = ePlayWithId.Jump }, row.coolTime);
        },
        ["a league ticket"] = static game =>
        {
            LeagueTicketRow row = GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(eLeague.League1)!;
            LocalBaseItem maker = game.db<ItemDB>(eDB.Item).findById(row.makerItem_Id)!;
            // The tickets are used up before charging starts. The request names the item that
            // makes them, not the ticket itself.
            LeagueTicketRules.findTicket(game.db<ItemDB>(eDB.Item), row).count = 0;
            return new(new C2S_StartCoolTime { horseUuid = maker.uuid, eEvent = eItemEvent.Opening }, row.default_ChargeTime * Minute);
        },
        ["free season points"] = static _ => freeSeasonPoints(),
    };

    /// <summary>
    /// The names are the test cases and the functions run on a fresh game, as with s_waits, but the
    /// number returned is how many grants a day allows.
    /// </summary>
    private static readonly Dictionary<string, Func<RulesGame, Turns>> s_turns = new()
    {
        ["calling a horse"] = static _ => new(new C2S_Call(), find<CallRow>(eTable.Call, 1).dailyCount),
        ["calling it after a break"] = static _ => new(new C2S_Call { isShowAd = true }, find<CallRow>(eTable.Call, 1).onceMoreAdCount),
        ["another mission of the day for nothing"] = static _ => new(
            new C2S_RefreshDailyMission { type = eRefreshDailyMission.Free }, find<MissionSettingRow>(eTable.MissionSettingTable, 1).dailyMissionRenewFree),
    };

    /// <summary>
    /// Only names go to the test runner, so a case is listed by readable text and its function is
    /// looked up inside the test.
    /// </summary>
    private static IEnumerable<string> Waits => s_waits.Keys;

    private static IEnumerable<string> Often => s_turns.Keys;

    [TestCaseSource(nameof(Waits))]
    public void takesAsLongAsTheTablesSay(string name)
    {
        using var game = RulesGame.started();
        // As on entering the farm.
        game.ask<S2C_GetMultiItemList>(new C2S_GetMultiItemList { parentsIds = [(int)eItem.Free, (int)eItem.League] });
        // So that nothing else ends in the same second.
        game.clock.Advance(TimeSpan.FromSeconds(7));
        Wait wait = s_waits[name](game);
        // With a wait of zero the end would equal the present time, and finding it in the saved
        // state would prove nothing.
        Assert.That(wait.seconds, Is.Positive);
        // The end is searched for as a tick count in the text of the snapshot, so the server must
        // save exactly now plus the seconds. A wait that is off by one second is not found.
        string end = $"{game.clock.Now.AddSeconds(wait.seconds).Ticks}";
        // The end must be absent before the request, or finding it afterwards would not show that
        // the request saved it.
        Assert.That(game.snapshot().Contains(end, StringComparison.Ordinal), Is.False);

        Assert.That(game.ask<S2C>(wait.request), Is.Not.Null, $"{game.lastError}");

        Assert.That(game.snapshot().Contains(end, StringComparison.Ordinal), Is.True, $"Nothing is saved that ends in {wait.seconds} s.");
    }

    [TestCaseSource(nameof(Often))]
    public void isGrantedSoManyTimesADay(string name)
    {
        using var game = RulesGame.started();
        Turns turns = s_turns[name](game);
        Assert.That(count(), Is.EqualTo(turns.aDay));
        // The turns are used up by now. After a restart and a new login none may be granted, which
        // shows that the used turns were saved and not just held in memory.
        game.restart();
        game.ask<S2C_Login>(new C2S_Login());
        Assert.That(count(), Is.Zero, "a restart brings nothing back");
        // A full day later, and after another login, the whole number must be available again.
        game.clock.Advance(TimeSpan.FromDays(1));
        game.ask<S2C_Login>(new C2S_Login());
        Assert.That(count(), Is.EqualTo(turns.aDay), "the next day");

        int count()
        {
            int granted = 0;
            // One grant more than allowed is enough to end the loop. With a limit of 3, a sound
            // server gives 3 and refuses the fourth, while one without a limit gives 4 and fails
            // the comparison instead of looping forever.
            while (granted <= turns.aDay && game.ask<S2C>(turns.request) is not null)
                granted++;
            return granted;
        }
    }

    [Test]
    public void freeGoodsComeAgainAfterTheirTime()
    {
        using var game = RulesGame.started();
        foreach (ShopRow offer in GameTableHelper.instance.getRowList<ShopRow>(eTable.Shop).Where(static row => (eShopPrice)row.priceType == eShopPrice.Free))
        {
            game.clock.Advance(TimeSpan.FromDays(1));
            Assert.That(take(), Is.True, $"offer {offer.id}");
            // With a coolTime of 600 the second try comes after 599 seconds and must be refused;
            // the third comes after 601 and must be granted.
            game.clock.Advance(TimeSpan.FromSeconds(offer.coolTime - 1));
            Assert.That(take(), Is.False, $"offer {offer.id} came too early");
            game.clock.Advance(TimeSpan.FromSeconds(2));
            Assert.That(take(), Is.True, $"offer {offer.id} came too late");

            bool take() => game.ask<S2C_BuyFreeItem>(new C2S_BuyFreeItem { rowId = offer.id }) is not null;
        }
    }

    private static Wait freeSeasonPoints()
    {
        // The row is chosen by its price type and not by id, so the table may be reordered, but
        // First throws if no free row is left.
        PassExpShopRow row = GameTableHelper.instance.getRowList<PassExpShopRow>(eTable.PassExpShop).First(static row => row.priceType == eShopPrice.Free);
        return new(new C2S_BuySeasonPassPoint { passExpShopId = row.id }, row.coolTime);
    }

    private static LocalMyHorse bear(RulesGame game)
    {
        var horses = game.db<HorseDB>(eDB.Horse);
        // The first horse of each gender is taken, so the started game must own both a mare and a
        // stallion.
        string find(eGender gender) => horses.horses.getHorses().First(horse => horse.gender == gender).uuid;
        return game.ask<S2C_Mating>(new C2S_Mating { femaleUuid = find(eGender.Female), maleUuid = find(eGender.Male) })!.newHorse!;
    }

    /// <summary>What is left of a time in a house of this level.</summary>
    private static int shorten(RulesGame game, eFarmHouse kind, int seconds)
    {
        LocalBuilding building = house(game, kind);
        // The building's value is the share of time it saves: 3600 seconds at 0.1 leave 3240. The
        // result is rounded to whole seconds, and the rounding matters because the test compares
        // exact end times.
        return (int)Math.Round(seconds * (1f - GameTableHelper.instance.getItemBuildingTable().findItemRow(building.childType, building.level)!.value));
    }

    private static HorseGradeRow grade(RulesGame game) => GameTableHelper.instance.findHorseGradeRow(game.horse)!;

    private static LocalBuilding house(RulesGame game, eFarmHouse kind) => game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)kind)!;

    /// <summary>
    /// A missing row is not reported here; the null comes to light when the caller reads a column
    /// from it.
    /// </summary>
    private static T find<T>(eTable table, int id)
        where T : TableRow => GameTableHelper.instance.getRow<T>(table, id)!;

    private sealed record Wait(C2S request, int seconds);

    private sealed record Turns(C2S request, int aDay);
}
