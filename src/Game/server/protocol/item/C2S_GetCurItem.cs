/*
 * Request for the current items of one race mode; the reply's list starts empty.
 */
namespace Fernhoof;

public class C2S_GetCurItem : C2S
{
    public eRaceMode eMode;

    public C2S_GetCurItem() => m_pid = (int)eProtocol.GetCurItem;
}

public class S2C_GetCurItem : S2C
{
    public List<LocalBaseItem> itemList = [];
}
