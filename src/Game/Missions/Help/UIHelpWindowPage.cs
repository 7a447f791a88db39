/*
 * Shows or hides the picture of a topic and passes its texts to the window. The window calls
 * initialize first, then select and unselect as pages change; subclasses extend these to add
 * content of their own.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>The picture of one topic. The window has the title and the text.</summary>
public class UIHelpWindowPage : Component
{
    public string m_titleStringCode = "";
    public string m_descriptionStringCode = "";

    /// <summary>
    /// Null until initialize; before that, setTitle and setDescription do nothing.
    /// </summary>
    private UIHelpWindow? m_helpWindow;

    public virtual void initialize(UIHelpWindow helpWindow)
    {
        m_helpWindow = helpWindow;
        unselect();
    }

    public virtual void select()
    {
        Owner.SetActive(true);
        if (m_titleStringCode.Length > 0)
            setTitle(m_titleStringCode);
        // With an empty code the window keeps the text of the page before.
        if (m_descriptionStringCode.Length > 0)
            setDescription(m_descriptionStringCode);
    }

    public void unselect() => Owner.SetActive(false);

    public void setTitle(string stringCode) => m_helpWindow?.setTitle(stringCode);

    public void setDescription(string stringCode) => m_helpWindow?.setDescription(stringCode);
}

/// <summary>The grounds that races are run on.</summary>
public class UIHelpWindowTrack : UIHelpWindowPage;

/// <summary>What good horseshoes do.</summary>
public class UIHelpWindowHorseShoe : UIHelpWindowPage
{
    private const int Effect = 10;

    public Label m_stat = null!;

    public override void initialize(UIHelpWindow helpWindow)
    {
        base.initialize(helpWindow);
        // Written once per initialize, since the number is fixed and doesn't depend on the
        // selection.
        m_stat.Text = StringHelper.get("item_effect_speed", Effect);
    }
}
