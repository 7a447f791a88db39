using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The right side of the farm's screen: the ways to the player's horses, to other farms and to the shop.</summary>
public class UIFarmMainRight : Component
{
    public SceneObject? m_selectFarm;
    public SceneObject? m_selectHorse;
    public SceneObject? m_shop;
    public SceneObject? m_present;

    private readonly FarmMainFSM m_FarmMainRightFSM = new();

    /// <inheritdoc cref="UIFarmMainLeft.menus"/>
    public FarmMainFSM menus => m_FarmMainRightFSM;

    public void setStatusChange(eMainMenu menu) => m_FarmMainRightFSM.Advance(menu);

    public void onButtonSelect(int menu) => GameMsgHelper.post(new FarmMenuStatusChangeMsg((eMainMenu)menu));

    public void onSelectHorse() => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UISelectHorseWindowData
    {
        resourceId = eResource.UISelectHorseWindow,
        posLayer = eUIPos.MiddleTop,
    });

    /// <summary>A horse that is hurt comes first: what leads away from it is hidden meanwhile.</summary>
    public void setHorseInjuryOrDiseaseEventUI(bool isActive)
    {
        if (isActive)
            Owner.SetActive(true);
        foreach (SceneObject? way in (SceneObject?[])[m_selectFarm, m_shop, m_present])
            way?.SetActive(!isActive);
    }
}
