using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>
/// Something that a horse does for a while. This is what all of it has in common: the horse shows what it does, its
/// helper goes along, and tired horses rest afterwards. Topics add the rest.
/// </summary>
/// <param name="events">The states of a horse that the rule is for.</param>
public abstract class HorseCoolTime(params eItemEvent[] events) : CoolTimeRule
{
    protected const int Minute = 60;

    public sealed override bool isSkippable => true;

    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) =>
        item.parentsType == (int)eItem.Horse && events.Contains(itemEvent);

    public sealed override int? findSecond(LocalBaseItem item) => findHorse(item) is { } horse ? findHorseSecond(horse) : null;

    public sealed override eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer)
    {
        if (findHorse(item) is not { } horse)
            return eProtocolError.None;
        if (!canStart(horse))
            return eProtocolError.IsCoolTime;

        var error = prepareHorse(request, horse, answer);
        if (error != eProtocolError.None)
            return error;
        if (findHorseSecond(horse) is not { } second)
            return eProtocolError.FailedFindRow;

        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        if (request.eEvent != eItemEvent.Condition)
            TimerRules.stop(coolTimeDB, horse.uuid, eItemEvent.Condition);

        horse.setCoolTime(request.eEvent);
        answer.cb = TimerRules.restart(coolTimeDB, horse, request.eEvent, second);
        if (getDB<FarmDB>(eDB.Farm).farms.findNpcWithId(request.npcUuid) is { } npc)
        {
            npc.horseuuid = horse.uuid;
            npc.itemEvent = horse.itemEvent;
        }

        return eProtocolError.None;
    }

    public sealed override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer)
    {
        if (findHorse(item) is not { } horse)
            return eProtocolError.InvalidStudHorseId;

        endHorse(horse, answer);
        answer.npcUuid = tellNpc(horse);
        horse.restWhenTired();
        return eProtocolError.None;
    }

    public sealed override eProtocolError skip(C2S_SkipCoolTime request, LocalBaseItem item, S2C_SkipCoolTime answer)
    {
        if (findHorse(item) is not { } horse)
            return eProtocolError.None;

        var error = skipHorse(request, horse, answer);
        if (error != eProtocolError.None)
            return error;

        if (!horse.isAdult())
            answer.npcUuid = tellNpc(horse);

        horse.restWhenTired();
        return eProtocolError.None;
    }

    /// <summary>Seconds that it takes; null when it can't be begun, or the tables do not know the horse.</summary>
    protected virtual int? findHorseSecond(LocalMyHorse horse) => null;

    /// <summary>Whether the horse has nothing else to do.</summary>
    protected virtual bool canStart(LocalMyHorse horse) => horse.isFree;

    /// <summary>What must be settled before it starts, such as its price.</summary>
    protected virtual eProtocolError prepareHorse(C2S_StartCoolTime request, LocalMyHorse horse, S2C_StartCoolTime answer) =>
        eProtocolError.None;

    /// <summary>The time is over.</summary>
    protected virtual void endHorse(LocalMyHorse horse, S2C_EndCoolTime answer)
    {
    }

    /// <summary>The player won't wait, or has seen a state that only waits to be seen.</summary>
    protected virtual eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer) =>
        eProtocolError.None;

    protected static LocalMyHorse? findHorse(LocalBaseItem item) => getDB<HorseDB>(eDB.Horse).findHorse(item.uuid);

    /// <summary>Ends the timer of what the horse did, and shows what comes next. It ends nothing else that the horse may do.</summary>
    protected static void finish(LocalMyHorse horse, eItemEvent ended, eItemEvent next)
    {
        if (horse.itemEvent == ended)
            horse.setCoolTime(next);
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, ended);
    }

    /// <summary>The helper who looks after a horse is busy with what the horse does.</summary>
    /// <returns>The helper's uuid; empty without one.</returns>
    protected static string tellNpc(LocalMyHorse horse)
    {
        if (getDB<FarmDB>(eDB.Farm).farms.findNpcWithHorseId(horse.uuid) is not { } npc)
            return "";

        npc.itemEvent = horse.itemEvent;
        return npc.uuid;
    }

    protected static int reduceTime(eFarmHouse house, int second) =>
        BuildingRules.reduceTime(getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)house), second);
}
