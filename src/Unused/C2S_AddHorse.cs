/*
 * Declares the request for a new horse by name, level and grade, and the answer that carries the
 * horse.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

public class C2S_AddHorse : C2S
{
    public string name = "";
    public int level;
    public eHorseGrade grade;

    public C2S_AddHorse() => m_pid = (int)eProtocol.AddHorse;
}

public class S2C_AddHorse : S2C
{
    public LocalMyHorse newHorse = null!;
}
