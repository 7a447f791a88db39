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

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* block, uint frames) =>
        s_mixer?.Mix(new Span<float>(block, (int)frames * AudioMixer.Channels));
}
