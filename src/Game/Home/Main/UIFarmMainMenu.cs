using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>What is not needed every day, in a list that folds out over the farm.</summary>
public partial class UIFarmMainMenu : Component
{
    public SceneObject m_items = null!;

    public UIInteractableButton m_playButton = null!;

    /// <summary>A mare with a foal can't be mated.</summary>
    public UIInteractableButton m_matingButton = null!;

    public void initialize() => setActiveItems(false);

    public void onMenu() => toggleItems();

    public void toggleItems() => setActiveItems(!m_items.ActiveSelf);

    public void setActiveItems(bool isActive)
    {
        m_items.SetActive(isActive);
        m_playButton.setInteractable(FarmEntityHelper.isAnyHome);
        if (isActive && GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true } answer)
            m_matingButton.setInteractable(!answer.horse.haveFoal);
    }

    /// <summary>False when it was closed already.</summary>
    public bool close()
    {
        if (!m_items.ActiveInHierarchy)
            return false;

        setActiveItems(false);
        return true;
    }

    /// <summary>Whatever was chosen, the list has done its work.</summary>
    private void choose(Action chosen)
    {
        setActiveItems(false);
        // A horse may be on its way to be photographed, and the camera with it. What is chosen here may need both.
        GameMsgHelper.post(new setEnableHorsePhoto(false));
        chosen();
    }

    protected override void OnStart() => initialize();
}
