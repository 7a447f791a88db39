using System.Collections.Concurrent;

namespace Engine.Rendering.Drawing;

/// <summary>
/// Memory of the graphics card that is no longer needed. Whoever lets go of it may do so anywhere, even in a finalizer; it is
/// given back between two frames, where the card may be spoken to.
/// </summary>
internal static class CardTrash
{
    private static readonly ConcurrentQueue<Action> s_due = new();
    private static int s_inUse;

    /// <summary>Meshes and pictures on the card now; a test that comes and goes compares it.</summary>
    public static int InUse => s_inUse;

    public static void Count() => Interlocked.Increment(ref s_inUse);

    public static void Add(Action giveBack)
    {
        Interlocked.Decrement(ref s_inUse);
        s_due.Enqueue(giveBack);
    }

    public static void Empty()
    {
        while (s_due.TryDequeue(out var giveBack))
            giveBack();
    }
}
