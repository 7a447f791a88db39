/*
 * Runs the game's rules without a screen, adding what GameRules brings after the base class has
 * set up its own databases and protocols, and hands each answer back as a return value.
 */
using Fernhoof.Start;

namespace Fernhoof.Simulation;

/// <summary>The rules alone, for players that no screen serves: a refusal is noted, not shown.</summary>
public sealed class DayServer : LocalServer
{
    private readonly GameRules m_rules;

    public DayServer() => m_rules = new GameRules(this);

    public eProtocolError lastRefusal { get; private set; }

    public override void initDBs()
    {
        base.initDBs();
        m_rules.addDBs();
    }

    public override void initProtocols()
    {
        base.initProtocols();
        m_rules.addProtocols();
    }

    public override string pidToStr(int pid) => GameRules.pidToStr(pid);

    public override void openErrorMsgBox(int error, string errorText) => lastRefusal = (eProtocolError)error;

    /// <summary>None when it was refused.</summary>
    public T? ask<T>(C2S request)
        where T : S2C
    {
        T? answer = null;
        // Cleared first, so that lastRefusal speaks only of this request. The callback has to run
        // before requestCallback returns, otherwise the answer stays null.
        lastRefusal = eProtocolError.None;
        requestCallback<T>(request, s2c => answer = s2c);
        return answer;
    }

    protected override bool isWorthSaving(int pid) => GameRules.isWorthSaving(pid);
}
