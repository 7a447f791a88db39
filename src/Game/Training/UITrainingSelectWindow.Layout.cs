/*
 * Builds the window: a tab for each ability above a scrolling list of horses, whose rows send
 * their horse to train.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

public partial class UITrainingSelectWindow
{
    [Template("UI/Prefab/UITrainingSelectWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        // train is static, so a row needs no window to call it; the row brings its own profile.
        var window = new UITrainingSelectWindow { m_scrollView = new UIHorseRoomScrollView { m_itemPrefabs = [static () => UIHorseRoomScrollItem.buildTrainingRow(train)] } };
        ScrollRect list = Ui.list("Horses", RectTransform.Fill(24f, 108f, 20f, 22f), 10f);
        list.Owner.Add(window.m_scrollView);
        // The stat's number serves as the tab's id; initialize picks the first tab with the same
        // cast.
        window.m_tab = Ui.tabs(new UITrainingTab(), "Tabs", RectTransform.TopBar(54f, 30f, 30f, 48f),
            [.. RaceHorseStat.Abilities.Select(stat => Ui.tabItem(new UITrainingTabItem(), (int)stat, StringHelper.get(stat), Ui.statLook(stat).icon, null))]);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UITrainingSelectWindow", 900f, 526f, StringHelper.get("training_one_point"), window.onClose, window.m_tab, list)));
    }
}
