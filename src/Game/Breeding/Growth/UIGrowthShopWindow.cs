/*
 * Shows one foal's odds for the chosen side of growth and the items that better them. Tab changes
 * and refreshes run through setTabEvent, which fills panels and list from m_horseUuid.
 * refreshGrowthPanel notes that an item took effect, and Dispose passes that on to whoever opened
 * the window.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>Betters what a foal may become: its odds above, and below them what helps.</summary>
public partial class UIGrowthShopWindow : UIGameWindow
{
    private readonly List<UIGrowthPanel> m_growthPanels = [];
    private UIGrowthShopScrollView m_scrollView = null!;
    private UITab m_tab = null!;
    private string m_horseUuid = "";
    private bool m_isUpgraded;
    private Action<bool>? m_upgradedCallback;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var shop = (UIGrowthShopWindowData)data;
        (m_horseUuid, m_upgradedCallback) = (shop.horseUuid, shop.upgradedCallback);
        // The uuid must be stored by now, as setTabEvent reads it.
        m_tab.initialize();
        m_tab.setTab((int)shop.growthType);
    }

    public override void refresh()
    {
        base.refresh();
        setTabEvent(m_tab.selectTabItemId);
    }

    public void setTabEvent(int growthType)
    {
        // Only the panel of the chosen kind gets the foal; the others get null.
        foreach (UIGrowthPanel panel in m_growthPanels)
            panel.initialize(panel.growthType == (eGrowth)growthType ? ItemHelper.instance.findSelectHorseByUuid(m_horseUuid) : null, runPoundingScaleEffect: false);
        m_scrollView.initialize(new UIGrowthShopScrollView.Data { horseUuid = m_horseUuid, growthType = (eGrowth)growthType });
    }

    /// <summary>An item took effect.</summary>
    public void refreshGrowthPanel(LocalGrowthProbabilityItem odds)
    {
        m_isUpgraded = true;
        m_growthPanels.Find(panel => panel.growthType == odds.growthType)?.setProbabilities(odds, isProbabilityEffect: true);
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        // The field is cleared before the call, so a second Dispose tells nothing more.
        Action<bool>? callback = m_upgradedCallback;
        m_upgradedCallback = null;
        callback?.Invoke(m_isUpgraded);
    }
}
