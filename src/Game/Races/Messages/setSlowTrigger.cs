/*
 * Turns the crossed line into its effect on the race: slow motion at the start, the goal camera in
 * the middle, recording and the end check at the end.
 */
using Fernhoof.Client;

namespace Fernhoof.Races;

/// <summary>The first runner crossed a line that watches the race.</summary>
public class setSlowTrigger(eSlowPosition slowPosition, float delay) : Msg
{
    public eSlowPosition m_SlowPosition = slowPosition;
    public float m_delay = delay;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not { } race)
            return;

        switch (m_SlowPosition)
        {
            case eSlowPosition.End:
                // Takes effect only if the race is still in Run when handled; it also sets the
                // camera back to FollowHorse.
                GameMsgHelper.post(new setRaceCameraUIEnable(false));
                race.startSlowMotionRecording(m_delay);
                race.startEndCheck();
                break;
            // In another control mode no case matches, and the line does nothing.
            case eSlowPosition.Middle when RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual:
                GameMsgHelper.post(new SetGoalCameraEnable(true));
                break;
            case eSlowPosition.Start:
                race.startSlowMotionAtStart(m_delay);
                break;
        }
    }
}
