/*
 * Clears one kind of value-up notice on each horse the request lists, and answers with an empty
 * message.
 */
namespace Fernhoof.Horses;

public class C2S_ClearHorseValueUpNotice : C2S
{
    public eHorseValueUpNotice valueUpNoticeType;
    public List<string> horseUuids = [];

    public C2S_ClearHorseValueUpNotice() => m_pid = (int)eProtocol.ClearHorseValueUpNotice;
}

public class S2C_ClearHorseValueUpNotice : S2C;

public class ProtocolClearHorseValueUpNotice : GameProtocol<C2S_ClearHorseValueUpNotice, S2C_ClearHorseValueUpNotice>
{
    protected override S2C_ClearHorseValueUpNotice answer(C2S_ClearHorseValueUpNotice request)
    {
        // A uuid without a horse is skipped and the rest still go through; an empty list changes
        // nothing and gets the same answer.
        foreach (string uuid in request.horseUuids)
            getDB<HorseDB>(eDB.Horse).findHorse(uuid)?.clearValueUpNotice(request.valueUpNoticeType);

        return new S2C_ClearHorseValueUpNotice();
    }
}
