using Fernhoof.Widgets;

namespace Fernhoof.Care;

public class UIPlayWithResetCoolTimeWindowData : UIGameWindowData
{
    /// <summary>Breaks taken for it today.</summary>
    public int showAdCount;

    /// <summary>When the rest is over, in ticks.</summary>
    public long coolTime;

    public ePlayWithId playWithId;

    /// <summary>Told how the trick stands afterwards.</summary>
    public Action<LocalPlayWith>? callback;
}
