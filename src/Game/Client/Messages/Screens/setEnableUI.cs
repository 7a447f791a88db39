/*
 * Switches the objects of the main and front canvas on or off together, and does nothing while
 * UIHelper has no instance.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Shows or hides everything but message boxes.</summary>
public class setEnableUI(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action()
    {
        if (UIHelper.isNullInstance())
            return;

        UIHelper.instance.mainCanvas?.Owner.SetActive(m_enable);
        UIHelper.instance.mainFront?.Owner.SetActive(m_enable);
    }
}
