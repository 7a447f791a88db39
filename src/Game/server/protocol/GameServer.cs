using System.Globalization;

namespace Fernhoof;

/// <summary>The game's own server: its databases, its rules, and the box that tells the player of a refusal.</summary>
public partial class GameServer : LocalServer
{
    /// <summary>How the running scene shows a wait. Without one, as in tests, nothing is shown.</summary>
    public Action<bool, string>? cbWait { get; set; }

    public static GameServer getInstance() => getInstance<GameServer>()!;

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
        SharedRecords.join(getDB<ItemDB>(nameof(eDB.Item)), getDB<FarmDB>(nameof(eDB.Farm)), getDB<HorseDB>(nameof(eDB.Horse)));
    }

    public override string pidToStr(int pid) =>
        Enum.GetName((eProtocol)pid) ?? pid.ToString(CultureInfo.InvariantCulture);

    /// <summary>Shows or hides the layer that blocks the screen while a service answers.</summary>
    public void setWait(bool isWaiting, string text = "") => cbWait?.Invoke(isWaiting, text);

    protected override void hideWait() => setWait(false);

    private void add<T>(eDB db)
        where T : LocalDB, new() => addDB<T>(db.ToString());
}
