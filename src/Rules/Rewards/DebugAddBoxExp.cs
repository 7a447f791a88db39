/*
 * Debug request that adds experience to the quest reward box.
 */
using Fernhoof.Missions;

namespace Fernhoof.Rewards;

public class C2S_DebugAddBoxExp : C2S
{
    public int boxExp;

    public C2S_DebugAddBoxExp() => m_pid = (int)eProtocol.DebugAddBoxExp;
}

public class S2C_DebugAddBoxExp : S2C
{
    public int boxExp;
}

public class ProtocolDebugAddBoxExp : GameProtocol<C2S_DebugAddBoxExp, S2C_DebugAddBoxExp>
{
    protected override S2C_DebugAddBoxExp answer(C2S_DebugAddBoxExp request)
    {
        var box = getDB<QuestDB>(eDB.Quest).rewardBox;
        // The amount is added straight to the box. The request carries what to add, the answer the
        // new total: 30 in the box and 20 asked for gives 50.
        box.curExp += request.boxExp;
        return new S2C_DebugAddBoxExp { boxExp = box.curExp };
    }
}
