/*
 * Builds the object tree of the chest window and fills the fields that the other half of the class
 * works with. The window object comes first, since the result panel's button needs its onClose.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

public partial class UIOpenChestWindow
{
    [Template("UI/Prefab/UIOpenChestWindow")]
    private static SceneObject build()
    {
        var window = new UIOpenChestWindow { m_cardBundle = UIOpenChestWindowCardBundle.build() };
        window.m_result = UIOpenChestWindowResult.build(window.onClose);
        SceneObject chest = new("Chest", new RectTransform { SizeDelta = new(620f, 620f) }) { Components = [new RawImage { IsTarget = false, Enabled = false }] };
        window.m_chest = chest.Add(new UIChestPicture());
        window.m_rays = new("Rays", new RectTransform { SizeDelta = new(1300f, 1300f) });
        window.m_rays.Add(new LightRays { IsTarget = false, Color = Theme.Star.WithAlpha(0.28f) });
        // It fills the window and stays off until coSplash turns it on. As the last child of the
        // tree it comes after the panel that it has to cover.
        window.m_splash = Ui.box("Splash", RectTransform.Fill(), new BoxStyle { Radius = 0f });
        window.m_splash.Owner.SetActive(false);
        SceneObject tree = Ui.group("UIOpenChestWindow", RectTransform.Fill(),
            Ui.box("Veil", RectTransform.Fill(), Theme.Stage),
            Ui.group("Panel", RectTransform.Fill(), window.m_rays, chest, window.m_cardBundle, window.m_result),
            window.m_splash);
        return Ui.asWindow(window, tree);
    }
}
