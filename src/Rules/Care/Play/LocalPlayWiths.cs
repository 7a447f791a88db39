/*
 * Holds one saved entry for each ePlayWithId and applies changes of time, day or wait to all of
 * them. PlayWithDB owns it and passes its calls on.
 */
namespace Fernhoof.Care;

public class LocalPlayWiths
{
    [Serialized] private List<LocalPlayWith> m_playWithes = [];

    /// <summary>
    /// Meant for an empty list: a second call would add every id again, and find would see only the
    /// first of each.
    /// </summary>
    public void initialize()
    {
        foreach (ePlayWithId id in Enum.GetValues<ePlayWithId>())
            m_playWithes.Add(new LocalPlayWith(id));
    }

    public LocalPlayWith? find(ePlayWithId id) => m_playWithes.Find(playWith => playWith.id == id);

    public void shiftTimes(TimeShift shift) => m_playWithes.ForEach(playWith => playWith.coolTime = shift.moveTimer(playWith.coolTime));

    public void resetShowAdCount()
    {
        foreach (LocalPlayWith playWith in m_playWithes)
            playWith.resetShowAdCount();
    }

    /// <summary>Forgets the refusals of every trick that may be asked for again.</summary>
    public void checkCoolTime()
    {
        foreach (LocalPlayWith playWith in m_playWithes)
        {
            // A trick that is still waiting keeps its end time and its refusals.
            if (TimeHelper.isCoolTime(playWith.coolTime))
                continue;
            playWith.coolTime = 0;
            playWith.refuseCount = 0;
        }
    }
}
