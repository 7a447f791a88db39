/*
 * Opens the help window without making the current one inactive, at whatever page m_page holds
 * when the press comes; unset, it is Track.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>Opens the help on a topic.</summary>
public class UIHelpButton : Component
{
    public UIHelpWindow.ePage m_page;

    public void onClick() => openHelpWindow();

    public void openHelpWindow() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHelpWindowData
    {
        resourceId = eResource.UIHelpWindow,
        isInactiveCurrent = false,
        page = m_page,
    });
}
