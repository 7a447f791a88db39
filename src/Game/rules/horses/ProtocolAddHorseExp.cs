/*
 * Adds experience to the current horse and returns its new level state.
 */
namespace Fernhoof;

public class ProtocolAddHorseExp : GameProtocol<C2S_AddHorseExp, S2C_AddHorseExp>
{
    protected override S2C_AddHorseExp answer(C2S_AddHorseExp request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);

        // Negative experience counts as zero: -5 adds nothing.
        horse.addExp(Math.Max(request.exp, 0));
        return new S2C_AddHorseExp { level = horse.levelExp };
    }
}
