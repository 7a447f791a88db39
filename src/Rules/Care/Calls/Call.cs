/*
 * Counts calls against the limits of row 1 in the call table. Plain calls and calls after an
 * advert have separate counters in PlayWithDB, and the answer returns both.
 */
namespace Fernhoof.Care;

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

/// <summary>Counts how often the horse is called: it has its limits, for it never comes for nothing.</summary>
public class ProtocolCall : GameProtocol<C2S_Call, S2C_Call>
{
    protected override S2C_Call answer(C2S_Call request)
    {
        if (getRow<CallRow>(eTable.Call, 1) is not { } row)
            return refuse(eProtocolError.FailedFindRow);

        var calls = getDB<PlayWithDB>(eDB.PlayWith);
        // Each kind of call is measured only against its own limit. With a dailyCount of 3, counts
        // 0 to 2 pass and 3 is refused, while advert calls may still be left.
        if (request.isShowAd ? calls.onceMoreAdCallCount >= row.onceMoreAdCount : calls.dailyCallCount >= row.dailyCount)
            return refuse(request.isShowAd ? eProtocolError.CantAdShowAnymore : eProtocolError.IsCoolTime);

        if (request.isShowAd)
            calls.onceMoreAdCallCount++;
        else
            calls.dailyCallCount++;
        return new S2C_Call { dailyCallCount = calls.dailyCallCount, onceMoreAdCallCount = calls.onceMoreAdCallCount };
    }
}
