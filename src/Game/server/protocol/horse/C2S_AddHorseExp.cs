/*
 * Request to add experience, without naming a horse; level must be set in the reply.
 */
namespace Fernhoof;

public class C2S_AddHorseExp : C2S
{
    public long exp;

    public C2S_AddHorseExp() => m_pid = (int)eProtocol.AddHorseExp;
}

public class S2C_AddHorseExp : S2C
{
    public LevelExp level = null!;
}
