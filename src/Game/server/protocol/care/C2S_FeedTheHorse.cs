/*
 * Request to feed by feed id alone, with no horse uuid; the reply says which horse ate and how its
 * condition stands.
 */
namespace Fernhoof;

public class C2S_FeedTheHorse : C2S
{
    public int feedId;

    public C2S_FeedTheHorse() => m_pid = (int)eProtocol.FeedTheHorse;
}

public class S2C_FeedTheHorse : S2C
{
    public string horseName = "";
    public string horseUuid = "";
    public LocalBaseItem? item;
    public float condition;
    public int addCondition;
    public bool isFull;
}
