using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>
/// The gear of the player's horses, place by place, on a horse that tries it on. The tack room shows all there is, a race
/// only what the player owns.
/// </summary>
public partial class UICollectionEquip : Component
{
    public UIEquipTab m_tab = null!;

    /// <summary>One list for each tab, in their order.</summary>
    public UIEquipItemScrollView[] m_ScrollView = [];

    public UIItemInfo? m_itemInfo;
    public eProfileMode m_profileMode = eProfileMode.Box;
    public UIHorseProfile? horseProfile;

    private int m_raceId;
    private MinMax<eHorseGrade>? m_grades;
    private Action<string>? m_horseChanged;

    private UIEquipItemScrollView? m_curList => m_ScrollView.ElementAtOrDefault(m_tab.selectTabItemId - 1);

    public void initializeCostume()
    {
        initializeLists();
        if (horseProfile is not null)
        {
            horseProfile.initializeAll(eStatViewType.CurItem, null, null);
            horseProfile.cbReturnHorseEvent = changeHorse;
        }

        begin();
    }

    /// <summary>The callback is told each horse that the player turns to.</summary>
    public void initializeRaceEnter(string currentHorseUuid, MinMax<eHorseGrade>? grades, int raceId, Action<string> horseChanged)
    {
        (m_raceId, m_grades) = (raceId, grades);
        m_horseChanged = horseChanged;
        initializeLists();
        if (horseProfile is not null)
        {
            horseProfile.cbReturnHorseEvent = changeHorse;
            horseProfile.initializeAll(eStatViewType.Separate, currentHorseUuid, grades);
        }

        begin();
    }

    /// <summary>Turns to an item of the present tab; 0: to what is worn.</summary>
    public void select(int rowId)
    {
        if (m_curList is not { } list)
            return;

        if (rowId == 0)
        {
            horseProfile?.setItemEquip();
            rowId = list.getCurItemId();
        }

        list.select(rowId);
        m_itemInfo?.setSelect(rowId);
        if (rowId == 0 || horseProfile is null || GameTableHelper.instance.getRow<ItemEquipRow>(eTable.ItemEquip, rowId) is null)
            return;

        horseProfile.setItemEquipByItemId(rowId);
        showAbility(rowId);
    }

    /// <summary>An item has changed; 0: all may have.</summary>
    public void refresh(int rowId)
    {
        m_curList?.refresh(rowId);
        select(rowId);
    }

    /// <summary>Items have arrived.</summary>
    public void refresh(IReadOnlyCollection<int> rowIds)
    {
        refreshLists();
        if (m_itemInfo is not null && rowIds.Contains(m_itemInfo.curId))
            m_itemInfo.setSelect(m_itemInfo.curId);
    }

    /// <summary>Gear and horses may have come or gone. What is looked at stays.</summary>
    public void refresh()
    {
        int chosen = m_itemInfo?.curId ?? 0;
        m_itemInfo?.setEquipItemId();
        refreshLists();
        if (horseProfile is { itemUuid.Length: > 0 } profile)
            profile.getHorseList(eGender.Both, m_grades);
        select(chosen);
    }

    /// <summary>The collection gives a higher bonus than before.</summary>
    public void refreshAbilityAndItemInfo()
    {
        if (m_itemInfo is null)
            return;

        showAbility(m_itemInfo.curId);
        m_itemInfo.setSelect(m_itemInfo.curId);
    }

    public void selectTab(UIEquipTab.eTabId tab, int rowId)
    {
        if (m_tab.selectTabItemId != (int)tab)
            m_tab.setTab((int)tab);
        select(rowId);
    }

    public void setBarAbility(string horseUuid) =>
        horseProfile?.setBarAbillity(horseUuid, m_raceId, 0, m_itemInfo?.curItemList);

    /// <summary>Leads to what ends the horse's present occupation.</summary>
    public void sendHorseSkipEvent() => horseProfile?.OnClickSkip();

    public void setSkipEvent(string uuid)
    {
        if (horseProfile is { } profile)
            GameUIHelper.getInstance().openTimeReduceStartFromOtherPosition(uuid, profile);
    }

    public void setItemEvent(eItemEvent itemEvent, object? horseUuid)
    {
        horseProfile?.setItemEvent(itemEvent, horseUuid);
        // The card may have shown the horse anew, as it is on the farm.
        showAbility(m_itemInfo?.curId ?? 0);
    }

    public void compareTrackType(ePreferenceTrack track) => horseProfile?.compareTrackType(track);

    private void initializeLists()
    {
        m_tab.initialize();
        foreach (UIEquipItemScrollView list in m_ScrollView)
            list.initialize(new UIEquipItemScrollView.Data { profileMode = m_profileMode });
    }

    private void refreshLists()
    {
        foreach (UIEquipItemScrollView list in m_ScrollView)
            list.refresh();
    }

    private void begin()
    {
        m_itemInfo?.setEquipItemId();
        m_tab.setTab((int)UIEquipTab.eTabId.Head);
        select(0);
    }

    private void changeHorse(eItemEvent itemEvent, object? horseUuid)
    {
        select(0);
        m_horseChanged?.Invoke((string)horseUuid!);
    }

    /// <summary>The horse as it would be with this item on.</summary>
    private void showAbility(int rowId)
    {
        if (horseProfile?.horse is { } horse)
            horseProfile.setBarAbillity(horse.uuid, m_raceId, rowId, m_itemInfo?.curItemList);
    }
}
