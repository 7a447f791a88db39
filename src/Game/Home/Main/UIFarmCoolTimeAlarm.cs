/*
 * Turns the state of the farm's buildings into one alarm type and shows the matching line, or
 * hides itself when there is none. checkType works the type out afresh, while applyType takes a
 * type from a caller and falls back on checkType; both end in setType. No result is kept, so each
 * check reads the items as they are at that moment.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>One line that reminds new players of what is ready: the farm's income, or a chest.</summary>
public class UIFarmCoolTimeAlarm : Component
{
    public Label m_text = null!;

    /// <summary>
    /// Null while the player has no such building; isEnableOpenBox then answers false.
    /// </summary>
    private static LocalBuilding? chests => ItemHelper.instance.findBuildingByType(eFarmHouse.Box);

    /// <summary>
    /// The order is the priority: with both income and a chest ready, the line speaks of income.
    /// The empty uuid asks for any chest.
    /// </summary>
    public void checkType() => setType(!isShowEnableLevel() ? eFarmCoolTimeAlarm.None
        : isEnableIncomeCollect() ? eFarmCoolTimeAlarm.CollectIncome
        : isEnableOpenBox("") ? eFarmCoolTimeAlarm.OpenBox
        : eFarmCoolTimeAlarm.None);

    /// <summary>A timer has rung. A chest that is done is told of at any level.</summary>
    public void applyType(string uuid, eFarmCoolTimeAlarm type)
    {
        // This branch skips the level check, but still confirms that the chest is done. If it is
        // not, or the type is CollectIncome, checkType decides.
        if (type == eFarmCoolTimeAlarm.OpenBox && isEnableOpenBox(uuid))
            setType(type);
        else if (type == eFarmCoolTimeAlarm.None)
            setType(type);
        else
            checkType();
    }

    public void setType(eFarmCoolTimeAlarm type)
    {
        Owner.SetActive(type != eFarmCoolTimeAlarm.None);
        m_text.Text = typeToString(type);
    }

    /// <summary>
    /// The limit itself still counts: with a limit of 5, level 5 is reminded and level 6 is not.
    /// Without the settings row the answer is false.
    /// </summary>
    public static bool isShowEnableLevel() =>
        GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1) is { } row
        && FarmHorseController.getInstance().getUserLevel() <= row.farmCoolTimeAlarmLevel;

    /// <summary>
    /// A missing building yields null, which is not OpenDone, so the answer is false.
    /// </summary>
    public static bool isEnableIncomeCollect() => ItemHelper.instance.findBuildingByType(eFarmHouse.Ground)?.itemEvent == eItemEvent.OpenDone;

    /// <param name="slotUuid">The place of the chest; any when empty.</param>
    public static bool isEnableOpenBox(string slotUuid) => chests is { } store && store.slotList.Exists(slot =>
        slot.itemEvent != eItemEvent.Lock
        && (slotUuid.Length == 0 || slot.uuid == slotUuid)
        && ItemHelper.instance.findItem(slot.horseUuid)?.itemEvent == eItemEvent.OpenDone);

    private static string typeToString(eFarmCoolTimeAlarm type) => type switch
    {
        eFarmCoolTimeAlarm.CollectIncome => StringHelper.get("system_enable_income_collect"),
        eFarmCoolTimeAlarm.OpenBox => StringHelper.get("system_enable_box_open"),
        _ => "",
    };
}
