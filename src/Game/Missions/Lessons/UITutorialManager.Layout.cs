/*
 * Builds the overlay's tree of objects in code and hands the parts to the manager's fields; OnWake
 * already reads m_bg and m_hand, so they have to be set here. buildNpc makes the guide with her
 * bubble, text and hint. anchors makes points without size near the window's edges. Guide and skip
 * button get no position of their own here: place moves them onto one of these points for each
 * step.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

public partial class UITutorialManager
{
    // Over all windows, below the boxes that ask something.
    private const int Order = 15;

    [Template("UI/Prefab/UITutorialManager")]
    private static SceneObject build()
    {
        var manager = new UITutorialManager { m_contentBgMargin = new(56f, 40f) };
        manager.m_bg = new SceneObject("Veil", RectTransform.Fill()).Add(new Image { Color = Color.Black.WithAlpha(0.55f) });
        manager.m_contents = Ui.group("Contents", RectTransform.Fill(), buildNpc(manager));
        manager.m_next = Ui.byEnter(Ui.tapArea("NextStep", RectTransform.Fill(), manager.onNext));
        manager.m_hand = Ui.group("Hand", new RectTransform { SizeDelta = default });
        manager.m_skip.button = Ui.button("SkipLesson", new RectTransform { SizeDelta = new(220f, 60f) }, StringHelper.get("race_skip"), manager.onSkip, eButtonLook.Calm, "mark_skip");
        manager.m_block = Ui.block();
        // Later children lie over earlier ones: the tap area covers the step's contents, and the
        // skip button after it can still be hit.
        return new("UITutorialManager", new RectTransform())
        {
            Components = [new CanvasRoot { Order = Order }, manager],
            Children =
            [
                .. anchors(manager.m_npcAnchors, "GuideAt", 340f, 116f),
                .. anchors(manager.m_skipAnchors, "SkipAt", 136f, 56f),
                manager.m_bg, manager.m_contents, manager.m_next, manager.m_skip.button, manager.m_hand, manager.m_block,
            ],
        };
    }

    /// <summary>Somebody with a bubble beside her that is as large as what she says.</summary>
    private static SceneObject buildNpc(UITutorialManager manager)
    {
        // The text starts 28 to the right of the bubble's edge (204 - 176), half of the 56 that
        // m_contentBgMargin holds for the width.
        manager.m_npcTextBg = Ui.box("Bubble", RectTransform.At(Anchor.Left, 176f, 0f, 440f, 110f), Theme.Bubble);
        manager.m_npcText = Ui.paragraph("Text", RectTransform.At(Anchor.Left, 204f, 0f, 400f, 124f), "", 24f, align: Anchor.Left);
        manager.m_touchToNext = Ui.bold("TapToContinue", RectTransform.At(Anchor.BottomLeft, 204f, 0f, 400f, 30f), StringHelper.get("label_tap_to_continue"), 21f, align: Anchor.Left);
        manager.m_npc = Ui.group("Guide", new RectTransform { SizeDelta = new(640f, 190f) },
            Ui.icon("Person", RectTransform.At(Anchor.Left, 0f, 0f, 180f, 180f), "npc_mabel"), manager.m_npcTextBg, manager.m_npcText, manager.m_touchToNext);
        return manager.m_npc;
    }

    /// <summary>A place for each of <see cref="eAnchor"/>, so far from the edges.</summary>
    private static List<SceneObject> anchors(List<SceneObject> places, string name, float x, float y)
    {
        // The order is that of eAnchor, whose values serve as index. x and y count inwards from
        // the edge, hence the signs: the guide's RB point is at (-340, 116), its CT point at (0,
        // -162), from -116 - 46.
        places.AddRange(
        [
            new($"{name}LT", RectTransform.At(Anchor.TopLeft, x, -y, 0f, 0f)),
            new($"{name}LB", RectTransform.At(Anchor.BottomLeft, x, y, 0f, 0f)),
            new($"{name}RB", RectTransform.At(Anchor.BottomRight, -x, y, 0f, 0f)),
            // Below the currencies, which reach far to the middle of a narrow window.
            new($"{name}CT", RectTransform.At(Anchor.Top, 0f, -y - 46f, 0f, 0f)),
            new($"{name}RT", RectTransform.At(Anchor.TopRight, -x, -y, 0f, 0f)),
        ]);
        return places;
    }
}
