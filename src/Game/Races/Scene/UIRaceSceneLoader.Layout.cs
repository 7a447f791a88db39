/*
 * Builds the loading screen as one tree: a cup on a green backdrop, then a paper sheet that holds
 * the rays, the ribbon, the cloth and the wish for luck. On the way build() fills m_paper, m_cloth
 * and m_horseNumberText, which the other half of the class needs to show the sheet and to write
 * the number. Nothing is animated here.
 */
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceSceneLoader
{
    [Template("UI/Prefab/UIRaceSceneLoader")]
    private static SceneObject build()
    {
        var screen = new UIRaceSceneLoader
        {
            // Covers the ribbon when the player has a horse in the race.
            m_cloth = Ui.card("Cloth", new RectTransform { SizeDelta = new(300f, 226f), AnchoredPosition = new(0f, 90f) },
                Ui.label("Caption", RectTransform.TopBar(46f, 16f, 16f, 14f), StringHelper.get("race_your_number"), 27f, Theme.InkSoft),
                Ui.label("Number", RectTransform.Fill(16f, 50f, 16f, 12f), "", 132f, Theme.Ink, Anchor.Center, FontWeight.Black)),
        };
        // Found by its name, so the label in the card above must stay "Number".
        screen.m_horseNumberText = screen.m_cloth.Find("Number")!.GetComponent<Label>()!;
        // Hidden until initialize() writes a number; a player without a horse sees the ribbon
        // instead.
        screen.m_cloth.SetActive(false);
        return LoadingLook.build(screen, Theme.Sky with { Top = Color.Hex(0x2F9E6B), Bottom = Color.Hex(0xB9EE9A) },
            Ui.icon("Cup", new RectTransform { SizeDelta = new(200f), AnchoredPosition = new(0f, 80f) }, "cup"),
            screen.m_paper = Ui.box("Paper", RectTransform.Fill(), Theme.Sky with { Top = Color.Hex(0xFFC65C), Bottom = Color.Hex(0xFF8A2E) },
                new SceneObject("Rays", new RectTransform { SizeDelta = new(2400f), AnchoredPosition = new(0f, 90f) }).Add(new LightRays { IsTarget = false, Color = Color.White.WithAlpha(0.35f) }),
                Ui.icon("Ribbon", new RectTransform { SizeDelta = new(220f), AnchoredPosition = new(0f, 90f) }, "ribbon"),
                screen.m_cloth,
                Ui.bold("Luck", new RectTransform { SizeDelta = new(1000f, 110f), AnchoredPosition = new(0f, -100f) }, StringHelper.get("race_good_luck"), 76f, Color.Hex(0x9C4A10))));
    }
}
