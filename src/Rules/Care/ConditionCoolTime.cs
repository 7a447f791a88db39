using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Care;

/// <summary>A tired horse rests. How much that helps it stands in <see cref="ConditionRules"/>.</summary>
public class ConditionCoolTime() : HorseCoolTime(eItemEvent.Condition)
{
    protected override int? findHorseSecond(LocalMyHorse horse) => ConditionRules.findPeriod(getDB<FarmDB>(eDB.Farm), horse);

    protected override void endHorse(LocalMyHorse horse, S2C_EndCoolTime answer) =>
        finish(horse, eItemEvent.Condition, eItemEvent.None);

    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        finish(horse, eItemEvent.Condition, eItemEvent.None);
        return eProtocolError.None;
    }
}
