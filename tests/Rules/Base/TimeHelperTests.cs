/*
 * Checks that pauses are counted: time runs again only after matching resumes, or after the count
 * is cleared. Each test creates its own World before it touches TimeHelper.
 */
using Engine.Objects;
using MurvexHelper;

namespace Fernhoof.Tests;

public class TimeHelperTests
{
    [Test]
    public void timeRunsAgainAfterAsManyResumesAsPauses()
    {
        using var world = new World();
        TimeHelper.pause();
        TimeHelper.pause();
        TimeHelper.resume();
        Assert.That(TimeHelper.timeScale, Is.Zero);
        TimeHelper.resume();
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
    }

    [Test]
    public void aPausedRaceIsLeftWithClearAndResume()
    {
        using var world = new World();
        TimeHelper.pause();
        TimeHelper.pause();
        // Two pauses are open here; clearing their count lets the single resume that follows bring
        // the scale back to 1.
        TimeHelper.clearPauseReferenceCount();
        TimeHelper.resume();
        Assert.That(TimeHelper.timeScale, Is.EqualTo(1f));
    }
}
