/*
 * Moves the end of a running timer forward in time, together with a linked timer if the item's
 * CoolTimeRule names one. The lookups and the rule come first and can each refuse; the timers are
 * written only after them, so a refusal leaves both as they were. The answer carries the new ends.
 */
namespace Fernhoof.Items;

public class C2S_ReduceCoolTime : C2S
{
    /// <summary>
    /// The uuid of any possession with a timer, not only of a horse; answer also handles items of
    /// the kind Free.
    /// </summary>
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_ReduceCoolTime() => m_pid = (int)eProtocol.ReduceCoolTime;
}

public class S2C_ReduceCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbReduce1 = new();
    public CoolTimeListener.RegistCallback? cbReduce2;
}

/// <summary>Shortens a wait by some minutes.</summary>
public class ProtocolReduceCoolTime : GameProtocol<C2S_ReduceCoolTime, S2C_ReduceCoolTime>
{
    /// <summary>Free things come at once; ticket makers then count the time as worked.</summary>
    private static readonly TimeSpan s_allAtOnce = TimeSpan.FromHours(1000);

    protected override S2C_ReduceCoolTime answer(C2S_ReduceCoolTime request)
    {
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        if (coolTimeDB.findCoolTime(request.horseUuid, (int)request.eEvent) is not { } timer)
            return refuse(eProtocolError.InvalidRequest);
        if (getRow<GameSettingRow>(eTable.GameSettingTable, 1) is not { } setting)
            return refuse(eProtocolError.FailedFindRow);
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);

        LocalCoolTime? linked = null;
        var error = CoolTimeRule.find(item, request.eEvent)?.findLinked(item, out linked) ?? eProtocolError.None;
        if (error != eProtocolError.None)
            return refuse(error);

        // The timer stores its end in ticks, so an earlier end is a shorter wait. With
        // adsReduceTime 30, an end at 12:50 becomes 12:20.
        long end = timer.coolTime - TimeSpan.FromMinutes(setting.adsReduceTime).Ticks;
        // This puts the end in the past for any wait under 1000 hours, yet the timer stays on
        // record.
        if (item.parentsType == (int)eItem.Free && request.eEvent == eItemEvent.Opening)
            end -= s_allAtOnce.Ticks;

        timer.coolTime = end;
        var s2c = new S2C_ReduceCoolTime { cbReduce1 = describe(timer) };
        if (linked is not null)
        {
            // The linked timer takes the same end instead of its own reduction, so that both
            // finish together.
            linked.coolTime = end;
            s2c.cbReduce2 = describe(linked);
        }

        return s2c;
    }

    private static CoolTimeListener.RegistCallback describe(LocalCoolTime timer) =>
        new() { id = timer.id, type = timer.type, cooltime = timer.coolTime };
}
