/*
 * Request to clear one type of value-up notice for the listed horses; the list starts empty, and
 * the reply adds no fields.
 */
namespace Fernhoof;

public class C2S_ClearHorseValueUpNotice : C2S
{
    public eHorseValueUpNotice valueUpNoticeType;
    public List<string> horseUuids = [];

    public C2S_ClearHorseValueUpNotice() => m_pid = (int)eProtocol.ClearHorseValueUpNotice;
}

public class S2C_ClearHorseValueUpNotice : S2C;
