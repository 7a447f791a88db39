using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The tabs of the farm's lower bar; their ids are menus. Each place of the farm has a scene of its own.</summary>
public class UIFarmMainTab : UITab
{
    private int m_wanted;

    public override void initialize()
    {
        base.initialize();
        setTab((int)eMainMenu.Farm);
    }

    /// <summary>The menu opens also when its tab was chosen before, or is yet to be found.</summary>
    public override void setTab(int tabItemId)
    {
        m_wanted = tabItemId;
        if (existTabItem(tabItemId))
            base.setTab(tabItemId);
        GameMsgHelper.post(new FarmMenuStatusChangeMsg((eMainMenu)tabItemId));
    }

    /// <summary>Some places are found later than others.</summary>
    public void refreshItems()
    {
        initItems();
        if (existTabItem(m_wanted))
            setActiveInfo(m_wanted);
        for (IEnumerator<KeyValuePair<int, UITabItem>> items = getItemEnumerator(); items.MoveNext();)
            items.Current.Value.setActiveInfo(items.Current.Key == selectTabItemId);
    }

    public void clickSceneTraining() => load(eScene.Training, eMainMenu.Training);

    public void clickSceneCostume() => load(eScene.CustomRoom, eMainMenu.Collect);

    public void clickSceneHorseHouse() => load(eScene.HorseHouse, eMainMenu.HorseHouse);

    public void clickSceneRacing() => load(eScene.BeforeRacing, eMainMenu.Race);

    /// <summary>Who is on the farm already is shown what it earns: the badge calls for that.</summary>
    public void clickSceneFarm()
    {
        if (UIHelper.instance.windowHelper.getCurrentWindow() is UIFarmMainMiddle farm)
            farm.clickIncomeButton();
        else
            GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
    }

    private static void load(eScene scene, eMainMenu menu) => GameMsgHelper.post(new LoadFarmSceneMsg(scene, menu));
}
