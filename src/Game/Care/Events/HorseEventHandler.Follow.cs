/*
 * Runs the event in which the horse follows a treat over the pasture. checkFollowEvent compares
 * the server's count for today with the daily limit and has a place searched; startFollowEvent
 * then reports the start, pauses other events and spawns the treat there. endFollowEvent lifts the
 * pause and, through endEvent, begins the wait for the next event.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

// The horse follows the player's finger over the pasture, a few times a day.
public partial class HorseEventHandler
{
    private HorseFollowEventTarget? m_treat;

    public void checkFollowEvent()
    {
        // The request stands last so that the server is asked only when the local checks have
        // passed.
        if (!m_activeKinds.Contains(eItemEvent.Follow) || m_horseEvent != eItemEvent.None || FarmHorseController.isNullInstance()
            || TimeHelper.isCoolTime(m_nextEventCoolTime)
            || GameServer.getInstance().request<S2C_GetHorseFollowEventRunCount>(new C2S_GetHorseFollowEventRunCount()) is not { isSuccess: true } today)
        {
            return;
        }

        if (tables.getRow<HorseFollowEventRow>(eTable.HorseFollowEvent, 1) is { } row && today.count < row.dailyTimes)
            HorseFollowEventTarget.findPlace(startFollowEvent);
    }

    public void createFollowEventTarget(Vector3 position)
    {
        if (GameResourceHelper.spawn<HorseFollowEventTarget>(eResource.HorseFollowEventTarget) is not { } target)
        {
            // The event has already begun here; without this, isPause would stay set and hold up
            // coRun.
            endFollowEvent();
            return;
        }

        m_treat = target;
        target.Transform.Position = position;
        target.start();
    }

    public void endFollowEvent()
    {
        isPause = false;
        endEvent();
        GameMsgHelper.post(new SetHorseFollowEventMsg(false));
    }

    private void startFollowEvent(bool isFound, Vector3 position)
    {
        if (!isFound || GameServer.getInstance().request<S2C_StartHorseFollowEvent>(new C2S_StartHorseFollowEvent()) is not { isSuccess: true })
            return;

        // With isEndEvent false no respond time is set, so isUserLate stays false and goOn does
        // not end the event.
        startEvent(eItemEvent.Follow, isEndEvent: false);
        isPause = true;
        GameMsgHelper.post(new SetHorseFollowEventMsg(true));
        createFollowEventTarget(position);
    }
}
