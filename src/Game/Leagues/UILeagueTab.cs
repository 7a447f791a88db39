using Fernhoof.Widgets;

namespace Fernhoof.Leagues;

/// <summary>The leagues, side by side; the id of a tab is its <see cref="eLeague"/>.</summary>
public class UILeagueTab : UITab
{
    /// <summary>Another league was chosen.</summary>
    public Action<int>? cbTab
    {
        get => m_setTabEvent;
        set => m_setTabEvent = value;
    }
}

public class UILeagueTabItem : UITabItem
{
    /// <summary>Its button was clicked.</summary>
    public void openItemTab() => onClick();
}
