using Fernhoof.Content.Sounds;
using Fernhoof.Content.Sounds.Effects;
using Fernhoof.Content.Sounds.Music;

namespace Fernhoof.Tests.Content.Sounds;

public class SoundCatalogueTests
{
    [Test]
    public void aLoopComesBackToWhereItBegan([Values("Horse_Galloping_01", "Race_Crowd", "NovemberRain", "SF_Farm")] string name)
    {
        float[] samples = EffectCatalogue.All[name]().Samples;
        // Across the seam the sound may not jump more than it does elsewhere.
        float largest = 0f;
        for (int i = 1; i < samples.Length; i++)
            largest = Math.Max(largest, Math.Abs(samples[i] - samples[i - 1]));

        Assert.That(Math.Abs(samples[0] - samples[^1]), Is.LessThanOrEqualTo(largest));
        Assert.That(Signal.Rate * 4, Is.LessThan(samples.Length), "shorter ones are heard as a rattle");
    }

    [Test]
    public void aScoreIsReadAsItIsWritten()
    {
        var score = Score.Read(["tempo 120", "play A A", "part A", "chords C | G", "flute c5 . e5 - | d5 . . .", "bass @root"]);

        Assert.That(score.Seconds, Is.EqualTo(8f));
        Assert.That(score.Notes.Where(static note => note.Instrument == "flute").Take(4).Select(static note => (note.Pitch, note.Start, note.Length)),
            Is.EqualTo(new[] { (12f, 0f, 2f), (16f, 2f, 1f), (14f, 4f, 4f), (12f, 8f, 2f) }));
    }

    [TestCase("flute c5 h5", 4)]
    [TestCase("guitar @juggle", 4)]
    public void aWrongNoteNamesItsLine(string text, int line)
    {
        var error = Assert.Throws<ScoreException>(() => Score.Read(["play A", "part A", "chords C", text]));
        Assert.That(error!.Line, Is.EqualTo(line));
    }
}
