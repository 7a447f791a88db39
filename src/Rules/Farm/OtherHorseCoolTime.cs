using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>Every state of a horse that no topic has a rule for: it takes no time and costs nothing.</summary>
public class OtherHorseCoolTime : HorseCoolTime
{
    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => item.parentsType == (int)eItem.Horse;

    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        // The player has seen that a potential is ready.
        if (request.eEvent == eItemEvent.ReadyPotential)
            horse.setCoolTime(eItemEvent.None);

        return eProtocolError.None;
    }
}
