using Engine.Audio;

namespace Fernhoof.Tests.Engine.Audio;

public class AudioMixerTests
{
    private const int BlockFrames = 441;

    private static readonly AudioClip m_clip = new("tone", [.. Enumerable.Repeat((short)8000, 4410)], sampleRate: 22050);

    [Test]
    public void aClipIsHeardForItsLengthAndALoopForEver()
    {
        Assert.That(countLoudBlocks(isLooping: false), Is.EqualTo(20), "0.2 s at half the card's rate");
        Assert.That(countLoudBlocks(isLooping: true), Is.EqualTo(60));
    }

    [Test]
    public void aLargePlaceGoesOnSoundingForAWhile()
    {
        Assert.That(countLoudBlocks(isLooping: false, hasEcho: true, blocks: 300), Is.InRange(25, 150), "the echo outlives the clip, and dies away");
    }

    [Test]
    public void stoppingGlidesToSilence()
    {
        var mixer = new AudioMixer();
        IAudioVoice voice = mixer.Play(m_clip, 1f, isLooping: true)!;
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        mixer.Mix(block);
        float before = block[^1];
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
        IAudioVoice voice = mixer.Play(m_clip, 1f, isLooping: false)!;
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        mixer.Mix(block);
        voice.IsPaused = true;
        for (int i = 0; i < 50; i++)
            mixer.Mix(block);
        Assert.That(block, Is.All.Zero);
        voice.IsPaused = false;
        mixer.Mix(block);
        Assert.That(block[^1], Is.GreaterThan(0.1f));
    }

    private static int countLoudBlocks(bool isLooping, bool hasEcho = false, int blocks = 60)
    {
        var mixer = new AudioMixer { HasEcho = hasEcho };
        mixer.Play(m_clip, 1f, isLooping);
        float[] block = new float[BlockFrames * AudioMixer.Channels];
        int loud = 0;
        for (int i = 0; i < blocks; i++)
        {
            mixer.Mix(block);
            loud += block[BlockFrames] > 0.1f ? 1 : 0;
        }

        return loud;
    }
}
