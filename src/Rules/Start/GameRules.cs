/*
 * Sets up the databases of a local server and classifies its requests for saving and naming.
 * addDBs registers each database under its enum name, then joins the records shared by items, farm
 * and horses, and finally lets OldFarm mend the loaded farm. The game tables must be loaded before
 * that, because OldFarm reads the races and would throw without the row that ends the road.
 */
using System.Globalization;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;

namespace Fernhoof.Start;

/// <summary>All databases and rules of the game. They need no screen and no service.</summary>
public sealed partial class GameRules(LocalServer server)
{
    public void addDBs()
    {
        add<UserDB>(eDB.User);
        add<ItemDB>(eDB.Item);
        add<FarmDB>(eDB.Farm);
        add<HorseDB>(eDB.Horse);
        add<CoolTimeDB>(eDB.CoolTime);
        add<HorseEventDB>(eDB.HorseEvent);
        add<PlayWithDB>(eDB.PlayWith);
        add<RaceDB>(eDB.Race);
        add<RaceRankingRecordDB>(eDB.RaceRankingRecord);
        add<GameSettingDB>(eDB.GameSetting);
        add<DailyRewardDB>(eDB.DailyReward);
        add<DailyMissionDB>(eDB.DailyMission);
        add<QuestDB>(eDB.Quest);
        add<CrownRewardDB>(eDB.CrownReward);
        add<LeagueDB>(eDB.League);
        add<SeasonPassDB>(eDB.SeasonPass);
        // Comes after the registrations because it looks the three databases up by name.
        SharedRecords.join(server.getDB<ItemDB>(nameof(eDB.Item)), server.getDB<FarmDB>(nameof(eDB.Farm)), server.getDB<HorseDB>(nameof(eDB.Horse)));
        // Has to stay last: besides the three joined databases it fetches those of timers, race
        // records and the season pass.
        new OldFarm(server).mend();
    }

    /// <summary>Races, births, and whatever is paid for or won.</summary>
    public static bool isWorthSaving(int pid) => (eProtocol)pid is
        eProtocol.FirstBorn or eProtocol.Mating or eProtocol.MatingBorn or eProtocol.GrownUpFoal or eProtocol.HorseNaming
        or eProtocol.RaceStart or eProtocol.ReceiveRaceResultReward or eProtocol.ReceiveRaceResultCrown or eProtocol.ReceiveRaceSponsorReward
        or eProtocol.BuyInAppItem or eProtocol.BuyFreeItem or eProtocol.BuyShopItem
        or eProtocol.BuyHorse or eProtocol.BuyItem or eProtocol.BuyPremiumPass or eProtocol.BuySeasonPassPoint or eProtocol.SellHorse
        or eProtocol.AddBuildingSlot or eProtocol.UpgradeItem or eProtocol.UpgradeEquipItem or eProtocol.GetBoxItem or eProtocol.GetPresent
        or eProtocol.SetPotentialAwake or eProtocol.SetPotentialReset;

    /// <summary>
    /// A number without an enum member is written as plain digits, the same in every culture, so
    /// that an unknown id still gives a usable text.
    /// </summary>
    public static string pidToStr(int pid) =>
        Enum.GetName((eProtocol)pid) ?? pid.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The name made here must equal the nameof used for lookups: eDB.Item is stored as "Item" and
    /// found by nameof(eDB.Item).
    /// </summary>
    private void add<T>(eDB db)
        where T : LocalDB, new() => server.addDB<T>(db.ToString());
}
