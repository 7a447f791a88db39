/*
 * Builds the tree shared by the plain box and its variants. The caller passes its own instance,
 * whose methods become the button handlers and whose fields receive the widgets. All three buttons
 * are made here, and the middle one overlaps the pair, so setType has to show one kind and hide
 * the other.
 */
namespace Fernhoof.Widgets;

public partial class UIMsgBox
{
    /// <summary>The usual box: a title on a ribbon, a text, one button in the middle or two beside each other.</summary>
    protected static SceneObject build(UIMsgBox box, bool hasClose) => Ui.asWindow(box, Ui.window("UIMsgBox", 640f, 380f, "", hasClose ? box.onClose : null,
        Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
        box.m_body = Ui.paragraph("Body", RectTransform.Fill(48f, 60f, 48f, 120f), "", 26f, align: Anchor.Center),
        box.m_cancel = Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -142f, 32f, 250f, 72f), StringHelper.get("common_cancel"), box.onCancel, eButtonLook.Quiet),
        box.m_ok = Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 142f, 32f, 250f, 72f), StringHelper.get("common_ok"), box.onOk)),
        box.m_center = Ui.byEnter(Ui.button("Center", RectTransform.At(Anchor.Bottom, 0f, 32f, 260f, 72f), StringHelper.get("common_ok"), box.onCenter))));

    /// <summary>
    /// Variants declare their own template method like this one and pass their own type to the
    /// protected overload.
    /// </summary>
    [Template("UI/Prefab/UIMsgBox")]
    private static SceneObject build() => build(new UIMsgBox(), hasClose: false);
}
