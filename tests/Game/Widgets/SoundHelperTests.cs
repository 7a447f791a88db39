/*
 * Checks how the sounds of the game change over time, on a HeadlessHost whose clock moves only
 * when a test calls Run. Before each test SampleSounds is put into a fresh world and plays Farm_01
 * for a second. The tests then ask for music or effects, let time pass and read the state of the
 * sources. Where that state is not enough, they put a SampleCard or an AudioMixer into the static
 * AudioOutput.Current, to see what is asked of the output or to hear the mixed samples.
 */
using Engine.Audio;
using Engine.Hosting;
using Engine.Objects;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SoundHelperTests
{
    private HeadlessHost m_host = null!;
    private SampleSounds m_sounds = null!;

    /// <summary>
    /// Null as soon as the source stops, so one comparison tells both whether music plays and which
    /// piece it is.
    /// </summary>
    private string? music => m_sounds.m_bgm.IsPlaying ? m_sounds.m_bgm.Clip?.Name : null;

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        var home = new SceneObject("Sound");
        m_sounds = SampleSounds.addTo(home);
        m_host.World.Add(home);
        m_sounds.playBgm(eBgmId.Farm_01);
        m_host.Run(1);
    }

    [TearDown]
    public void end()
    {
        // The output is static and outlives the host. Left in place, the mixer of one test would
        // receive the sounds of the next.
        AudioOutput.Current = null;
        m_host.Dispose();
    }

    [Test]
    public void musicFadesOutBeforeTheNextPieceRises()
    {
        // The two halves expect 0.5 for different reasons. After 0.25 s Farm_01 is still playing
        // and is halfway down from 1, give or take 0.05. After another second Race_01 has risen to
        // its own full volume, which is 0.5.
        m_sounds.playBgm(eBgmId.Race_01);
        m_host.Run(0.25f);
        Assert.That((music, m_sounds.m_bgm.Volume), Is.EqualTo(("clip 1000", 0.5f)).Using<(string?, float)>(
            (a, b) => a.Item1 == b.Item1 && Math.Abs(a.Item2 - b.Item2) < 0.05f));
        m_host.Run(1);
        Assert.That((music, m_sounds.m_bgm.Volume), Is.EqualTo(("clip 1005", 0.5f)));
    }

    [Test]
    public void aPieceThatFadesInStartsSilent()
    {
        var card = new SampleCard();
        AudioOutput.Current = card;
        // The card came after Farm_01 had started, so the single entry in its list belongs to
        // Race_01.
        m_sounds.playBgm(eBgmId.Race_01);
        m_host.Run(1);
        AudioOutput.Current = null;
        Assert.That(card.firstVolumes, Is.EqualTo(new[] { 0f }));
    }

    [Test]
    public void aBlowNeverSoundsTheSameTwice()
    {
        var card = new SampleCard();
        AudioOutput.Current = card;
        for (int i = 0; i < 12; i++)
            m_sounds.playOneShot(SampleSounds.Hoof);
        AudioOutput.Current = null;
        // Each clip is paired with the one after it: a, b, c gives (a, b) and (b, c). No pair may
        // be equal, and the twelve blows together must use exactly three clips.
        Assert.That(card.clips.Zip(card.clips.Skip(1)).Count(static pair => pair.First == pair.Second), Is.Zero);
        Assert.That(card.clips.Distinct().Count(), Is.EqualTo(3));
    }

    [Test]
    public void theLastWishCounts()
    {
        m_sounds.playBgm(eBgmId.Race_01);
        // At 0.2 s Farm_01 is still fading out for Race_01, so the second request has to turn a
        // running change around.
        m_host.Run(0.2f);
        m_sounds.playBgm(eBgmId.Farm_01);
        m_host.Run(2);
        Assert.That((music, m_sounds.m_bgm.Volume), Is.EqualTo(("clip 1000", 1f)));
    }

    [Test]
    public void musicGoesOnWhereItWasLeftUnlessItBeginsAnew()
    {
        var card = new SampleCard();
        AudioOutput.Current = card;
        m_host.Run(0.4f);
        m_sounds.playBgm(eBgmId.Race_01);
        m_host.Run(1.3f);
        m_sounds.playBgm(eBgmId.Farm_01);
        m_host.Run(1f);
        m_sounds.playBgm(eBgmId.Race_01, isAnew: true);
        m_host.Run(1f);
        // One start for each of the three requests: Race_01 from its beginning, Farm_01 from where
        // it was left instead of 0, and Race_01 from 0 again because isAnew overrides the place it
        // had reached.
        Assert.That(card.starts, Is.EqualTo(new[] { 0f, 0.4f, 0f }).Within(0.05f));
    }

    [TestCase(true, Description = "effects are switched off")]
    [TestCase(false, Description = "the scene ends")]
    public void aCrowdStopsCheeringWhenNobodyShallHearIt(bool isSwitchedOff)
    {
        var mixer = new AudioMixer();
        AudioOutput.Current = mixer;
        m_sounds.playOneShot(SampleSounds.Cheer);
        Assert.That(listen(mixer), Is.GreaterThan(0.1f));
        if (isSwitchedOff)
            m_sounds.setPauseSfx(true);
        else
            m_sounds.Dispose();
        // The block right after the stop is mixed and dropped, since it may still carry sound.
        // Silence is demanded from the next one on.
        listen(mixer);
        Assert.That(listen(mixer), Is.Zero);
    }

    [Test]
    public void aMinimisedGameIsSilentAndGoesOnAfterwards()
    {
        var mixer = new AudioMixer();
        AudioOutput.Current = mixer;
        m_sounds.playOneShot(SampleSounds.Neigh);
        m_host.World.Pause(true);
        // With the last check this is about two seconds of mixing, longer than a Neigh lasts. Were
        // the sound only muted, it would be over by now and nothing could be heard after the
        // pause.
        for (int i = 0; i < 200; i++)
            listen(mixer);
        Assert.That(listen(mixer), Is.Zero);
        m_host.World.Pause(false);
        listen(mixer);
        Assert.That(listen(mixer), Is.GreaterThan(0.1f));
    }

    [Test]
    public void musicThatFadedAwayCanComeBack()
    {
        // In spite of its name, this call ends the music: a second later nothing plays. Asking for
        // the same piece again must then start it and not be passed over as already chosen.
        m_sounds.fadeInBgm();
        m_host.Run(1);
        Assert.That(music, Is.Null);
        m_sounds.playBgm(eBgmId.Farm_01);
        m_host.Run(1);
        Assert.That(music, Is.EqualTo("clip 1000"));
    }

    [Test]
    public void muteHoldsThroughFadesAndMutingTwice()
    {
        m_sounds.playBgm(eBgmId.Race_01);
        m_host.Run(0.2f);
        m_sounds.setPauseBgm(true);
        // Muting is a switch and not a count: two calls with true are undone by a single false.
        // The change to Race_01 goes on unheard meanwhile.
        m_sounds.setPauseBgm(true);
        m_host.Run(2);
        Assert.That(m_sounds.m_bgm.IsMuted);

        m_sounds.setPauseBgm(false);
        Assert.That((music, m_sounds.m_bgm.IsMuted, m_sounds.m_bgm.Volume), Is.EqualTo(("clip 1005", false, 0.5f)));
    }

    [Test]
    public void busySourcesAreTakenOnlyByForce()
    {
        m_sounds.play(SampleSounds.Neigh, isLoop: true);
        m_sounds.play(SampleSounds.Neigh, isLoop: true);
        // The two Neigh loops hold the sources, so this request is dropped without an error. With
        // isForce the Hoof replaces the first loop and leaves the second, which gives the order
        // "clip 2,clip 1".
        m_sounds.play(SampleSounds.Hoof, isLoop: false);
        Assert.That(m_sounds.isPlaying(SampleSounds.Hoof), Is.False);
        Assert.That(m_sounds.getPlayingSfxCount("clip 1"), Is.EqualTo(2));

        m_sounds.play(SampleSounds.Hoof, isLoop: false, isForce: true);
        Assert.That(m_sounds.getSinglePlayingSfxNames(), Is.EqualTo("clip 2,clip 1"));
        m_host.Run(1.1f);
        Assert.That(m_sounds.isPlayingSfx(), Is.False);
    }

    [Test]
    public void effectsFollowEachOtherUnlessStopped()
    {
        int ends = 0;
        m_sounds.playCombine([SampleSounds.Neigh, SampleSounds.Hoof], () => ends++);
        m_host.Run(1.3f);
        Assert.That(m_sounds.isPlaying(SampleSounds.Hoof));
        m_host.Run(1.3f);
        Assert.That(ends, Is.EqualTo(1));

        m_sounds.playCombine([SampleSounds.Neigh], () => ends++);
        // Stopping a chain also drops its callback, so ends stays at 1. Switching effects off is
        // different: there the callback still runs.
        m_sounds.stopCombine([SampleSounds.Neigh]);
        m_host.Run(2);
        Assert.That(ends, Is.EqualTo(1));
    }

    [Test]
    public void aNewSentenceEndsTheOneBefore()
    {
        m_sounds.playCombine([SampleSounds.Neigh]);
        m_host.Run(0.3f);
        m_sounds.stopCombine(null);
        Assert.That(m_sounds.isPlaying(SampleSounds.Neigh), Is.False);
        m_sounds.playCombine([SampleSounds.Neigh]);
        m_sounds.playCombine([SampleSounds.Hoof]);
        Assert.That((m_sounds.isPlaying(SampleSounds.Neigh), m_sounds.isPlaying(SampleSounds.Hoof)), Is.EqualTo((false, true)));
    }

    [Test]
    public void aLoopThatStartsBetweenTwoWordsGoesOn()
    {
        m_sounds.playCombine([SampleSounds.Neigh, SampleSounds.Neigh]);
        // By now the first Neigh is over and the second is due. The loop must not be replaced by
        // the word that follows or end with the chain.
        m_host.Run(1.1f);
        m_sounds.play(SampleSounds.Hoof, isLoop: true);
        m_host.Run(2);
        Assert.That(m_sounds.isPlayingLoop(SampleSounds.Hoof));
    }

    [Test]
    public void aLoopThatIsStartedUnheardWaitsForItsTurn()
    {
        m_sounds.setPauseSfx(true);
        m_sounds.play(SampleSounds.Hoof, isLoop: true);
        m_sounds.play(SampleSounds.Neigh, isLoop: true);
        // Loops asked for while effects are off are remembered, and all of them start at the
        // switch back on, not just the last.
        Assert.That(m_sounds.isPlaying(SampleSounds.Hoof), Is.False);
        m_sounds.setPauseSfx(false);
        Assert.That((m_sounds.isPlaying(SampleSounds.Neigh), m_sounds.isPlaying(SampleSounds.Hoof)), Is.EqualTo((true, true)));
    }

    [Test]
    public void switchingEffectsOffBreaksOffWhatFollows()
    {
        int ends = 0;
        m_sounds.playCombine([SampleSounds.Neigh, SampleSounds.Hoof], () => ends++);
        m_sounds.setPauseSfx(true);
        m_host.Run(1.3f);
        Assert.That((m_sounds.isPlaying(SampleSounds.Hoof), ends), Is.EqualTo((false, 1)), "who waits for the end goes on");
    }

    /// <summary>The last sample of the next hundredth of a second.</summary>
    private static float listen(AudioMixer mixer)
    {
        // Each call moves the mixer on by ten milliseconds, so the number of calls is also a
        // measure of time.
        float[] block = new float[AudioMixer.SampleRate / 100 * AudioMixer.Channels];
        mixer.Mix(block);
        return block[^1];
    }

    private sealed class SampleCard : IAudioOutput
    {
        public List<float> firstVolumes { get; } = [];

        public List<float> starts { get; } = [];

        public List<string> clips { get; } = [];

        public bool HasEcho { get; set; }

        public bool IsPaused { get; set; }

        public void SetVolume(AudioGroup group, float volume)
        {
        }

        /// <summary>
        /// Notes what was asked for and returns null, so no voice ever sounds. The three lists grow
        /// together: one index means one call.
        /// </summary>
        public IAudioVoice? Play(AudioClip clip, in Playback how)
        {
            firstVolumes.Add(how.Volume);
            starts.Add(how.From);
            clips.Add(clip.Name);
            return null;
        }
    }
}
