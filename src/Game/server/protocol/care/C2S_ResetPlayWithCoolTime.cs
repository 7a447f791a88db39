/*
 * Request to reset the cool time of one play-with entry, with or without an ad; item may be null,
 * but playWith must be set.
 */
namespace Fernhoof;

public class C2S_ResetPlayWithCoolTime : C2S
{
    public ePlayWithId playWithId;
    public bool isShowAd;

    public C2S_ResetPlayWithCoolTime() => m_pid = (int)eProtocol.ResetPlayWithCoolTime;
}

public class S2C_ResetPlayWithCoolTime : S2C
{
    public LocalBaseItem? item;
    public LocalPlayWith playWith = null!;
}
