/*
 * Checks that each announcer recording, once sent through the horn effect, begins and ends with
 * little quiet, since sentences are joined from these pieces.
 */
using Fernhoof.Content.Sounds;
using Fernhoof.Content.Sounds.Speech;

namespace Fernhoof.Tests.Content.Sounds;

public class SpeechTests
{
    [Test]
    public void everyWordIsSpokenAtOnceAndEndsInTime()
    {
        string[] files = Directory.GetFiles(Path.Combine(SourceTree.Root, "content/voices/announcer"), "*.wav");
        Assert.That(files, Is.Not.Empty);
        Assert.Multiple(() =>
        {
            foreach (string file in files)
            {
                float[] word = Announcer.ThroughHorns(Recording.Read(file)).Samples;
                // Quiet at both ends is added up, loud meaning above 0.03. With nothing loud both
                // indexes are -1, the sum becomes the whole length, and a silent recording passes
                // only if very short.
                int first = Array.FindIndex(word, static sample => Math.Abs(sample) > 0.03f), last = Array.FindLastIndex(word, static sample => Math.Abs(sample) > 0.03f);
                Assert.That(first + (word.Length - last), Is.LessThan(Signal.Rate * 0.2f), $"{Path.GetFileName(file)}: sentences are put together from such pieces");
            }
        });
    }
}
