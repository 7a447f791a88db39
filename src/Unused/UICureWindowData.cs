using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UICureWindowData : UIGameWindowData
{
    /// <summary>The injury or illness.</summary>
    public eItemEvent horseEvent;

    /// <summary>A treatment can be begun; it takes its time.</summary>
    public bool isEnableShowAd;

    /// <summary>Over it the treatment is counted down.</summary>
    public SceneObject? hudPositionDummy;
}
