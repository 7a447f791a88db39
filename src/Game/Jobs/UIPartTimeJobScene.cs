using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The interface of a job that the player does by hand: what the horse has learned, and the reward at the end.</summary>
public partial class UIPartTimeJobScene : UIGameScene
{
    public UIValue m_gold = null!;
    public UIValue m_gem = null!;
    public UIHorseLevelExp m_levelExp = null!;

    /// <summary>The way back to the farm before the work is done.</summary>
    public SceneObject m_leave = null!;

    internal UIJobGuide m_guide = null!;

    // The player looks at the work once more before the reward covers it.
    private const float Pride = 0.9f;

    public virtual ePartTimeJobId partTimeJobId => ePartTimeJobId.HayChange;

    public override void initialize()
    {
        base.initialize();
        requestGetCurrentHorse();
        requestGetItemList();
    }

    /// <summary>Shows what the player owns.</summary>
    public void requestGetItemList()
    {
        m_gold.setValue(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold));
        m_gem.setValue(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem));
    }

    public void requestGetCurrentHorse()
    {
        if (GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true, horse: { } horse })
            setLevelExp(horse.levelExp, isImmediately: true);
    }

    public void setLevelExp(LevelExp levelExp, bool isImmediately) => m_levelExp.set(levelExp, isImmediately);

    /// <summary>Tells the player what to do now.</summary>
    public void showStep(string code, int step, int steps) => m_guide.show(StringHelper.get(code), step, steps);

    public void openPartTimeJobRewardWindow()
    {
        m_guide.Owner.SetActive(false);
        m_leave.SetActive(false);
        GameSoundHelper.post(eSfxId.Horse_Howling_02);
        After(Pride, () => GameUIHelper.getInstance().openPartTimeJobRewardWindow(m_levelExp, partTimeJobId));
    }

    public override void back()
    {
        // Done, or a foal is being born: there is nothing to stop.
        if (m_leave.ActiveSelf)
            GameUIHelper.getInstance().openOkCancelMsgBox(StringHelper.get("job_leave_title"), StringHelper.get("job_leave"), eResource.UIMsgBoxCommon, leave, null);
    }

    private void leave()
    {
        // The last nail went in while he was asked: his pay comes now.
        if (!m_leave.ActiveSelf)
            return;

        setActiveBlock(true);
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene(eResource.UIPartTimeJobWindow);
    }
}
