/*
 * Request to make a row current; the reply gives the removed id and the current one.
 */
namespace Fernhoof;

public class C2S_SetCurItem : C2S
{
    public int row;

    public C2S_SetCurItem() => m_pid = (int)eProtocol.SetCurItem;
}

public class S2C_SetCurItem : S2C
{
    public int removeId;
    public int curId;
}
