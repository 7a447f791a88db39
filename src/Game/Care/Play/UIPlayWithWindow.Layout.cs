/*
 * Builds the bar at the bottom of the screen with one button for each trick and a cross to close
 * it. The menu holds the buttons in the order of their ids and later hands them their state, while
 * each button handles its own press.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

public partial class UIPlayWithWindow
{
    private const float Wide = 164f;

    // Low enough to leave the horse its hooves.
    private const float High = 78f;

    // The last trick ends where the cross begins.
    private const float CloseWide = 48f;

    /// <summary>
    /// Indexed by id minus one, so id 1 takes the first icon. Another trick needs an entry here, or
    /// buildButton runs past the end.
    /// </summary>
    private static readonly string[] s_icons = ["race_gallop", "mark_up", "mark_back", "mark_star", "mark_refresh", "icon_event_heart"];

    [Template("UI/Prefab/UIPlayWithWindow")]
    private static SceneObject build()
    {
        var window = new UIPlayWithWindow { m_menu = new UIPlayWithMenu(), m_block = Ui.block() };
        for (var id = ePlayWithId.Acceleration; id <= ePlayWithId.Pose2; id++)
            window.m_menu.m_playWithButtons.Add(buildButton(id));
        SceneObject row = Ui.row("Tricks", RectTransform.Fill(12f, 8f, CloseWide, 8f), 8f, Anchor.Center, window.m_menu.m_playWithButtons.Select(static button => (SceneObject)button));
        row.Add(window.m_menu);
        // The width is 6 × 164 + 52 + 48 = 1084, where 52 is the left inset of 12 plus five gaps
        // of 8. The height adds 8 above and 8 below the buttons.
        SceneObject tree = Ui.group("UIPlayWithWindow", RectTransform.Fill(),
            Ui.box("Panel", RectTransform.At(Anchor.Bottom, 0f, 6f, (6f * Wide) + 52f + CloseWide, High + 16f), Theme.Toast, row,
                Ui.closeButton(window.onClose)),
            window.m_block);
        tree.Add(window);
        return tree;
    }

    private static UIPlayWithButton buildButton(ePlayWithId id)
    {
        var trick = new UIPlayWithButton { m_playWithId = id };
        Image icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -4f, 38f, 38f), s_icons[(int)id - 1]);
        // Only the icons named as marks are tinted, except that of Pose1; the others keep their
        // own colours.
        if (icon.SpriteName!.StartsWith("mark_", StringComparison.Ordinal) && id != ePlayWithId.Pose1)
            icon.Color = Theme.Calm;
        trick.m_playWithName = Ui.label("Name", RectTransform.BottomBar(28f, 8f, 8f, 8f), "", 20f, weight: FontWeight.Black);
        Label time = Ui.bold("Text", RectTransform.Fill(8f, 0f, 8f, 2f), "", 21f);
        Box rest = Ui.box("Rest", RectTransform.At(Anchor.Top, 0f, -7f, 100f, 32f), Theme.Toast, time);
        // The rest box lies over the button, and a press must still reach onRun, which offers the
        // reset while the horse rests.
        rest.IsTarget = false;
        trick.m_coolTimeText = rest.Owner.Add(new UICoolTime { m_coolTimeText = time });
        Box face = Ui.box(id.ToString(), new RectTransform { SizeDelta = new(Wide, High) }, Theme.button(eButtonLook.Quiet), icon, trick.m_playWithName, rest);
        trick.m_runButton = Ui.interactable(Ui.pressable(face, trick.onRun));
        return face.Owner.Add(trick);
    }
}
