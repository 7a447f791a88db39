using System.Buffers.Binary;
using System.Text;
using Engine.Resources;

namespace Engine.Audio;

/// <summary>A sound as the content build makes it: 16-bit samples, all channels of a moment side by side.</summary>
public sealed class AudioClip(string name, short[] samples, int channels = 1, int sampleRate = 44100)
{
    static AudioClip() => ResourceStore.Register(static path =>
        ResourceStore.ReadBytes(path + ".wav") is { } file ? ReadWave(Path.GetFileName(path), file) : null);

    public string Name { get; } = name;

    public short[] Samples { get; } = samples;

    public int Channels { get; } = channels;

    public int SampleRate { get; } = sampleRate;

    /// <summary>Seconds.</summary>
    public float Length => (float)Samples.Length / Channels / SampleRate;

    /// <summary>The clip at a path below the assets folder, without its ending; null when there is none.</summary>
    public static AudioClip? Load(string path) => ResourceStore.Load<AudioClip>(path);

    /// <exception cref="InvalidDataException">It is no wave file of 16-bit samples.</exception>
    public static AudioClip ReadWave(string name, ReadOnlySpan<byte> file)
    {
        int channels = 0, sampleRate = 0;
        for (int at = 12; at + 8 <= file.Length;)
        {
            string chunk = Encoding.ASCII.GetString(file.Slice(at, 4));
            int size = Math.Min(BinaryPrimitives.ReadInt32LittleEndian(file[(at + 4)..]), file.Length - at - 8);
            ReadOnlySpan<byte> content = file.Slice(at + 8, Math.Max(size, 0));
            if (chunk == "fmt " && size >= 16 && BinaryPrimitives.ReadInt16LittleEndian(content[14..]) == 16)
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(content[2..]);
                sampleRate = BinaryPrimitives.ReadInt32LittleEndian(content[4..]);
            }
            else if (chunk == "data" && channels > 0 && sampleRate > 0)
            {
                short[] samples = new short[size / 2];
                for (int i = 0; i < samples.Length; i++)
                    samples[i] = BinaryPrimitives.ReadInt16LittleEndian(content[(i * 2)..]);
                return new AudioClip(name, samples, channels, sampleRate);
            }

            // Chunks are padded to an even length.
            at += 8 + Math.Max(size, 0) + (size & 1);
        }

        throw new InvalidDataException($"'{name}' is no wave file of 16-bit samples.");
    }

    public override string ToString() => Name;
}
