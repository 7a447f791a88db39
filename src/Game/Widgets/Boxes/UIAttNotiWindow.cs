/*
 * Offers the shared message box layout as a notice without a close button.
 */
namespace Fernhoof.Widgets;

/// <summary>A plain notice.</summary>
public class UIAttNotiWindow : UIMsgBox
{
    [Template("UI/Prefab/UIAttNotiWindow")]
    private static SceneObject build() => build(new UIAttNotiWindow(), hasClose: false);
}
