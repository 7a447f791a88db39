/*
 * A small server for tests, with a purse of gold, a stable of horses, and a request that takes
 * from one to fill the other. The server registers databases and protocols in its init methods,
 * and the protocols fetch the databases by the same names, so both places must agree. Errors are
 * kept as texts in a list, and SampleScreen notes whether the wait is on.
 */
using Engine.Objects;
using Fernhoof.Client;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SampleServer : LocalServer
{
    public const int Spend = 1;
    public const int SpendLater = 2;
    public const int NotEnough = 3;

    public List<string> boxes { get; } = [];

    public override void initDBs()
    {
        base.initDBs();
        addDB<PurseDB>("Purse");
        addDB<StableDB>("Stable");
    }

    public override void initProtocols()
    {
        base.initProtocols();
        addProtocol<ProtocolSpend>(Spend);
        addProtocol<ProtocolSpendLater>(SpendLater);
    }

    public override string errorToText(int error) => $"error {error}";

    public override void openErrorMsgBox(int error, string errorText) => boxes.Add(errorText);

    protected override void endWait() => GameMsgHelper.post(SetActiveSceneWaitMsg.lift());
}

public class SampleScreen : UIScene
{
    public bool isWaiting { get; private set; }

    public override void setActiveWait(bool isBlock, string message) => isWaiting = isBlock;
}

public class PurseDB : LocalDB
{
    public int m_gold;

    public override void initialize(string _name)
    {
        base.initialize(_name);
        m_gold = 100;
    }
}

public class StableDB : LocalDB
{
    public List<string> m_horses = [];
}

public class C2S_Spend : C2S
{
    public int gold;

    /// <summary>
    /// The id decides which protocol answers: by default the one that answers at once, with
    /// SpendLater the one that waits a frame.
    /// </summary>
    public C2S_Spend(int gold, int pid = SampleServer.Spend)
    {
        this.gold = gold;
        m_pid = pid;
    }
}

public class S2C_Spend : S2C
{
    public StableDB? stable;
}

/// <summary>Buys a horse: takes from one database and adds to the other.</summary>
public class ProtocolSpend : LocalProtocol
{
    public override S2C process(C2S c2s)
    {
        int gold = ((C2S_Spend)c2s).gold;
        PurseDB purse = LocalServer.instance.getDB<PurseDB>("Purse");
        // Checked before either database is touched, so a refusal changes nothing. Of the first
        // 100 gold, a price of 100 leaves 0 and 101 is refused.
        if (purse.m_gold < gold)
            return S2C.createError<S2C_Spend>(SampleServer.NotEnough);

        purse.m_gold -= gold;
        StableDB stable = LocalServer.instance.getDB<StableDB>("Stable");
        stable.m_horses.Add($"horse for {gold}");
        return new S2C_Spend { stable = stable };
    }
}

public class ProtocolSpendLater : LocalProtocol
{
    /// <summary>
    /// The purchase itself waits for the next frame, not just its answer, so the purse is still
    /// full until the world moves on.
    /// </summary>
    public override void processCallback<T>(C2S c2s, Action<C2S, S2C, Action<T>?> successCallback, Action<T>? returnCallback) =>
        World.Current.NextFrame(() => successCallback(c2s, new ProtocolSpend().process(c2s), returnCallback));
}
