using System.Collections;
using Fernhoof.Scenery;

namespace Fernhoof.Horses;

/// <summary>A horse that is told its moves by the rows of the horse animation table, and can pass the time by itself.</summary>
public class HorseAnimation : MoveEntity
{
    private static readonly eHorseAnimation[] IdleHorse =
        [eHorseAnimation.Idle, eHorseAnimation.TailShake, eHorseAnimation.Idle, eHorseAnimation.TailShake, eHorseAnimation.Idle];

    private static readonly eHorseAnimation[] IdleFoal = [eHorseAnimation.FoalIdle2, eHorseAnimation.FoalEatMilk];

    private Routine? m_coNextCrossFade;
    private Routine? m_coRandAnimation;

    /// <summary>The clip of an animation; "" for one without a row.</summary>
    public static string findClipName(eHorseAnimation animation) =>
        GameTableHelper.instance.getRow<HorseAnimationRow>(eTable.HorseAnimation, (int)animation)?.clipName ?? "";

    /// <summary>Plays one animation and, when it is through, another; None: nothing after it.</summary>
    public void crossFade(eHorseAnimation animationId, eHorseAnimation nextAnimationId)
    {
        m_coNextCrossFade?.Stop();
        m_coNextCrossFade = null;

        string clipName = findClipName(animationId);
        crossFade(clipName, 1f);
        if (nextAnimationId != eHorseAnimation.None)
            m_coNextCrossFade = StartRoutine(coNextCrossFade(getAnimationLength(clipName), nextAnimationId));
    }

    /// <summary>Grazes time away until <see cref="stopCoroutine"/>.</summary>
    public void selectHorseAnimation() => selectAnimation(IdleHorse);

    /// <inheritdoc cref="selectHorseAnimation"/>
    public void selectFoalAnimation() => selectAnimation(IdleFoal);

    public void stopCoroutine()
    {
        m_coRandAnimation?.Stop();
        // What was to follow the last move would break into the next.
        m_coNextCrossFade?.Stop();
    }

    private void selectAnimation(eHorseAnimation[] choice)
    {
        stopCoroutine();
        m_coRandAnimation = StartRoutine(coRandAnimation(choice));
    }

    private IEnumerator coNextCrossFade(float wait, eHorseAnimation next)
    {
        yield return Wait.Seconds(wait);
        crossFade(next, eHorseAnimation.None);
    }

    private IEnumerator coRandAnimation(eHorseAnimation[] choice)
    {
        while (true)
        {
            string clipName = findClipName(ProbabilityHelper.getRand(choice));
            if (setAnimation(clipName, false))
                yield return Wait.Seconds(getAnimationLength(clipName) + RandomSource.Current.Range(0.5f, 1.5f));
            else
                yield return Wait.EndOfFrame;
        }
    }
}
