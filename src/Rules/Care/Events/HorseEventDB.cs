/*
 * Keeps one saved counter, raised by ProtocolStartHorseFollowEvent and cleared when checkLogin is
 * told that a new day has begun.
 */
namespace Fernhoof.Care;

/// <summary>How often horses followed the player today.</summary>
public class HorseEventDB : LocalDB
{
    [Serialized] private int m_followEventRunCount;

    public int followEventRunCount { get => m_followEventRunCount; set => m_followEventRunCount = value; }

    public void checkLogin(bool isNextDayLogin)
    {
        if (isNextDayLogin)
            resetFollowEvent();
    }

    public void resetFollowEvent() => m_followEventRunCount = 0;
}
