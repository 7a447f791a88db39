/*
 * Builds the widget tree of the call window: a bottom panel with icon, hint, stroke gauge and
 * close button, and a block beside it in the root group.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Care;

public partial class UICallWindow
{
    [Template("UI/Prefab/UICallWindow")]
    private static SceneObject build()
    {
        // The component is made before the tree because the tree takes its gauge and block from it
        // and the close button calls its onClose.
        var window = new UICallWindow
        {
            m_strokeGauge = Ui.valueGauge("Gauge", RectTransform.BottomBar(34f, 84f, 24f, 18f), Theme.Bad, UIGauge.eValueDisplay.Percentage),
            m_block = Ui.block(),
        };
        window.m_strokeGauge.m_animationSpeed = 1f;
        SceneObject tree = Ui.group("UICallWindow", RectTransform.Fill(),
            Ui.box("Panel", RectTransform.At(Anchor.Bottom, 0f, 24f, 560f, 108f), Theme.Toast,
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 14f, 0f, 62f, 62f), "icon_event_heart"),
                Ui.bold("Hint", RectTransform.TopBar(38f, 84f, 24f, 10f), StringHelper.get("call_stroke"), 23f, align: Anchor.Left),
                window.m_strokeGauge, Ui.closeButton(window.onClose)),
            window.m_block);
        tree.Add(window);
        return tree;
    }
}
