using System.Collections;
using Engine.Audio;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The announcer's voice. The interface shows his words too; who has switched sounds off still reads them.</summary>
public class RaceVoice : Component
{
    // About as long as the voice takes for it.
    private const float SecondsPerLetter = 0.065f;

    private Routine? m_reading;
    private int m_sentence;

    /// <summary>Seconds that a sentence takes.</summary>
    public float measure(Announcement announcement) =>
        isHeard(announcement) ? SoundHelper.instance.getCombineLength(announcement.sounds) : announcement.text.Length * SecondsPerLetter;

    /// <summary>Breaks off what was being said, whose end nobody hears of then.</summary>
    public void speak(Announcement announcement, Action? done)
    {
        stop();
        string text = announcement.text;
        if (text.Length > 0)
            UIScene.instance<IRaceCaption>()?.showCaption(text);

        if (isHeard(announcement))
        {
            setReverb(true);
            int sentence = m_sentence;
            // Never at once, not even without a single clip: the next sentence often follows from here.
            SoundHelper.instance.playCombine(announcement.sounds, () => World.NextFrame(() =>
            {
                if (sentence == m_sentence)
                    finish(done);
            }), text.Length > 0 ? AudioGroup.Speech : AudioGroup.Effects);
        }
        else
        {
            m_reading = StartRoutine(coRead(measure(announcement), done));
        }
    }

    public void stop()
    {
        m_sentence++;
        m_reading?.Stop();
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.stopCombine(null);
        hush();
    }

    protected override void OnDisabled() => stop();

    private IEnumerator coRead(float seconds, Action? done)
    {
        yield return Wait.Seconds(seconds);
        finish(done);
    }

    private void finish(Action? done)
    {
        if (!this.IsAlive())
            return;

        hush();
        done?.Invoke();
    }

    private void hush()
    {
        setReverb(false);
        UIScene.instance<IRaceCaption>()?.hideCaption();
    }

    private static bool isHeard(Announcement announcement) =>
        !SoundHelper.isNullInstance() && !SoundHelper.instance.isPauseSfx && announcement.sounds.Count > 0;

    private static void setReverb(bool isOn)
    {
        if (!SoundHelper.isNullInstance())
            GameSoundHelper.getInstance()?.setEnableReverbZone(isOn);
    }
}
