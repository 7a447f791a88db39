using System.Collections;

namespace Fernhoof.Races;

// The finish, shown again.
public partial class RaceHorse
{
    private bool m_isReplayGoalChecked;

    /// <summary>Oldest first; the replay begins at the first one.</summary>
    public List<HorseMemento> HorseMemento { get; } = [];

    /// <summary>Remembers the runner as it is now.</summary>
    public void setSlowMotionTiming()
    {
        var memento = new HorseMemento
        {
            position = position,
            rotation = Transform.Rotation,
            offset = m_horseCollider.runOffset,
            HorseAnimation = HorseAnimation,
            lastAniPosition = getAnimationPosition(),
        };
        m_run.record(memento);
        HorseMemento.Add(memento);
    }

    /// <summary>Back to where the replay begins. Nothing when nobody came near the goal.</summary>
    public void setHorseMementoPosition()
    {
        if (HorseMemento.Count == 0)
            return;

        HorseMemento memento = HorseMemento[0];
        position = memento.position;
        Transform.Rotation = memento.rotation;
        m_forward = Transform.Forward;
        appear();
        m_horseCollider.runOffset = memento.offset;
        m_run.SetMemento(memento);

        if (isMyHorse && trackPosition != eTrackPosition.Goal)
        {
            trackPosition = eTrackPosition.Goal;
            RaceHorseHelper.instance.calFinalRanking();
        }
    }

    /// <summary>So many metres further along the straight at once, without running them.</summary>
    public void moveOn(float metres)
    {
        position += m_forward * metres;
        appear();
    }

    /// <summary>The move that was recorded, from its moment on, at this speed.</summary>
    public void setHorseAnimationSpeed(float speed)
    {
        if (HorseMemento.Count > 0)
            setAnimationSpeedAndTime(findClipName(HorseMemento[0].HorseAnimation), speed, HorseMemento[0].lastAniPosition);
    }

    /// <summary>A tenth of a step; the first time over the line it is photographed.</summary>
    public void applyPredictedRunSlowMotion()
    {
        if (!m_isReplayGoalChecked && m_stadium.isGoal(getGoalDummyPosition(), eTrackSection.G1))
        {
            m_isReplayGoalChecked = true;
            takeGoalPhotoGenic();
        }

        position += m_horseCollider.runOffset * RaceHorseHelper.SlowMotion;
        endStep();
    }

    private static void turnOnFinishLights() => WorldScene.instance<RaceScene>()?.turnOnFinishLights();

    private void takeGoalPhotoGenic()
    {
        turnOnFinishLights();
        RaceSounds.play(eSfxId.Race_Shutter_01);
        StartRoutine(coTakeGoalPhotoGenic());
    }

    private static IEnumerator coTakeGoalPhotoGenic()
    {
        TimeHelper.pause();
        try
        {
            yield return Wait.RealSeconds(GameSettings.instance.race.photoGenicTime);
        }
        finally
        {
            // Also when the scene is left meanwhile: time must never stay frozen.
            TimeHelper.resume();
        }
    }
}
