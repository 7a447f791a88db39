/*
 * Debug request to add a box by id; the box in the reply may be null.
 */
namespace Fernhoof;

public class C2S_DebugAddBox : C2S
{
    public int boxId;

    public C2S_DebugAddBox() => m_pid = (int)eProtocol.DebugAddBox;
}

public class S2C_DebugAddBox : S2C
{
    public LocalBaseItem? box;
}
