using Fernhoof.Start;

namespace Fernhoof.Simulation;

/// <summary>The rules alone, for players that no screen serves: a refusal is noted, not shown.</summary>
public sealed class DayServer : RulesServer
{
    public eProtocolError lastRefusal { get; private set; }

    public override void openErrorMsgBox(int error, string errorText) => lastRefusal = (eProtocolError)error;

    /// <summary>None when it was refused.</summary>
    public T? ask<T>(C2S request)
        where T : S2C
    {
        T? answer = null;
        lastRefusal = eProtocolError.None;
        requestCallback<T>(request, s2c => answer = s2c);
        return answer;
    }
}
