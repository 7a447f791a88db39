/*
 * Stores the play-with entries as serialized data and looks them up by id.
 */
namespace Fernhoof;

public class PlayWithDB : LocalDB
{
    [Serialized] private LocalPlayWiths m_playWiths = new();

    public LocalPlayWiths playWiths => m_playWiths;

    public override void initialize(string _name)
    {
        base.initialize(_name);
        m_playWiths.initialize();
    }

    /// <summary>
    /// Ad counts are reset only on a next-day login; other logins keep them.
    /// </summary>
    public void checkLogin(bool isNextDayLogin)
    {
        if (isNextDayLogin)
            m_playWiths.resetShowAdCount();
    }

    public LocalPlayWith? find(ePlayWithId id) => m_playWiths.find(id);
}
