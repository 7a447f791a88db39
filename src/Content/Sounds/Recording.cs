using System.Runtime.CompilerServices;
using Engine.Audio;

namespace Fernhoof.Content.Sounds;

/// <summary>Sounds that people or instruments made, kept as wave files of one channel.</summary>
public static class Recording
{
    /// <summary>A folder for each instrument, with a file for every few half tones, by its MIDI number.</summary>
    public static string Instruments { get; } = Path.GetFullPath(Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../../content/music/instruments"));

    /// <exception cref="InvalidDataException">It is no wave file of 16-bit samples.</exception>
    public static Signal Read(string file)
    {
        AudioClip clip = AudioClip.ReadWave(Path.GetFileName(file), File.ReadAllBytes(file));
        return new Signal([.. clip.Samples.Select(static sample => sample / 32768f)]).Faster((float)clip.SampleRate / Signal.Rate);
    }

    private static string ThisFile([CallerFilePath] string path = "") => path;
}
