/*
 * Shows what a job pays and hands it out. initialize() only displays the amounts from the table;
 * the claim is made when the player presses the button or goes back. The server's answer then
 * feeds the horse's level bar and the currency displays, and a coroutine waits before it loads the
 * farm, passing the job window's resource along.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The end of a job: the player takes the reward and goes back to the farm.</summary>
public partial class UIPartTimeJobRewardWindow : UIGameWindow
{
    /// <summary>
    /// Seconds between the claim and the load, in which the level bar fills and the currency flies.
    /// </summary>
    private const float BeforeFarm = 2f;

    public Reward m_exp = null!;
    public Reward m_gold = null!;
    public Reward m_gem = null!;
    public Label m_text = null!;
    public Confetti m_confetti = null!;

    private ePartTimeJobId m_partTimeJobId;
    private UIHorseLevelExp? m_levelExp;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // The cast throws for other data, so whoever opens this window must pass
        // UIPartTimeJobRewardData.
        var reward = (UIPartTimeJobRewardData)data;
        m_partTimeJobId = reward.partTimeJobId;
        m_levelExp = reward.levelExp;
        if (GameTableHelper.instance.getRow<PartTimeJobRow>(eTable.PartTimeJob, (int)m_partTimeJobId) is { } row)
        {
            m_exp.value.Text = StringHelper.get("job_plus", row.rewardExp);
            m_gold.value.Text = StringHelper.get("job_plus", row.rewardGold);
            m_gem.value.Text = StringHelper.get("job_plus", row.rewardGem);
            // Hides the whole box built by reward(), icon included, when the job pays no gems.
            m_gem.value.Owner.Parent!.SetActive(row.rewardGem > 0);
        }

        // Asked only for the horse's name; if no horse comes back, the text stays empty and the
        // reward can still be taken.
        if (GameServer.getInstance().request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is { isSuccess: true, horse: { } horse })
            m_text.Text = StringHelper.get("job_done_text", horse.name);
        playSfx(eSfxId.SF_Get_rewards);
        m_confetti.burst();
    }

    public void onClick() => requestPartTimeJobReward();

    /// <summary>Behind it there is only the finished work, and no button.</summary>
    public override void back() => onClick();

    public void requestPartTimeJobReward()
    {
        // On failure nothing has been blocked yet, so another press tries the claim again.
        if (GameServer.getInstance().request<S2C_ReceivePartTimeJobReward>(new C2S_ReceivePartTimeJobReward { partTimeJobId = m_partTimeJobId }) is not { isSuccess: true } answer)
            return;

        // From here until the farm loads, no second press may send the claim again.
        setActiveBlock(true);
        // Level, gold and gem are each optional in the answer; what is missing leaves its display
        // unchanged.
        if (answer.levelExp is { } levelExp)
            m_levelExp?.set(levelExp, isImmediately: false);
        if (answer.gold is { } gold)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, m_gold.type, true));
        if (answer.gem is { } gem)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGem, gem, m_gem.type, true));
        StartRoutine(coLoadFarmScene());
    }

    private static IEnumerator coLoadFarmScene()
    {
        yield return Wait.Seconds(BeforeFarm);
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene(eResource.UIPartTimeJobWindow);
    }

    /// <param name="type">Its icon, from which it flies to the player.</param>
    /// <param name="value">The amount.</param>
    public sealed class Reward(SceneObject type, Label value)
    {
        public SceneObject type { get; } = type;

        public Label value { get; } = value;
    }
}
