/*
 * Debug request with one itemCount for the whole list of ids; the reply adds no fields.
 */
namespace Fernhoof;

public class C2S_DebugAddItems : C2S
{
    public List<int> itemIds = [];
    public int itemCount;

    public C2S_DebugAddItems() => m_pid = (int)eProtocol.DebugAddItems;
}

public class S2C_DebugAddItems : S2C;
