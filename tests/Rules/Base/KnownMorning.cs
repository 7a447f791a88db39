using Engine.Maths;
using Engine.Storage;
using Engine.Timing;
using Fernhoof.Client;

namespace Fernhoof.Tests;

/// <summary>A Monday morning that is the same in each run: an empty save, nobody's possessions, a clock that stands still, and known dice.</summary>
public sealed class KnownMorning : IDisposable
{
    public static readonly DateTime Start = new(2026, 5, 4, 9, 0, 0, DateTimeKind.Local);

    public KnownMorning(int seed = 1, PreferenceStore? store = null, DateTime? now = null)
    {
        clock = new ManualClock(now ?? Start);
        PreferenceStore.Current = store ?? new MemoryPreferenceStore();
        Clock.Current = clock;
        RandomSource.Current = new RandomSource(seed);
        ItemHelper.instance.Dispose();
    }

    public ManualClock clock { get; }

    public void Dispose()
    {
        Clock.Current = new SystemClock();
        RandomSource.Current = new RandomSource();
    }
}
