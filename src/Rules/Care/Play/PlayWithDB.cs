/*
 * Saves the player's call counters and the state of each trick. Initialize must fill the trick
 * list before find can return an entry; the protocols for running and resetting a trick refuse
 * when it returns null.
 */
namespace Fernhoof.Care;

public class PlayWithDB : LocalDB
{
    [Serialized] private LocalPlayWiths m_playWiths = new();

    [Serialized] private int m_dailyCallCount;
    [Serialized] private int m_onceMoreAdCallCount;

    public LocalPlayWiths playWiths => m_playWiths;

    /// <summary>How often the horse was called today.</summary>
    public int dailyCallCount { get => m_dailyCallCount; set => m_dailyCallCount = value; }

    /// <summary>And how often after a break.</summary>
    public int onceMoreAdCallCount { get => m_onceMoreAdCallCount; set => m_onceMoreAdCallCount = value; }

    public override void initialize(string _name)
    {
        base.initialize(_name);
        m_playWiths.initialize();
    }

    public override void shiftTimes(TimeShift shift) => m_playWiths.shiftTimes(shift);

    public void checkLogin(bool isNextDayLogin)
    {
        if (!isNextDayLogin)
            return;

        // A new day clears the advert and call counters, but leaves running waits and refusals
        // alone.
        m_playWiths.resetShowAdCount();
        m_dailyCallCount = m_onceMoreAdCallCount = 0;
    }

    public LocalPlayWith? find(ePlayWithId id) => m_playWiths.find(id);
}
