namespace Fernhoof.Widgets;

public partial class UIGameMsgBox
{
    [Template("UI/Prefab/UIMsgBoxCommon")]
    private static SceneObject build() => build(hasClose: false);

    [Template("UI/Prefab/UIMsgBoxCommonWithClose")]
    private static SceneObject buildWithClose() => build(hasClose: true);

    private static SceneObject build(bool hasClose)
    {
        var box = new UIGameMsgBox();
        SceneObject tree = build(box, hasClose);
        box.m_btnOk = Ui.interactable(box.m_ok!.GetComponent<Button>()!);
        (box.m_txtLeftBtn, box.m_txtLeftBtnDown) = captions(box.m_cancel!);
        (box.m_txtCenterBtn, box.m_txtCenterBtnDown) = captions(box.m_center!);
        (box.m_txtRightBtn, box.m_txtRightBtnDown) = captions(box.m_ok);
        return tree;
    }

    /// <summary>A button's own caption, and the place for a note below the button.</summary>
    private static (Label caption, Label note) captions(SceneObject button)
    {
        Label note = Ui.label("Note", RectTransform.BottomBar(24f, bottom: -25f), "", 17f, Theme.InkSoft);
        note.Owner.SetParent(button, keepWorld: false);
        return (button.Find("Text")!.GetComponent<Label>()!, note);
    }

    [Template("UI/Prefab/UIMsgBoxGet")]
    private static SceneObject buildPresent()
    {
        var box = new UIGameMsgBox();
        return Ui.asWindow(box, Ui.window("UIMsgBoxGet", 520f, 410f, "", box.putOff,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 380f, 70f), "", out box.m_title),
            Ui.box("Well", RectTransform.Fill(40f, 56f, 40f, 120f), Theme.well(Theme.Magic)),
            box.m_imgIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -64f, 150f, 150f), "Cash"),
            box.m_body = Ui.bold("Body", RectTransform.TopBar(56f, 80f, 80f, 216f), "", 46f),
            box.m_center = Ui.byEnter(Ui.button("Center", RectTransform.At(Anchor.Bottom, 0f, 28f, 260f, 72f), StringHelper.get("common_get_reward"), box.onCoustomOk))));
    }

    /// <summary>The present stays for another time.</summary>
    private void putOff() => startClose();
}
