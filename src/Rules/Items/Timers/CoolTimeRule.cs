using Fernhoof.Missions;

namespace Fernhoof.Items;

/// <summary>
/// What happens when something that takes time starts, ends or is skipped. Each topic has a rule for its own: what a
/// training does stands in TrainingCoolTime. A rule checks first and then applies, so that a refusal changes nothing.
/// </summary>
public abstract class CoolTimeRule
{
    /// <summary>The rules of all topics, set when the server starts.</summary>
    public static IReadOnlyList<CoolTimeRule> all { get; set; } = [];

    /// <summary>Whether the player can have it at once.</summary>
    public virtual bool isSkippable => false;

    /// <summary>The first rule that knows this event of this possession.</summary>
    public static CoolTimeRule? find(LocalBaseItem item, eItemEvent itemEvent) =>
        all.FirstOrDefault(rule => rule.isFor(item, itemEvent));

    protected abstract bool isFor(LocalBaseItem item, eItemEvent itemEvent);

    /// <summary>Seconds that it takes; null when the tables do not know the possession.</summary>
    public virtual int? findSecond(LocalBaseItem item) => 0;

    public virtual eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer) => eProtocolError.None;

    public virtual eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer) => eProtocolError.None;

    public virtual eProtocolError skip(C2S_SkipCoolTime request, LocalBaseItem item, S2C_SkipCoolTime answer) => eProtocolError.None;

    /// <summary>Another timer that always ends with this one.</summary>
    public virtual eProtocolError findLinked(LocalBaseItem item, out LocalCoolTime? linked)
    {
        linked = null;
        return eProtocolError.None;
    }

    protected static T getDB<T>(eDB db) where T : LocalDB => LocalServer.instance.getDB<T>(db.ToString());

    protected static T? getRow<T>(eTable key, int row) where T : TableRow => GameTableHelper.instance.getRow<T>(key, row);

    /// <summary>Lets the player wait this long until it opens.</summary>
    protected static void open(LocalBaseItem item, int second, S2C_StartCoolTime answer)
    {
        item.itemEvent = eItemEvent.Opening;
        answer.cb = TimerRules.restart(getDB<CoolTimeDB>(eDB.CoolTime), item, eItemEvent.Opening, second);
    }

    /// <summary>The wait is over.</summary>
    protected static eProtocolError finishOpening(LocalBaseItem item)
    {
        item.itemEvent = eItemEvent.OpenDone;
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), item.uuid, eItemEvent.Opening);
        return eProtocolError.None;
    }

    /// <summary>Takes the gems for what is left of the timer; nothing after an advert.</summary>
    protected static eProtocolError payForTimer(C2S_SkipCoolTime request, S2C_SkipCoolTime answer)
    {
        if (getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return eProtocolError.FailedFindRow;
        if (request.isShowAd)
            return eProtocolError.None;

        return getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(request.horseUuid, (int)request.eEvent) is { } timer
            ? payGems(answer, SkipPrice.findForTimer(setting, timer))
            : eProtocolError.InvalidRequest;
    }

    protected static eProtocolError payGems(S2C_SkipCoolTime answer, int price)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        var shortage = itemDB.checkPrice(eCurrency.Gem, price);
        if (shortage == eProtocolError.None)
            answer.gem = itemDB.pay(eCurrency.Gem, price);

        return shortage;
    }

    protected static void progress(S2C_SkipCoolTime answer, eMission mission, int value)
    {
        answer.missionEvent = getDB<UserDB>(eDB.User).progressMission(mission, value, 0);
        answer.dailyMissionEvent = getDB<DailyMissionDB>(eDB.DailyMission).progress(mission, value, 0);
    }
}
