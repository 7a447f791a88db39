/*
 * Builds the race's loading screen: a cup on a green sky and, after it, a sheet with the wish for
 * luck.
 */
namespace Fernhoof;

public partial class UIRaceSceneLoader
{
    [Template("UI/Prefab/UIRaceSceneLoader")]
    private static SceneObject build()
    {
        var screen = new UIRaceSceneLoader();
        // The sheet fills the whole screen, so it hides the cup whenever m_paper is active. Only
        // its reference is kept, for switching it on and off.
        return LoadingLook.build(screen, Theme.Sky with { Top = Color.Hex(0x2F9E6B), Bottom = Color.Hex(0xB9EE9A) },
            Ui.icon("Cup", new RectTransform { SizeDelta = new(200f), AnchoredPosition = new(0f, 80f) }, "cup"),
            screen.m_paper = Ui.box("Paper", RectTransform.Fill(), Theme.Sky with { Top = Color.Hex(0xFFC65C), Bottom = Color.Hex(0xFF8A2E), Rays = 0.12f },
                Ui.icon("Ribbon", new RectTransform { SizeDelta = new(220f), AnchoredPosition = new(0f, 90f) }, "ribbon"),
                Ui.bold("Luck", new RectTransform { SizeDelta = new(1000f, 110f), AnchoredPosition = new(0f, -100f) }, StringHelper.get("race_good_luck"), 76f, Color.Hex(0x9C4A10))));
    }
}
