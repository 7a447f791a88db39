/*
 * Shows how long a training course still runs and lets the player finish it early. initialize
 * registers a countdown whose callbacks write the time left and lock the buttons at the end.
 * onShowAd and onCurrency both lead to requestCompleteTraining, which asks the server, posts the
 * gold and gem from the answer, stops the local training timer and closes the window after a short
 * wait. OnDestroyed takes the countdown out again.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>Ends a training course at once, after a break or for money.</summary>
public partial class UIImmediatelyCompleteTrainingWindow : UIGameWindow
{
    // Time for the coins to fly.
    private const float RefreshTime = 1.5f;

    private readonly List<Currency> m_currencyes = [];
    private Label m_coolTimeText = null!;
    private Label m_title = null!;
    private UIInteractableButton m_showAdButton = null!;

    /// <summary>From here money flies to the counters.</summary>
    private SceneObject m_currencyEventStartObject = null!;

    private int m_trainingRowId;
    private eTraining m_trainingType = eTraining.Speed;
    /// <summary>
    /// Kept so that OnDestroyed unregisters the same callback that initialize registered; until
    /// then its id is null.
    /// </summary>
    private CoolTimeListener.RegistCallback m_countdown;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Data of another type leaves the row id at 0 and the training at Speed.
        if (data is UIImmediatelyCompleteTrainingWindowData course)
            (m_trainingRowId, m_trainingType) = (course.trainingRowId, course.trainingType);
        m_coolTimeText.Text = "";
        m_countdown = makeCallback(m_trainingType);
        CoolTimeHelper.instance.regist(m_countdown);
    }

    public CoolTimeListener.RegistCallback makeCallback(eTraining type) => new()
    {
        id = GameCoolTimeHelper.trainingToCoolTimeType(type).ToString(),
        type = 0,
        start = startCoolTime,
        end = endCoolTime,
        update = updateCoolTime,
    };

    public void startCoolTime(string id, int type) => m_coolTimeText.Text = "";

    public void updateCoolTime(string id, int type, int hours, int minutes, int seconds) => m_coolTimeText.Text = StringHelper.toCoolTime(hours, minutes, seconds);

    /// <summary>
    /// With the time up there is nothing left to cut short, so the time goes and the buttons are
    /// locked. This does not close the window.
    /// </summary>
    public void endCoolTime(string id, int type)
    {
        m_title.Text = StringHelper.get("horse_state_training_end");
        m_coolTimeText.Owner.SetActive(false);
        m_showAdButton.setInteractable(false);
        foreach (Currency currency in m_currencyes)
            currency.button.setInteractable(false);
    }

    /// <summary>
    /// The answer comes after the ad, when the window may be destroyed or closing; then no request
    /// is sent.
    /// </summary>
    public void onShowAd() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        if (isSuccess && this.IsAlive() && !isClosing)
            requestCompleteTraining(isShowAd: true);
    });

    public void onCurrency() => requestCompleteTraining(isShowAd: false);

    public void requestCompleteTraining(bool isShowAd)
    {
        // Without a successful answer nothing is posted or stopped, and the window stays open for
        // another try.
        var request = new C2S_CompleteTraining { isShowAd = isShowAd, trainingRowId = m_trainingRowId };
        if (GameServer.getInstance().request<S2C_CompleteTrainng>(request) is not { isSuccess: true } answer)
            return;

        if (answer.gold is { } gold)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.TrainingGold, gold, m_currencyEventStartObject, true));
        if (answer.gem is { } gem)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.TrainingGem, gem, m_currencyEventStartObject, true));
        GameCoolTimeHelper.getInstance().stopTraining(m_trainingType);
        StartRoutine(coWaitRefresh());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The helper may be gone before the window is, and a window that was not initialized has
        // nothing to unregister.
        if (!CoolTimeHelper.isNullInstance() && m_countdown.id is not null)
            CoolTimeHelper.instance.unregist(m_countdown);
    }

    /// <summary>
    /// Keeps the scene blocked for the 1.5 seconds of the flight, then closes the window. The
    /// finally part lifts the block even if the routine is disposed during the wait.
    /// </summary>
    private IEnumerator coWaitRefresh()
    {
        GameMsgHelper.post(SetActiveSceneBlockMsg.lay(this));
        try
        {
            yield return Wait.Seconds(RefreshTime);
        }
        finally
        {
            GameMsgHelper.post(SetActiveSceneBlockMsg.lift());
        }

        onClose();
    }

    /// <summary>A way to pay.</summary>
    public sealed record Currency(UIInteractableButton button, Image icon, Label value)
    {
        public eCurrency currencyType { get; private set; }

        public int currencyValue { get; private set; }

        /// <summary>
        /// Holding exactly the amount is enough: 50 held for a price of 50 leaves the button open,
        /// 49 locks it. The check is made only here, so a changed purse needs another call.
        /// </summary>
        public void setCurrency(eCurrency type, int amount)
        {
            (currencyType, currencyValue) = (type, amount);
            icon.Sprite = GameResourceHelper.getInstance().getItemSprite((int)type);
            value.Text = StringHelper.getCommaInt(amount);
            button.setInteractable(ItemHelper.instance.getCurrencyItemCount(type) >= amount);
        }
    }
}
