/*
 * Folds the farm's item menu in and out, and clears the bottom and right menus away while the
 * tournament window is up. initialize starts it folded, and unfolding asks the server for the
 * current horse to set the mating button. onRace begins a farm pause that resume has to end,
 * either through the window's destroyCallback or by a direct call.
 */
namespace Fernhoof;

/// <summary>A menu that folds out over the farm.</summary>
public class UIFarmMainMenu : Component
{
    public SceneObject m_items = null!;
    public SceneObject m_bottomMenu = null!;
    public SceneObject m_rightMenu = null!;

    /// <summary>A mare with a foal can't be mated.</summary>
    public UIInteractableButton m_matingButton = null!;

    public void initialize() => setActiveItems(false);

    public void onMenu() => toggleItems();

    public void toggleItems() => setActiveItems(!m_items.ActiveSelf);

    public void setActiveItems(bool isActive)
    {
        m_items.SetActive(isActive);
        // Asked only on unfolding; when the request fails the button keeps the state it had.
        if (isActive && GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true } answer)
            m_matingButton.setInteractable(!answer.horse.haveFoal);
    }

    /// <summary>The tournaments. The menus come back when their window is closed.</summary>
    public void onRace()
    {
        setActiveItems(false);
        setActiveMenu(false);
        FarmPause.begin();
        UIWindow? window = GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIGameWindowData
        {
            resourceId = eResource.UIRaceTournamentWindow,
            destroyCallback = resume,
        });
        // Without a window no destroyCallback comes, and the pause would never end.
        if (window is null)
            resume();

        void resume()
        {
            // The pause ends even when this menu is gone by then; only the menus need it alive.
            FarmPause.end();
            if (this.IsAlive())
                setActiveMenu(true);
        }
    }

    private void setActiveMenu(bool isActive)
    {
        m_bottomMenu.SetActive(isActive);
        m_rightMenu.SetActive(isActive);
    }
}
