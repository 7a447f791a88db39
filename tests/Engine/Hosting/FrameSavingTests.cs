using Engine.Hosting;
using Engine.Rendering;

namespace Fernhoof.Tests;

public class FrameSavingTests
{
    [TearDown]
    public void tearDown() => RenderSettings.Relief = 0;

    [TestCase(0f, false, 60)]
    [TestCase(30f, false, 30)]
    [TestCase(30f, true, 12)]
    [TestCase(0f, true, 12)]
    public void asManyPicturesAreDrawnAsAreNeeded(float calmRate, bool isAway, int expected)
    {
        var saver = new FrameSaver();
        int drawn = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            if (!saver.HasTime(frame / 60.0, calmRate, isAway, isTouched: false))
                continue;
            saver.Drew(frame / 60.0);
            drawn++;
        }
        Assert.That(drawn, Is.EqualTo(expected));
    }

    /// <summary>Each picture of the display gets a frame, whenever the first one came.</summary>
    [TestCase(50)]
    [TestCase(60)]
    [TestCase(75)]
    [TestCase(144)]
    public void framesKeepThePaceOfTheDisplay(int rate)
    {
        const double Work = 0.001;
        double now = 0.9 / rate;
        int shown = 0;
        for (int frame = 0; frame < 40; frame++)
        {
            double start = now;
            int next = (int)Math.Floor((now + Work) * rate) + 1;
            if (frame > 20)
                Assert.That(next, Is.EqualTo(shown + 1), $"frame {frame}");
            shown = next;
            now = (double)next / rate;
            now += FrameClock.PauseBeforeDisplay(rate, now - start);
        }
    }

    [Test]
    public void aTouchIsAnsweredAtOnce()
    {
        var saver = new FrameSaver();
        saver.Drew(1.0);
        Assert.That(saver.HasTime(1.001, 30f, isAway: true, isTouched: true));
    }

    /// <summary>A machine that draws each step of relief 8 ms faster than the one before.</summary>
    [TestCase(0.060, 3)]
    [TestCase(0.100, 4)]
    [TestCase(0.030, 0)]
    public void aSlowMachineDrawsMoreSimplyUntilItKeepsUp(double seconds, int expected)
    {
        var governor = new FrameGovernor();
        for (int i = 0; i < 3000; i++)
            governor.Watch(seconds - (0.008 * RenderSettings.Relief));
        Assert.That(RenderSettings.Relief, Is.EqualTo(expected));
    }

    /// <summary>The second is all that a display of 50 pictures a second allows.</summary>
    [TestCase(0.01, 0)]
    [TestCase(0.02, 50)]
    public void finePicturesComeBackWhenThereIsTime(double seconds, int displayRate)
    {
        var governor = new FrameGovernor();
        for (int i = 0; i < 1000; i++)
            governor.Watch(0.1);
        for (int i = 0; i < 1000; i++)
            governor.Watch(seconds, displayRate);
        Assert.That(RenderSettings.Relief, Is.Zero);
    }

    /// <summary>Where the finer step is too much and the simpler one leaves time, the picture must not change for ever.</summary>
    [Test]
    public void thePictureDoesNotSeesaw()
    {
        var governor = new FrameGovernor();
        int changes = 0;
        for (int i = 0, before = 0; i < 30 * 60 * 10; i++)
        {
            governor.Watch(RenderSettings.Relief == 0 ? 0.05 : 0.01);
            changes += before != RenderSettings.Relief ? 1 : 0;
            before = RenderSettings.Relief;
        }
        Assert.That(changes, Is.LessThan(16));
    }
}
