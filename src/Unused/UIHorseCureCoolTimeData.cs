using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIHorseCureCoolTimeData : UIHudData
{
    /// <summary>What the horse is treated for.</summary>
    public eItemEvent horseEvent;

    /// <summary>The end, in ticks.</summary>
    public long coolTime;
}
