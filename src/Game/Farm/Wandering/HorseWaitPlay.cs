/*
 * Repeats crossfade, wait and draw in one routine that has no end of its own, so whoever calls
 * play must call stop.
 */
using System.Collections;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>Lets the first horse pass the time on one spot.</summary>
public class HorseWaitPlay : Component
{
    private Routine? m_coPlay;
    private bool m_isFoal;

    public void initialize(bool isFoal) => m_isFoal = isFoal;

    public void play()
    {
        // Without this a second play would leave two routines fading the same horse.
        stop();
        m_coPlay = StartRoutine(coPlay());
    }

    public void stop()
    {
        m_coPlay?.Stop();
        m_coPlay = null;
    }

    /// <summary>
    /// Falls back to Idle when the draw gives no row.
    /// </summary>
    public static eHorseAnimation getNextAnimation() => (eHorseAnimation)(ProbabilityHelper.getRand(
        GameTableHelper.instance.getTable<HorseWaitPlayAnimationTable>(eTable.HorseWaitPlayAnimation).rows)?.id ?? (int)eHorseAnimation.Idle);

    private IEnumerator coPlay()
    {
        // Idle comes first; the tables are asked only after its wait.
        for (eHorseAnimation animation = eHorseAnimation.Idle; ; animation = getNextAnimation())
        {
            FarmEntityHelper.instance.crossFade(animation, m_isFoal);
            yield return Wait.Seconds(MathF.Max(FarmEntityHelper.instance.getAnimationLength(animation, m_isFoal), 0.1f));
        }
    }
}
