/*
 * Adds experience to the current horse and answers with its levelExp afterwards; without a current
 * horse the request is refused.
 */
namespace Fernhoof.Horses;

public class C2S_AddHorseExp : C2S
{
    public long exp;

    public C2S_AddHorseExp() => m_pid = (int)eProtocol.AddHorseExp;
}

public class S2C_AddHorseExp : S2C
{
    public LevelExp level = null!;
}

public class ProtocolAddHorseExp : GameProtocol<C2S_AddHorseExp, S2C_AddHorseExp>
{
    protected override S2C_AddHorseExp answer(C2S_AddHorseExp request)
    {
        if (getDB<HorseDB>(eDB.Horse).getCurHorse() is not { } horse)
            return refuse(eProtocolError.NotHaveHorse);

        // A negative amount counts as 0, so a request can't lower the experience.
        horse.addExp(Math.Max(request.exp, 0));
        return new S2C_AddHorseExp { level = horse.levelExp };
    }
}
