using Engine.Storage;
using Engine.Timing;

namespace Fernhoof.Tests.Engine.Timing;

public class SystemClockTests
{
    [Test]
    public void aClockSetBackBetweenRunsGainsNothing()
    {
        var noon = new DateTime(2024, 5, 6, 12, 0, 0, DateTimeKind.Local);
        var store = new MemoryPreferenceStore();
        _ = new SystemClock(store, noon);
        store.Flush();

        Assert.That(new SystemClock(store.Reopen(), noon.AddDays(-1)).Now, Is.GreaterThanOrEqualTo(noon));
        Assert.That(new SystemClock(store.Reopen(), noon.AddDays(1)).Now, Is.GreaterThanOrEqualTo(noon.AddDays(1)));
    }
}
