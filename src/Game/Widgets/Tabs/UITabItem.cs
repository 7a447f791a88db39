/*
 * Joins one button to the page it opens, while the bar keeps track of which is chosen. A click
 * goes to the bar's setTab, which calls unselect on the old button and select on the new one; each
 * switches the page's object and repaints the button from the bar's two looks. initialize must
 * come first, since looks and clicks go through the bar stored there.
 */
namespace Fernhoof.Widgets;

/// <summary>One button of a <see cref="UITab"/>, and the page that it shows.</summary>
public class UITabItem : Component
{
    /// <summary>No other button of the bar has it.</summary>
    public int m_id;

    public Image? m_bg;
    public Image? m_item;
    public Label? m_text;
    public UITabContent? m_content;
    public UIInteractableButton? m_button;

    private UITab? m_tab;

    public int id => m_id;
    public UITab? tab => m_tab;
    public UITabContent? content => m_content;

    public string text
    {
        get => m_text?.Text ?? "";
        set
        {
            if (m_text is not null)
                m_text.Text = value;
        }
    }

    public Color textColor
    {
        set
        {
            if (m_text is not null)
                m_text.Color = value;
        }
    }

    public virtual void initialize(UITab tab)
    {
        m_tab = tab;
        m_content?.initialize();
    }

    /// <summary>
    /// Before the first choice the bar calls this on all its buttons, so pages that began visible
    /// are hidden too.
    /// </summary>
    public virtual void unselect()
    {
        setActiveContent(false);
        setActiveInfo(false);
    }

    public virtual void select()
    {
        setActiveContent(true);
        setActiveInfo(true);
        // Last, so that the page's object is already switched on when its own code runs.
        m_content?.select();
    }

    /// <param name="info">The look of one state.</param>
    /// <param name="toggle">It is that of the chosen button.</param>
    public virtual void setInfo(UITab.ItemInfo info, bool toggle)
    {
        if (m_bg is not null)
        {
            // A look without a sprite leaves the previous state's sprite in place; only the colour
            // changes.
            if (info.bg is not null)
                m_bg.Sprite = info.bg;
            m_bg.Color = info.bgColor;
        }

        if (m_item is not null)
            m_item.Color = info.itemColor;
        textColor = info.textColor;
    }

    public void setActiveInfo(bool isActive)
    {
        if (m_tab is not null)
            setInfo(isActive ? m_tab.selectInfo : m_tab.unselectInfo, isActive);
    }

    public void setActiveContent(bool isActive) => m_content?.Owner.SetActive(isActive);

    /// <summary>The button was clicked.</summary>
    public virtual void onClick()
    {
        if (Logx.isActive)
            Logx.assert(m_tab is not null, "m_tab is null");
        // For the tab already chosen, setTab returns early, so its page is not selected again.
        m_tab?.setTab(m_id);
    }

    public void setInteractable(bool isInteractable) => m_button?.setInteractable(isInteractable);

    public virtual void resume(int selectTabItemId) => m_content?.resume(selectTabItemId);
}
