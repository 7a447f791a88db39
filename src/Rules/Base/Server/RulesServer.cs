/*
 * Registers the save databases of the game, each under the name of its eDB member, joins three of
 * them through SharedRecords, and turns protocol numbers into readable names.
 */
using System.Globalization;

namespace Fernhoof;

/// <summary>All databases and rules of the game. It needs no screen and no service.</summary>
public partial class RulesServer : LocalServer
{
    public override void initDBs()
    {
        base.initDBs();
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
        // Has to follow the add calls, because it fetches three databases by the keys they were
        // added under: nameof(eDB.Item) and eDB.Item.ToString() both give "Item".
        SharedRecords.join(getDB<ItemDB>(nameof(eDB.Item)), getDB<FarmDB>(nameof(eDB.Farm)), getDB<HorseDB>(nameof(eDB.Horse)));
    }

    /// <summary>
    /// Enum.GetName gives null for a number without a member, so such a pid comes back as its
    /// digits.
    /// </summary>
    public override string pidToStr(int pid) =>
        Enum.GetName((eProtocol)pid) ?? pid.ToString(CultureInfo.InvariantCulture);

    private void add<T>(eDB db)
        where T : LocalDB, new() => addDB<T>(db.ToString());
}
