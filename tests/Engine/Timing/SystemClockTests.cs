/*
 * Checks which time a clock starts from when the device's time and the time kept in the
 * preferences disagree. Most tests let one clock write its time to a store, reopen that store and
 * start a second clock at another device time. The store is flushed before it is reopened, so that
 * the second clock finds what the first one left.
 */
using Engine.Storage;
using Engine.Timing;

namespace Fernhoof.Tests.Engine.Timing;

public class SystemClockTests
{
    private static readonly DateTimeOffset m_noon = new(2024, 5, 6, 12, 0, 0, TimeSpan.FromHours(2));

    /// <summary>Hours that the computer's clock has moved since the last run, and those that the game's has.</summary>
    [TestCase(24, 24)]
    [TestCase(-3, 0, Description = "a little back: the game waits")]
    [TestCase(-23, 0)]
    [TestCase(-25, -25, Description = "a correction: believed")]
    [TestCase(-24 * 365 * 75, -24 * 365 * 75)]
    public void startsFromWhatCanBeTrue(int moved, int expected)
    {
        var store = new MemoryPreferenceStore();
        // Nobody needs this clock itself: creating it is enough to leave noon in the store.
        _ = new SystemClock(store, m_noon);
        store.Flush();

        var clock = new SystemClock(store.Reopen(), m_noon.AddHours(moved));

        // Moments are compared, not local readings. Going back 23 hours leaves the game at noon,
        // while 25 hours are taken over in full; the tolerance of 0.01 is 36 seconds.
        Assert.That((clock.Moment - m_noon).TotalHours, Is.EqualTo(expected).Within(0.01));
    }

    [Test]
    public void endsBeforeTheLastDate()
    {
        var clock = new SystemClock(new MemoryPreferenceStore(), new DateTimeOffset(DateTime.MaxValue, TimeSpan.Zero));

        // AddYears throws when the result is past the last date, so a clock standing at the
        // device's time would fail here even before the comparison.
        Assert.That(clock.Now.AddYears(50).Year, Is.LessThan(DateTime.MaxValue.Year), "a timer that starts now has an end");
    }

    [Test]
    public void aFlightToTheWestIsNoClockSetBack()
    {
        var store = new MemoryPreferenceStore();
        _ = new SystemClock(store, m_noon);
        store.Flush();

        // Noon at +2 is 10:00 UTC; an hour later, at -8, clocks show 03:00. The local reading
        // falls by nine hours though the moment has moved forward.
        var clock = new SystemClock(store.Reopen(), m_noon.AddHours(1).ToOffset(TimeSpan.FromHours(-8)));

        Assert.That(clock.Now, Is.EqualTo(new DateTime(2024, 5, 6, 3, 0, 0)).Within(TimeSpan.FromMinutes(1)), "what the clocks there show");
    }

    /// <summary>As written by the first versions: local ticks.</summary>
    [Test]
    public void readsTheTimeOfOlderSaves()
    {
        var store = new MemoryPreferenceStore();
        // The ticks carry no offset. Read with the device's +2 they give noon again, and as the
        // device is only two hours behind that, the stored time wins.
        store.SetString("ClockLatest", FormattableString.Invariant($"{m_noon.DateTime.Ticks}"));

        Assert.That(new SystemClock(store, m_noon.AddHours(-2)).Moment, Is.EqualTo(m_noon).Within(TimeSpan.FromMinutes(1)));
    }
}
