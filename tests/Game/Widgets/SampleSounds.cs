/*
 * Supplies sound tests with a SoundHelper whose clips are generated in memory. addTo registers a
 * clip loader and adds the helper with its audio sources to an object. A sound id becomes a path
 * through getClipPath, and the loader hands the last part of such a path to make. Paths outside
 * the sample folder are read as wave files, and give null if there is none.
 */
using Engine.Audio;
using Engine.Objects;
using Engine.Resources;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Clips of one second, without files. The hoof has three takes, and the cheer lasts ten seconds.</summary>
public class SampleSounds : SoundHelper
{
    public const int Neigh = 1;
    public const int Hoof = 2;
    public const int Cheer = 3;

    private const string Folder = "sample sounds/";

    public static SampleSounds addTo(SceneObject home)
    {
        _ = new AudioClip("", []);
        // Later tests play the game's own sounds.
        ResourceStore.Register(static path => path.StartsWith(Folder, StringComparison.Ordinal) ? make(Path.GetFileName(path))
            : ResourceStore.ReadBytes(path + ".wav") is { } file ? AudioClip.ReadWave(Path.GetFileName(path), file)
            : null);
        return home.Add(new SampleSounds
        {
            m_bgm = home.AddComponent<AudioSource>(),
            m_voice = home.AddComponent<AudioSource>(),
            m_shareSfx = home.AddComponent<AudioSource>(),
            m_singleSfxes = [home.AddComponent<AudioSource>(), home.AddComponent<AudioSource>()],
        });
    }

    public override string getClipPath(int soundId) => Folder + getClipName(soundId);

    public override string getClipName(int soundId) => $"clip {soundId}";

    public override float getVolume(int soundId) => soundId == (int)eBgmId.Race_01 ? 0.5f : 1f;

    public override bool isLoop(int soundId) => soundId >= (int)eBgmId.Farm_01;

    /// <summary>
    /// A name with a dot is a further take. "clip 2", "clip 2.2" and "clip 2.3" exist, while "clip
    /// 2.4" or "clip 1.2" gives null, which marks the end of the takes.
    /// </summary>
    private static AudioClip? make(string name) =>
        name.Contains('.', StringComparison.Ordinal) && name is not ("clip 2.2" or "clip 2.3") ? null : new AudioClip(name, [.. Enumerable.Repeat((short)8000, name == "clip 3" ? 441000 : 44100)]);
}
