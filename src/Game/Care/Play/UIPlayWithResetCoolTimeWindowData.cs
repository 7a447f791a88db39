using Fernhoof.Widgets;

namespace Fernhoof.Care;

public class UIPlayWithResetCoolTimeWindowData : UIGameWindowData
{
    /// <summary>Breaks taken for it today.</summary>
    public int showAdCount;

    public ePlayWithId playWithId;

    /// <summary>Told how the trick stands afterwards.</summary>
    public Action<LocalPlayWith>? callback;
}
