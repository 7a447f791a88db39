using Fernhoof.Content.Sounds.Speech;

namespace Fernhoof.Tests.Content.Sounds;

public class SpeechTests
{
    [Test]
    public void theAnnouncerSpeaksAtOnceAndStopsInTime()
    {
        var number = Announcer.Say("S EH1 V AX N", 1);
        int quiet = Array.FindIndex(number.Samples, static sample => Math.Abs(sample) > 0.02f);

        Assert.That(quiet, Is.LessThan(number.Samples.Length / 10));
        Assert.That(number.Seconds, Is.InRange(0.4f, 0.9f), "commentary is put together from such pieces");
    }

    [Test]
    public void anUnknownSoundIsNamed() =>
        Assert.That(() => Announcer.Say("S EX V", 1), Throws.InstanceOf<FormatException>().With.Message.Contains("'EX'"));
}
