using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>
/// Lets the chosen horse play, wait or go for a treat, and the foal play. Meanwhile the horse's own plans rest; afterwards,
/// or when somebody else wants to lead it, it goes back to them.
/// </summary>
public class FarmHorseAnimationController : Component
{
    // Nobody stands about for ever.
    private const float LongestWait = 30f;

    public HorseSelfPlay m_horseSelfPlay = null!;
    public HorseWaitPlay m_horseWaitPlay = null!;
    public HorseSelfPlay m_foalSelfPlay = null!;

    private Routine? m_coResume;
    private FarmHorse? m_led;

    public void initialize(HorseMoveRegion region)
    {
        m_horseSelfPlay.initialize(isFoal: false, region);
        m_horseWaitPlay.initialize(isFoal: false);
        m_foalSelfPlay.initialize(isFoal: true, region);
    }

    /// <summary>The horse goes back to its own life. One that somebody else leads stays with him.</summary>
    public void stopHorse()
    {
        m_coResume?.Stop();
        m_horseSelfPlay.release();
        m_horseWaitPlay.stop();
        m_led.OrNull()?.resumeLife();
        m_led = null;
    }

    /// <summary>The horse waits for what it is told, until <see cref="stopHorse"/> or until another one is chosen.</summary>
    public void leadHorse()
    {
        stopHorse();
        m_led = FarmEntityHelper.instance.findCurrentHorse();
        m_led?.suspendLife();
    }

    /// <summary>
    /// By itself the horse plays by the tables; else it waits for the player, and in the end goes back to its own life.
    /// Nothing happens while it is on its way to the player, or with him.
    /// </summary>
    public void playHorse(bool isHorseSelfPlay)
    {
        stopHorse();
        if (FarmEntityHelper.instance.findCurrentHorse() is not { isLed: false })
            return;

        leadHorse();
        if (isHorseSelfPlay)
        {
            m_horseSelfPlay.play(eHorseSelfPlayAnimationGroup.Idle, eHorseAnimation.Idle);
            return;
        }

        m_horseWaitPlay.play();
        m_coResume = After(LongestWait, stopHorse);
    }

    public void playFoal()
    {
        m_foalSelfPlay.stop();
        m_foalSelfPlay.play(eHorseSelfPlayAnimationGroup.Idle, eHorseAnimation.FoalIdle2);
    }

    public void stopFoal() => m_foalSelfPlay.stop();

    /// <summary>The player may choose another horse, lend this one out or have it back: nobody leads the one before any more.</summary>
    protected override void OnUpdate()
    {
        if (m_led is not null && m_led != FarmEntityHelper.instance.findCurrentHorse())
            stopHorse();
    }
}
