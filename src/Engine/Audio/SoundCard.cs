using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Diagnostics;
using Raylib_cs;

namespace Engine.Audio;

/// <summary>Lets the game be heard for as long as it is open. On a machine without a sound card it does nothing.</summary>
public sealed unsafe class SoundCard : IDisposable
{
    private const int BitsInSample = 32;

    private static AudioMixer? s_mixer;

    private readonly AudioStream _stream;

    public SoundCard()
    {
        // Asking for a card where there is none fills the console with the sound library's complaints.
        if (HasDevice())
            Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warning("There is no sound card; the game stays silent.");
            return;
        }

        AudioOutput.Current = s_mixer = new AudioMixer();
        _stream = Raylib.LoadAudioStream(AudioMixer.SampleRate, BitsInSample, AudioMixer.Channels);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
    }

    public void Dispose()
    {
        if (s_mixer is null)
            return;

        AudioOutput.Current = null;
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        s_mixer = null;
    }

    private static bool HasDevice() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd")
        || Environment.GetEnvironmentVariable("PULSE_SERVER") is { Length: > 0 }
        || (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { Length: > 0 } folder && File.Exists(Path.Combine(folder, "pulse", "native")));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* block, uint frames) =>
        s_mixer?.Mix(new Span<float>(block, (int)frames * AudioMixer.Channels));
}
