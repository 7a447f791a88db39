/*
 * Builds the window that asks before a horse is sold, and hands its parts to the box's fields
 * while the tree is put together. Texts start empty, because initialize fills them later for the
 * horse in question.
 */
namespace Fernhoof;

public partial class UIGameMsgBoxSellHorse
{
    [Template("UI/Prefab/UIGameMsgBoxSellHorse")]
    private static SceneObject build()
    {
        var box = new UIGameMsgBoxSellHorse();
        // The box must exist before this call, since its fields are assigned inside the arguments
        // and the buttons take its onCancel and onOk. The buttons are 250 wide and sit at -142 and
        // 142, which leaves 34 between them.
        return Ui.asWindow(box, Ui.window("UIGameMsgBoxSellHorse", 640f, 440f, "", null,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
            Ui.slot("Portrait", RectTransform.At(Anchor.TopLeft, 44f, -64f, 150f, 150f), null, Theme.Warm, out box.m_portrait),
            box.m_name = Ui.label("Name", RectTransform.TopBar(42f, 216f, 124f, 68f), "", 32f, Theme.Ink, Anchor.Left, FontWeight.Black),
            box.m_horseQuality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -40f, -58f, 68f, 68f)),
            box.m_horseGrade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 216f, -120f, 220f, 32f)),
            Ui.icon("Heart", RectTransform.At(Anchor.TopLeft, 216f, -166f, 38f, 38f), "icon_event_heart"),
            box.m_mateChance = Ui.label("MateChance", RectTransform.At(Anchor.TopLeft, 262f, -166f, 120f, 38f), "", 26f, Theme.Ink, Anchor.Left),
            box.m_body = Ui.paragraph("Body", RectTransform.BottomBar(88f, 44f, 44f, 118f), "", 22f, Theme.Bad, Anchor.Center),
            box.m_cancel = Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -142f, 32f, 250f, 72f), StringHelper.get("common_cancel"), box.onCancel, eButtonLook.Quiet),
            box.m_ok = Ui.button("Ok", RectTransform.At(Anchor.Bottom, 142f, 32f, 250f, 72f), StringHelper.get("common_ok"), box.onOk, eButtonLook.Bad)));
    }
}
