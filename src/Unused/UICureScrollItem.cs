namespace Fernhoof.Unused;

/// <summary>A horse under treatment.</summary>
public class UICureScrollItem : UIHealthScrollItem
{
    internal static SceneObject build() => build(new UICureScrollItem());
}
