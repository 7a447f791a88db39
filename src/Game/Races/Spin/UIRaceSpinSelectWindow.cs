/*
 * Asks how a spin race is to be watched, and offers the horse a snack in return for an ad.
 * initialize keeps the two callbacks from UIRaceSpinSelectWindowData and fills the widgets that
 * build created. onStartRaceAuto reports at once, while onStartRaceManual and onAdsStat act only
 * when showReward reports success.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The last question before a spin race: look on, or ride the horse of the bet. A break earns the saddle, and a snack for the horse.</summary>
public partial class UIRaceSpinSelectWindow : UIGameWindow
{
    private readonly RaceInfo m_raceInfo = new();
    private Image m_imgBuff = null!;
    private Label m_txtBuff = null!;
    private Label m_txtRank = null!;
    private SceneObject m_objAdsOn = null!;
    private SceneObject m_objAdsOff = null!;
    /// <summary>
    /// Turns true only when the snack is earned in this window; one had before, with isBuff 1,
    /// leaves it false.
    /// </summary>
    private bool m_isAdsDone;
    private Action<eGameWatchType, bool>? m_cbReturnEvent;
    private Action? m_cbReturnAds;

    private static GameTableHelper tables => GameTableHelper.instance;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIRaceSpinSelectWindowData race)
            return;

        m_cbReturnEvent = race.cbReturnEvent;
        m_cbReturnAds = race.cbReturnAds;
        // The callbacks and the snack state are set before the race row is looked up, so the
        // buttons still report when that row is missing.
        setAdsEnable(race.isBuff != 1);
        if (tables.getRow<SpinRaceRow>(eTable.SpinRaceTable, race.safeRaceId.Value) is not { } row)
            return;

        m_raceInfo.set(row);
        setAddBuffStat(race.safeStatSave.Value);
        setRank(race.myRank, race.totalRank);
    }

    public void onStartRaceManual() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        if (!isSuccess)
            return;

        FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_SpinMode_directplay);
        m_cbReturnEvent?.Invoke(eGameWatchType.Manual, m_isAdsDone);
    });

    public void onStartRaceAuto() => m_cbReturnEvent?.Invoke(eGameWatchType.Auto, m_isAdsDone);

    public void onAdsStat() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        if (!isSuccess)
            return;

        FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_SpinMode_buff);
        m_isAdsDone = true;
        setAdsEnable(false);
        m_cbReturnAds?.Invoke();
    });

    /// <summary>
    /// Rank 3 of 12 gives a large 3 and a half-size /12. The start window also calls this through a
    /// callback once the snack has changed the rank.
    /// </summary>
    public void setRank(int myRank, int totalRank) =>
        m_txtRank.Text = string.Create(CultureInfo.InvariantCulture, $"<size=64>{myRank}</size><size=32>/{totalRank}</size>");

    /// <summary>Whether the snack can still be earned.</summary>
    public void setAdsEnable(bool isEnabled)
    {
        m_objAdsOn.SetActive(isEnabled);
        m_objAdsOff.SetActive(!isEnabled);
    }

    private void setAddBuffStat(int buffId)
    {
        if (tables.getRow<RaceBuffRow>(eTable.RaceBuffTable, buffId) is not { } buff || tables.getRow<ItemRow>(eTable.Item, buff.itemId) is not { } item)
            return;

        m_imgBuff.Sprite = GameResourceHelper.getInstance().getSprite(item.iconSpriteId);
        // Both lists need a first entry, or the effect label keeps its text. A value of 0.125 is
        // shown as 12.5, with the decimal sign of the current culture.
        if (tables.getRow<ItemEquipRow>(eTable.ItemEquip, item.id) is { statusTypes: [var type, ..], statusValues: [var value, ..] })
        {
            int nameId = tables.getTable<BuffTable>(eTable.Buff).getNameId((eBuff)type);
            m_txtBuff.Text = StringHelper.get(nameId, (value * 100f).ToString("F1", CultureInfo.CurrentCulture));
        }
    }
}
