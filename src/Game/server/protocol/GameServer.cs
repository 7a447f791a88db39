using System.Globalization;

namespace Fernhoof;

/// <summary>The game's own server.</summary>
public partial class GameServer : LocalServer
{
    /// <summary>How the running scene shows a wait. Without one, as in tests, nothing is shown.</summary>
    public Action<bool, string>? cbWait { get; set; }

    public static GameServer getInstance() => getInstance<GameServer>()!;

    public override string pidToStr(int pid) =>
        Enum.GetName((eProtocol)pid) ?? pid.ToString(CultureInfo.InvariantCulture);

    /// <summary>Shows or hides the layer that blocks the screen while a service answers.</summary>
    public void setWait(bool isWaiting, string text = "") => cbWait?.Invoke(isWaiting, text);

    protected override void hideWait() => setWait(false);
}
