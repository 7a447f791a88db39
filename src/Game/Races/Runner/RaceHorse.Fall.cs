using System.Collections;
using Fernhoof.Horses;

namespace Fernhoof.Races;

// A stumble. Nobody is hurt, and everybody gets up again.
public partial class RaceHorse
{
    private const float RiseTime = 0.5f;

    /// <summary>Horse and jockey go down and slide to a halt. Nothing while they lie there.</summary>
    public void fall()
    {
        if (m_run.HorseStatus == eHorseStatus.Down)
            return;

        SetGallopStatus(eHorseStatus.Normal);
        m_run.fall();
        setRagDoll(eHorseStatus.Down);
    }

    private void setRagDoll(eHorseStatus status)
    {
        setCameraFOV(status);
        m_horseModel?.setRagDoll(status == eHorseStatus.Down);
        if (status != eHorseStatus.Down)
            StartRoutine(coGetUp());
    }

    private IEnumerator coGetUp()
    {
        if (isMyHorse)
            RaceHorseHelper.instance.getCamera()?.setCameraMode(eMode.FollowHorse, null);
        setAnimation(eHorseAnimation.RaceIdle);
        yield return Wait.Seconds(RiseTime);
        setAnimation(eHorseAnimation.RaceIdle2);
        yield return Wait.Seconds(RiseTime);
        m_run.goOn();
        setAnimation(eHorseAnimation.RaceFastRun);
    }
}
