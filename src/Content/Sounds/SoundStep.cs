/*
 * Lays out the sound work as named build steps, each with the files it depends on and the action
 * that writes its wave files. Effects are one step, while each voice and each score has its own,
 * so that they stand apart from one another. Source files count as inputs beside the recordings
 * and texts.
 */
using System.Runtime.CompilerServices;
using Fernhoof.Content.Sounds.Effects;
using Fernhoof.Content.Sounds.Music;
using Fernhoof.Content.Sounds.Speech;

namespace Fernhoof.Content.Sounds;

/// <summary>Makes all effects and music. Effects are worked out by the code beside this file; words and instruments are recorded.</summary>
public static class SoundStep
{
    private const string Folder = "Sound";

    public static void Run(AssetBuild build)
    {
        // Sorted by ordinal value, since the order in which a folder lists its files is not fixed.
        string[] recordings = [.. Directory.GetFiles(Recording.Instruments, "*.wav", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
        build.Step("effects", [.. Code(""), .. Code("Effects"), .. recordings], () => Parallel.ForEach(EffectCatalogue.All, effect =>
            WaveFile.Save(build.AssetPath($"{Folder}/{effect.Key}.wav"), Signal.Rate, effect.Value().Samples)));

        foreach (string voice in build.ContentFiles("voices", "*.tsv"))
        {
            // A voice is a table and a folder of recordings with the same name, and both are
            // inputs.
            build.Step($"voice-{Path.GetFileNameWithoutExtension(voice)}", [.. Code(""), .. Code("Speech"), voice, .. build.ContentFiles(Path.Combine("voices", Path.GetFileNameWithoutExtension(voice)), "*.wav")], () =>
                SpeechStep.Speak(build, voice, Folder));
        }

        string[] instruments = [.. Code(""), .. Code("Music"), .. recordings];
        foreach (string score in build.ContentFiles("music", "*.score"))
        {
            string name = Path.GetFileNameWithoutExtension(score);
            build.Step($"music-{name}", [.. instruments, score], () => Play(build, score, name));
        }
    }

    private static void Play(AssetBuild build, string file, string name)
    {
        try
        {
            // A new orchestra for each piece starts its dice from the same seed, so a piece
            // doesn't depend on which others were played before it.
            var (left, right) = new Orchestra().Play(Score.Read(File.ReadAllLines(file)));
            WaveFile.Save(build.AssetPath($"{Folder}/{name}.wav"), Signal.Rate, left, right);
        }
        catch (ScoreException error)
        {
            // Reading and playing both end here at a mistake, before anything is saved.
            build.Fault(new ContentFault(file, error.Line, 0, error.Message));
        }
    }

    // The source files and not the assembly: a change elsewhere in this program must not play all music anew.
    private static string[] Code(string folder, [CallerFilePath] string thisFile = "")
    {
        // An empty folder name gives the folder of this file, without those below it. Where the
        // sources don't exist, the assembly stands in for them.
        string path = Path.Combine(Path.GetDirectoryName(thisFile) ?? "", folder);
        return Directory.Exists(path) ? [.. Directory.GetFiles(path, "*.cs").Order(StringComparer.Ordinal)] : [typeof(SoundStep).Assembly.Location];
    }
}
