/*
 * Builds the clear, screen-filling image that gives UIRaceTab an area to be tapped.
 */
namespace Fernhoof.Races;

public partial class UIRaceTab
{
    [Template("UI/Prefab/UIRaceTab")]
    private static SceneObject build() => new("UIRaceTab", RectTransform.Fill()) { Components = [new Image { Color = Color.Clear }, new UIRaceTab()] };
}
