/*
 * Request to grow up the foal named by foalUuid; the reply names the mother, the foal and an NPC,
 * each empty until set.
 */
namespace Fernhoof;

public class C2S_GrownUpFoal : C2S
{
    public string foalUuid = "";

    public C2S_GrownUpFoal() => m_pid = (int)eProtocol.GrownUpFoal;
}

public class S2C_GrownUpFoal : S2C
{
    public string momUuid = "";
    public string foalUuid = "";
    public string npcUuid = "";
}
