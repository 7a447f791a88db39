namespace Fernhoof.Unused;

/// <summary>A horse of a training stall, and how it is.</summary>
public class UITrainScrollItem : UIHealthScrollItem
{
    internal static SceneObject build() => build(new UITrainScrollItem());
}
