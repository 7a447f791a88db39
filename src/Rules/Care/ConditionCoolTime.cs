using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Care;

/// <summary>A tired horse rests. How much that helps it stands in <see cref="ConditionRules"/>.</summary>
public class ConditionCoolTime() : HorseCoolTime(eItemEvent.Condition)
{
    protected override int? findHorseSecond(LocalMyHorse horse) => ConditionRules.findPeriod(getDB<FarmDB>(eDB.Farm), horse);

    /// <summary>Each second that is watched puts the end off: it comes only when nobody has watched for a whole period.</summary>
    protected override void endHorse(LocalMyHorse horse, S2C_EndCoolTime answer)
    {
        ConditionRules.tick(horse, getDB<CoolTimeDB>(eDB.CoolTime), findHorseSecond(horse) ?? 0);
        finish(horse, eItemEvent.Condition, eItemEvent.None);
    }

    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        finish(horse, eItemEvent.Condition, eItemEvent.None);
        return eProtocolError.None;
    }
}
