using Engine.Routines;

namespace Engine.Rendering;

/// <summary>
/// The next finished picture of the screen, with the interface. Yield it in a routine and then read <see cref="Result"/>.
/// Without a window it is a clear picture of the screen's size.
/// </summary>
public sealed class ScreenCapture : IWaitable
{
    private static readonly List<ScreenCapture> s_waiting = [];

    private ScreenCapture()
    {
    }

    public bool IsDone => Result is not null;

    public Texture? Result { get; private set; }

    /// <summary>Leaves the interface out.</summary>
    public bool WithoutInterface { get; private init; }

    /// <summary>Somebody waits for the next picture.</summary>
    internal static bool IsWanted => s_waiting.Count > 0;

    public static ScreenCapture Request(bool withoutInterface = false)
    {
        var capture = new ScreenCapture { WithoutInterface = withoutInterface };
        s_waiting.Add(capture);
        return capture;
    }

    /// <summary>Called by the host once the picture is there.</summary>
    internal static void Deliver(bool withoutInterface, Func<Texture> read)
    {
        if (!s_waiting.Exists(each => each.WithoutInterface == withoutInterface))
            return;
        foreach (var capture in s_waiting.Where(each => each.WithoutInterface == withoutInterface).ToArray())
        {
            s_waiting.Remove(capture);
            capture.Result = read();
        }
    }
}
