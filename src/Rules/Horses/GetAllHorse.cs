/*
 * Answers a request for the player's horses with the whole owned collection and the uuid of the
 * current one; HorseDB keeps shop offers in a separate collection, which is not sent.
 */
namespace Fernhoof.Horses;

public class C2S_GetAllHorse : C2S
{
    public C2S_GetAllHorse() => m_pid = (int)eProtocol.GetAllHorse;
}

public class S2C_GetAllHorse : S2C
{
    public LocalMyHorses horses = null!;
    public string curHorseUuid = "";
}

public class ProtocolGetAllHorse : GameProtocol<C2S_GetAllHorse, S2C_GetAllHorse>
{
    protected override S2C_GetAllHorse answer(C2S_GetAllHorse request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        return new S2C_GetAllHorse { horses = horseDB.horses, curHorseUuid = horseDB.curHorseUuid };
    }
}
