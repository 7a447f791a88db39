namespace Fernhoof;

/// <summary>Chooses who leads the first horse and the foal. While one of these does, the horse's own plans rest.</summary>
public class FarmHorseAnimationController : Component
{
    // Nobody stands about for ever.
    private const float LongestWait = 30f;

    public HorseSelfPlay m_horseSelfPlay = null!;
    public HorseWaitPlay m_horseWaitPlay = null!;
    public HorseSelfPlay m_foalSelfPlay = null!;

    private Routine? m_coResume;

    public void initialize(HorseMoveRegion region)
    {
        m_horseSelfPlay.initialize(isFoal: false, region);
        m_horseWaitPlay.initialize(isFoal: false);
        m_foalSelfPlay.initialize(isFoal: true, region);
    }

    public void stopHorse()
    {
        m_coResume?.Stop();
        m_horseSelfPlay.stop();
        m_horseWaitPlay.stop();
    }

    /// <summary>By itself the horse plays by the tables; else it waits for the player, and in the end goes back to its own life.</summary>
    public void playHorse(bool isHorseSelfPlay)
    {
        stopHorse();
        FarmHorse? horse = FarmEntityHelper.instance.horses.FirstOrDefault();
        horse?.suspendLife();
        if (isHorseSelfPlay)
        {
            m_horseSelfPlay.play(eHorseSelfPlayAnimationGroup.Idle, eHorseAnimation.Idle);
            return;
        }

        m_horseWaitPlay.play();
        m_coResume = After(LongestWait, () =>
        {
            m_horseWaitPlay.stop();
            horse.OrNull()?.resumeLife();
        });
    }

    public void playFoal()
    {
        m_foalSelfPlay.stop();
        m_foalSelfPlay.play(eHorseSelfPlayAnimationGroup.Idle, eHorseAnimation.FoalIdle2);
    }

    public void stopFoal() => m_foalSelfPlay.stop();
}
