/*
 * Opens the help at a chosen page as soon as the step is put back.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>After this step the player reads a page of the help.</summary>
public class UIHelpWindowTutorial : UITutorial
{
    private UIHelpWindow.ePage m_helpWindowPage;

    public UIHelpWindow.ePage helpWindowPage
    {
        set => m_helpWindowPage = value;
    }

    public override void restoreTutorialStatus()
    {
        // Goes first, so that the lifted part is back in place before the help opens. The help
        // opens even if the base returns early.
        base.restoreTutorialStatus();
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHelpWindowData
        {
            resourceId = eResource.UIHelpWindow,
            isInactiveCurrent = false,
            page = m_helpWindowPage,
        });
    }
}
