/*
 * Request for a call, with or without an ad; the reply carries separate daily and once-more-ad
 * counts.
 */
namespace Fernhoof;

public class C2S_Call : C2S
{
    public bool isShowAd;

    public C2S_Call() => m_pid = (int)eProtocol.Call;
}

public class S2C_Call : S2C
{
    public int dailyCallCount;
    public int onceMoreAdCallCount;
}
