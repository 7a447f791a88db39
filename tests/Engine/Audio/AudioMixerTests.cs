/*
 * Mixes short blocks without a sound card and judges the mixer by single samples. The clip has one
 * constant level, so a sample tells directly how loud a voice is, and any jump or glide is the
 * mixer's own doing. Time passes only with calls of Mix, one hundredth of a second each. Tests
 * that compare two levels therefore depend on how many blocks were mixed before.
 */
using Engine.Audio;

namespace Fernhoof.Tests.Engine.Audio;

public class AudioMixerTests
{
    /// <summary>
    /// 441 frames are 10 ms at 44100 frames a second, twice the rate of the clip.
    /// </summary>
    private const int BlockFrames = 441;

    /// <summary>
    /// 4410 samples at 22050 a second last 0.2 s, which is 20 blocks. The level of 8000 is about a
    /// quarter of the full range of a short.
    /// </summary>
    private static readonly AudioClip m_clip = new("tone", [.. Enumerable.Repeat((short)8000, 4410)], sampleRate: 22050);

    [Test]
    public void aClipIsHeardForItsLengthAndALoopForEver()
    {
        Assert.That(countLoudBlocks(isLooping: false), Is.EqualTo(20), "0.2 s at half the card's rate");
        Assert.That(countLoudBlocks(isLooping: true), Is.EqualTo(60));
    }

    /// <summary>
    /// The echo is switched on in all these counts, but Effects stops after exactly 20 blocks while
    /// Speech goes on. At most 150 of the 300 blocks may be loud, so the echo has to fade out.
    /// </summary>
    [Test]
    public void aLargePlaceGoesOnSoundingForAWhile()
    {
        Assert.That(countLoudBlocks(isLooping: false, blocks: 300, group: AudioGroup.Speech), Is.InRange(25, 150), "the echo outlives the clip, and dies away");
    }

    [Test]
    public void stoppingGlidesToSilence()
    {
        var mixer = new AudioMixer();
        IAudioVoice voice = mixer.Play(m_clip, new Playback(1f, IsLooping: true))!;
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        mixer.Mix(block);
        float before = block[^1];
        // The voice is not cut off: the next block starts at the old level and glides down to
        // nothing within its 441 frames. Only the block after that is fully silent.
        voice.Silence();

        mixer.Mix(block);
        Assert.That(block[0], Is.EqualTo(before).Within(0.01f), "no click");
        Assert.That(block[^1], Is.EqualTo(0f).Within(0.01f));
        mixer.Mix(block);
        Assert.That(block, Is.All.Zero);
    }

    [Test]
    public void aPausedVoiceGoesOnWhereItWas()
    {
        var mixer = new AudioMixer();
        IAudioVoice voice = mixer.Play(m_clip, new Playback(1f))!;
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        mixer.Mix(block);
        voice.IsPaused = true;
        // The pause of 50 blocks is longer than the clip with its 20. If the voice ran on unheard,
        // it would be over by now and the last block would be silent.
        for (int i = 0; i < 50; i++)
            mixer.Mix(block);
        Assert.That(block, Is.All.Zero);
        voice.IsPaused = false;
        mixer.Mix(block);
        Assert.That(block[^1], Is.GreaterThan(0.1f));
    }

    /// <summary>
    /// With speech at full volume the music must fall to between 0.15 and 0.3 of its level. With
    /// speech at 0 it must stay as it is, though a speech voice is playing all the same.
    /// </summary>
    [TestCase(1f, 0.15f, 0.3f)]
    [TestCase(0f, 0.99f, 1.01f, Description = "who has turned speech off hears the music as ever")]
    public void musicMakesRoomForSpeechAndComesBack(float speechVolume, float least, float most)
    {
        var mixer = new AudioMixer();
        mixer.SetVolume(AudioGroup.Speech, speechVolume);
        // The music is panned to the left and the speech to the right. The helper play reads the
        // left ear, so it measures the music without the speech on top.
        mixer.Play(m_clip, new Playback(1f, IsLooping: true, AudioGroup.Music, Pan: -1f));
        float before = play(mixer, 1);
        var speech = mixer.Play(m_clip, new Playback(1f, IsLooping: true, AudioGroup.Speech, Pan: 1f))!;
        float during = play(mixer, 40);
        speech.Silence();
        // The music is given two seconds to come back, as its level is not restored at once.
        float after = play(mixer, 200);

        Assert.That(during / before, Is.InRange(least, most));
        Assert.That(after, Is.EqualTo(before).Within(0.01f));
    }

    /// <summary>
    /// Added up, ten voices would be ten times as loud. The same clip started several times before
    /// a block is mixed must sound exactly like one.
    /// </summary>
    [Test]
    public void tenCoinsAtOnceAreOneSound()
    {
        var mixer = new AudioMixer();
        for (int i = 0; i < 10; i++)
            mixer.Play(m_clip, new Playback(0.3f));
        float ten = play(mixer, 2);
        var single = new AudioMixer();
        single.Play(m_clip, new Playback(0.3f));
        Assert.That(ten, Is.EqualTo(play(single, 2)));
    }

    [Test]
    public void aGroupIsAsLoudAsThePlayerWantsIt()
    {
        var mixer = new AudioMixer();
        mixer.SetVolume(AudioGroup.Music, 0f);
        mixer.Play(m_clip, new Playback(1f, IsLooping: true, AudioGroup.Music));
        Assert.That(play(mixer, 3), Is.Zero);
        // The voice is already playing when the volume changes, so the setting must also reach
        // running voices.
        mixer.SetVolume(AudioGroup.Music, 1f);
        Assert.That(play(mixer, 3), Is.GreaterThan(0.1f));
    }

    /// <summary>The last sample of the left ear.</summary>
    private static float play(AudioMixer mixer, int blocks)
    {
        // Left and right samples take turns, so ^2 is the left ear of the last frame and ^1 the
        // right one. Reading at the very end leaves earlier glides time to settle.
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        for (int i = 0; i < blocks; i++)
            mixer.Mix(block);
        return block[^2];
    }

    private static int countLoudBlocks(bool isLooping, int blocks = 60, AudioGroup group = AudioGroup.Effects)
    {
        var mixer = new AudioMixer { HasEcho = true };
        mixer.Play(m_clip, new Playback(1f, isLooping, group));
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        int loud = 0;
        for (int i = 0; i < blocks; i++)
        {
            mixer.Mix(block);
            // With two samples a frame, index 441 lies in the middle of the block, away from a
            // start or an end where the level may still be moving.
            loud += block[BlockFrames] > 0.1f ? 1 : 0;
        }

        return loud;
    }
}
