namespace Fernhoof;

/// <summary>Chooses who leads the first horse and the foal. While one of these does, the horse's own plans rest.</summary>
public class FarmHorseAnimationController : Component
{
    public HorseSelfPlay m_horseSelfPlay = null!;
    public HorseWaitPlay m_horseWaitPlay = null!;
    public HorseSelfPlay m_foalSelfPlay = null!;

    public void initialize(HorseMoveRegion region)
    {
        m_horseSelfPlay.initialize(isFoal: false, region);
        m_horseWaitPlay.initialize(isFoal: false);
        m_foalSelfPlay.initialize(isFoal: true, region);
    }

    public void stopHorse()
    {
        m_horseSelfPlay.stop();
        m_horseWaitPlay.stop();
    }

    /// <summary>On its own the horse lives as it likes; else it waits for the player.</summary>
    public void playHorse(bool isHorseSelfPlay)
    {
        stopHorse();
        FarmHorse? horse = FarmEntityHelper.instance.horses.FirstOrDefault();
        horse?.suspendLife();
        if (isHorseSelfPlay)
            m_horseSelfPlay.play(eHorseSelfPlayAnimationGroup.Idle, eHorseAnimation.Idle);
        else
            m_horseWaitPlay.play();
    }

    public void playFoal()
    {
        m_foalSelfPlay.stop();
        m_foalSelfPlay.play(eHorseSelfPlayAnimationGroup.Idle, eHorseAnimation.FoalIdle2);
    }

    public void stopFoal() => m_foalSelfPlay.stop();
}
