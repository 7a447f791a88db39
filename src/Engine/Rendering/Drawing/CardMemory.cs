using System.Collections.Concurrent;

namespace Engine.Rendering.Drawing;

/// <summary>
/// Counts what lies on the graphics card, and gives it back. Whoever lets go of a part may do so anywhere, even in a finalizer;
/// the card itself may only be spoken to between two frames.
/// </summary>
public static class CardMemory
{
    private static readonly ConcurrentQueue<Action> s_due = new();
    private static int s_inUse;

    /// <summary>Meshes and pictures on the card now; a test that comes and goes compares it.</summary>
    public static int InUse => s_inUse;

    /// <summary>Rises whenever a picture on the card changes, so that whoever shows it can tell.</summary>
    internal static int Revision { get; private set; }

    internal static void MarkChanged() => Revision++;

    internal static void Count() => Interlocked.Increment(ref s_inUse);

    internal static void Add(Action giveBack)
    {
        Interlocked.Decrement(ref s_inUse);
        s_due.Enqueue(giveBack);
    }

    internal static void Empty()
    {
        while (s_due.TryDequeue(out var giveBack))
            giveBack();
    }
}
