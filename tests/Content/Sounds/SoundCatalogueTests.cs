/*
 * Checks the catalogue of effects against the sound table, and the reading of written music.
 * Loudness and looping are judged with the volume and loop mark of the effect's row, found by the
 * part of its name before the first dot.
 */
using System.Globalization;
using Fernhoof.Content.Sounds.Effects;
using Fernhoof.Content.Sounds.Music;

namespace Fernhoof.Tests.Content.Sounds;

public class SoundCatalogueTests
{
    /// <summary>
    /// Headings and remarks drop out, as only rows that begin with a digit are kept. A name that
    /// occurs twice throws, and every test here fails with it.
    /// </summary>
    private static readonly Dictionary<string, (bool IsLoop, float Volume)> s_rows = File.ReadLines(Path.Combine(SourceTree.Root, "content/tables/SoundTable.tsv"))
        .Select(static line => line.Split('\t')).Where(static cells => cells.Length > 4 && char.IsAsciiDigit(cells[0][0]))
        .ToDictionary(static cells => cells[4], static cells => (cells[2] == "1", float.Parse(cells[3], CultureInfo.InvariantCulture)));

    [Test]
    public void noEffectIsLostAndNoneStartles()
    {
        // An effect may lie from -27 to -13, both included, after the volume of its row is
        // applied.
        var outside = EffectCatalogue.All.AsParallel().Select(static effect => (effect.Key, Loudness: Loudness.Of(effect.Value(), rowOf(effect.Key).Volume)))
            .Where(static effect => effect.Loudness is < -27 or > -13)
            .Select(static effect => $"{effect.Key} {effect.Loudness:0.0} LUFS");

        Assert.That(outside, Is.Empty, "set their volume in SoundTable");
    }

    [Test]
    public void aLoopGoesRoundWithoutAClick([ValueSource(nameof(loops))] string name)
    {
        float[] samples = EffectCatalogue.All[name]().Samples;
        // How far each sample lies from where the two before it were heading.
        float[] bends = [.. samples.Select((_, i) => MathF.Abs(at(i) - (2f * at(i - 1)) + at(i - 2)))];
        // The bend that only about one sample in a thousand exceeds. Comparing with it lets a
        // noisy sound have a rougher seam than a smooth one.
        float usual = bends.Order().ElementAt((int)(bends.Length * 0.999f));

        // Only these two reach back over the seam, to the last samples: 0.1, 0.2, then 0.3 bends
        // by 0, but 0.1, 0.2, then 0 by 0.3.
        Assert.That(MathF.Max(bends[0], bends[1]), Is.LessThanOrEqualTo(usual));

        float at(int i) => samples[(i + samples.Length) % samples.Length];
    }

    // Takes of one sound share its row.
    private static (bool IsLoop, float Volume) rowOf(string effect) => s_rows[effect.Split('.')[0]];

    private static IEnumerable<string> loops() => EffectCatalogue.All.Keys.Where(static name => rowOf(name).IsLoop);

    [Test]
    public void aScoreIsReadAsItIsWritten()
    {
        var score = Score.Read(["tempo 120", "play A A", "part A", "chords C | G", "flute c5 . e5 - | d5 . . .", "bass @root"]);

        // Two bars of four beats, played twice, are 16 beats, at 120 a minute 8 seconds. Starts
        // and lengths are in beats: a dot holds the note, a dash is silent, so e5 lasts 1.
        Assert.That(score.Seconds, Is.EqualTo(8f));
        Assert.That(score.Notes.Where(static note => note.Instrument == "flute").Take(4).Select(static note => (note.Pitch, note.Start, note.Length)),
            Is.EqualTo(new[] { (12f, 0f, 2f), (16f, 2f, 1f), (14f, 4f, 4f), (12f, 8f, 2f) }));
    }

    [TestCase("flute c5 h5", 4)]
    [TestCase("guitar @juggle", 4)]
    public void aWrongNoteNamesItsLine(string text, int line)
    {
        // The text in question is the fourth entry, and lines are counted from 1.
        var error = Assert.Throws<ScoreException>(() => Score.Read(["play A", "part A", "chords C", text]));
        Assert.That(error!.Line, Is.EqualTo(line));
    }
}
