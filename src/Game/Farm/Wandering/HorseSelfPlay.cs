/*
 * Plays animations one after another in a routine, each chosen by group first and then within that
 * group. A row that moves ends the routine and hands the horse to FarmEntityHelper, whose callback
 * doneMove starts a new one. m_curGroupId carries the group across that gap. Call initialize
 * before play: it sets which horse is meant, and without a region even moving rows are played on
 * the spot.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>Lets the first horse, or the foal, play by the tables: stand, walk, run, eat, sleep.</summary>
public class HorseSelfPlay : Component
{
    private readonly float m_rotationWeight = 1f;
    private bool m_isFoal;
    private eHorseSelfPlayAnimationGroup m_curGroupId = eHorseSelfPlayAnimationGroup.Idle;
    private HorseMoveRegion? m_moveRegion;
    private Routine? m_coPlay;

    public void initialize(bool isFoal, HorseMoveRegion region)
    {
        m_isFoal = isFoal;
        m_moveRegion = region;
    }

    public void play(eHorseAnimation animationId) => play(eHorseSelfPlayAnimationGroup.Idle, animationId);

    public void play(eHorseSelfPlayAnimationGroup groupId, eHorseAnimation animationId)
    {
        stop();
        m_coPlay = StartRoutine(coPlay(groupId, animationId));
    }

    /// <summary>
    /// Ends the walk as well as the plan, unlike release. Since play begins here, a new animation
    /// also cancels a walk under way.
    /// </summary>
    public void stop()
    {
        if (Logx.isActive)
            Logx.trace("stop horse self play");
        release();
        FarmEntityHelper.instance.stopMove(m_isFoal);
    }

    /// <summary>Plans nothing more. What the horse is doing now goes on.</summary>
    public void release()
    {
        m_coPlay?.Stop();
        m_coPlay = null;
    }

    /// <summary>The horse has got to where it was going.</summary>
    public void doneMove()
    {
        // Whoever is hurt stops playing.
        if (World.FindComponent<IHorseEvents>()?.checkSelfPlayInjuryEvent() != true)
            playNext(m_curGroupId);
    }

    public void playNext(eHorseSelfPlayAnimationGroup groupId)
    {
        var (group, animation) = getNextAnimation(groupId);
        play(group, animation);
    }

    public static (eHorseSelfPlayAnimationGroup group, eHorseAnimation animation) getNextAnimation(eHorseSelfPlayAnimationGroup groupId)
    {
        // The next group is drawn from the current one, then the animation from that next group,
        // so both must be kept together for the following draw.
        var tables = GameTableHelper.instance;
        var next = tables.getTable<HorseSelfPlayAnimationGroupTable>(eTable.HorseSelfPlayAnimationGroup).getNextGroupId(groupId);
        return (next, tables.getTable<HorseSelfPlayAnimationTable>(eTable.HorseSelfPlayAnimation).getAnimationId(next));
    }

    private IEnumerator coPlay(eHorseSelfPlayAnimationGroup groupId, eHorseAnimation animationId)
    {
        if (Logx.isActive)
            Logx.trace("play horse self play");
        m_curGroupId = groupId;
        // An animation without a row ends the loop; nothing more is planned until play is called
        // again.
        while (GameTableHelper.instance.getRow<HorseAnimationRow>(eTable.HorseAnimation, (int)animationId) is { } row)
        {
            FarmEntityHelper horses = FarmEntityHelper.instance;
            if (row.isMove && m_moveRegion is { } region)
            {
                // This routine ends by itself below. Forgetting it first keeps a doneMove that
                // comes at once from stopping the routine it is called from.
                m_coPlay = null;
                Vector3 place = region.getMovePosition(region.searchNextNodeIndex(horses.getHorsePosition(m_isFoal)));
                horses.move(row, place, m_rotationWeight, m_isFoal, doneMove);
                yield break;
            }

            horses.crossFade(row, m_isFoal);
            // At least 0.1 seconds, so that a length of 0 can't race through the tables; a length
            // of 2 waits the full 2.
            yield return Wait.Seconds(MathF.Max(horses.getAnimationLength(row, m_isFoal), 0.1f));
            (m_curGroupId, animationId) = getNextAnimation(m_curGroupId);
        }
    }
}
