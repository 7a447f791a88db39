/*
 * Writes PCM samples as a wave file, header first, with both length fields worked out beforehand
 * from the frame count.
 */
using System.Text;

namespace Fernhoof.Content.Sounds;

/// <summary>Writes samples as 16-bit wave files.</summary>
internal static class WaveFile
{
    public static void Save(string path, int sampleRate, params float[][] channels)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // The first channel sets the length, so the others need at least as many samples.
        int frames = channels[0].Length, frameSize = channels.Length * 2;
        using var file = new BinaryWriter(File.Create(path));
        file.Write(Encoding.ASCII.GetBytes("RIFF"));
        // The bytes after this field: 4 for WAVE, 24 for the format chunk, 8 for the data head,
        // then the samples.
        file.Write(36 + (frames * frameSize));
        file.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels.Length);
        file.Write(sampleRate);
        file.Write(sampleRate * frameSize);
        file.Write((short)frameSize);
        file.Write((short)16);
        file.Write(Encoding.ASCII.GetBytes("data"));
        file.Write(frames * frameSize);
        for (int i = 0; i < frames; i++)
        {
            // Clamping keeps a loud sample from wrapping round: 1.5 becomes 32767.
            foreach (float[] channel in channels)
                file.Write((short)Math.Clamp(channel[i] * 32767f, -32767f, 32767f));
        }
    }
}
