/*
 * Writes the captions and notes from UIMsgBoxData onto the buttons and can switch OK off. The base
 * initialize runs first and sets type, title, body and callbacks; data of another type leaves the
 * labels as they were built.
 */
namespace Fernhoof.Widgets;

/// <summary>The game's usual box, with captions for its buttons.</summary>
public partial class UIGameMsgBox : UIMsgBox
{
    private Label? m_txtLeftBtn;
    private Label? m_txtCenterBtn;
    private Label? m_txtRightBtn;
    private Label? m_txtLeftBtnDown;
    private Label? m_txtCenterBtnDown;
    private Label? m_txtRightBtnDown;

    private UIInteractableButton? m_btnOk;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIMsgBoxData box)
            return;

        setLeftButton(box.left);
        setCenterButton(box.center);
        setRightButton(box.right);
        setLeftDownButton(box.leftDown);
        setCenterDownButton(box.centerDown);
        setRightDownButton(box.rightDown);
        // Only the right button is affected, because m_btnOk comes from m_ok; the single button in
        // the middle is not touched. A true value changes nothing, so this cannot switch the
        // button on again.
        if (!box.isOkEnabled)
            m_btnOk?.setInteractable(false);
    }

    // An empty caption leaves the usual one.
    public void setLeftButton(string caption) => setCaption(m_txtLeftBtn, caption);

    public void setCenterButton(string caption) => setCaption(m_txtCenterBtn, caption);

    public void setRightButton(string caption) => setCaption(m_txtRightBtn, caption);

    public void setLeftDownButton(string caption) => setCaption(m_txtLeftBtnDown, caption);

    public void setCenterDownButton(string caption) => setCaption(m_txtCenterBtnDown, caption);

    public void setRightDownButton(string caption) => setCaption(m_txtRightBtnDown, caption);

    /// <summary>
    /// Shared by all the setters. A label that was not built is skipped, and a text once set cannot
    /// be cleared with an empty string.
    /// </summary>
    private static void setCaption(Label? label, string caption)
    {
        if (label is not null && caption.Length > 0)
            label.Text = caption;
    }
}
