/*
 * Request to use a number of one item on a horse; useItem in the reply may be null, so check it
 * before reading.
 */
namespace Fernhoof;

public class C2S_UseItem : C2S
{
    public string horseUuid = "";
    public int itemId;
    public int count;

    public C2S_UseItem() => m_pid = (int)eProtocol.UseItem;
}

public class S2C_UseItem : S2C
{
    public string horseUuid = "";
    public LocalBaseItem? useItem;
    public int addCondition;
    public int count;
}
