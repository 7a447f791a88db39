/*
 * Handles a request to raise a horse's condition. answer adds the value and, if the horse is
 * recovering, lets ConditionRules bring the recovery timer into line with the new condition. The
 * reply carries the condition the horse then has.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;

namespace Fernhoof.Care;

public class C2S_AddHorseCondition : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public int feedShopId;
    public eItemEvent eEvent;
    public float value;

    public C2S_AddHorseCondition() => m_pid = (int)eProtocol.AddHorseCondition;
}

public class S2C_AddHorseCondition : S2C
{
    public string horseUuid = "";
    /// <summary>
    /// The horse's whole condition after the change, unlike the request's value, which is the
    /// amount to add.
    /// </summary>
    public float value;
}

/// <summary>Adds condition: each second of a recovery that is watched, and after a meal.</summary>
public class ProtocolAddHorseCondition : GameProtocol<C2S_AddHorseCondition, S2C_AddHorseCondition>
{
    protected override S2C_AddHorseCondition answer(C2S_AddHorseCondition request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return refuse(eProtocolError.NotEnoughItem);
        // NaN or infinity would stay in the condition, since no later addition brings it back to a
        // normal number.
        if (!float.IsFinite(request.value))
            return refuse(eProtocolError.InvalidRequest);

        horse.condition += request.value;

        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);

        // Training, growing and the like go on whatever the horse eats.
        if (horse.itemEvent == eItemEvent.Condition || coolTimeDB.existCoolTime(horse.uuid, (int)eItemEvent.Condition))
        {
            // The period depends on the farm as well as the horse; where none is found, tick gets
            // 0.
            int period = ConditionRules.findPeriod(getDB<FarmDB>(eDB.Farm), horse) ?? 0;
            ConditionRules.tick(horse, coolTimeDB, period);
        }

        return new S2C_AddHorseCondition { horseUuid = horse.uuid, value = horse.condition };
    }
}
