namespace Fernhoof.Services;

/// <summary>The same for a game window that is higher than wide.</summary>
public class UIPortraitController : UILandScapeController
{
    [Template("UI/Prefab/UICrossAppPortraitWindow")]
    private static SceneObject build() => build(new UIPortraitController(), "UICrossAppPortraitWindow", 1100f);
}
