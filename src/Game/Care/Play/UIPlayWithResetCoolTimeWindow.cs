/*
 * Offers two ways to end a trick's rest, and both lead to requestResetCoolTime. The opener passes
 * the trick, the end of its rest and a callback in the window data; after a successful reset the
 * callback gets the new state and the window closes.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Lets the horse do a trick again at once: for its price or, a few times a day, after a short break.</summary>
public partial class UIPlayWithResetCoolTimeWindow : UIGameWindow
{
    public UIInteractableButton m_adButton = null!;
    public Label m_adText = null!;
    public Label m_currencyText = null!;

    private ePlayWithId m_playWithId = ePlayWithId.Acceleration;
    private long m_coolTime;
    private Action<LocalPlayWith>? m_callback;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var reset = (UIPlayWithResetCoolTimeWindowData)data;
        (m_playWithId, m_coolTime, m_callback) = (reset.playWithId, reset.coolTime, reset.callback);
        // Without a table row the captions stay blank and the break button keeps its state.
        if (GameTableHelper.instance.getRow<PlayWithRow>(eTable.PlayWith, (int)m_playWithId) is not { } row)
            return;

        m_adText.Text = StringHelper.get("play_reset_break", reset.showAdCount, row.maxAdShowCount);
        m_currencyText.Text = StringHelper.get("play_reset_price", row.coolTimeResetCurrencyValue);
        // With a maximum of 3, a count of 2 still allows a break and 3 does not.
        m_adButton.setInteractable(reset.showAdCount < row.maxAdShowCount);
    }

    public void onShowAd() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        // The result arrives later, when the window may already be gone or closing.
        if (isSuccess && this.IsAlive() && !isClosing)
            requestResetCoolTime(isShowAd: true);
    });

    public void onUseItem() => requestResetCoolTime(isShowAd: false);

    private void requestResetCoolTime(bool isShowAd)
    {
        // The horse has rested while the question was open.
        if (!TimeHelper.isCoolTime(m_coolTime))
        {
            onClose();
            return;
        }

        var request = new C2S_ResetPlayWithCoolTime { playWithId = m_playWithId, isShowAd = isShowAd };
        // A refused request leaves the window open, so the player can try again.
        if (GameServer.getInstance().request<S2C_ResetPlayWithCoolTime>(request) is not { isSuccess: true } answer)
            return;

        if (!isShowAd && answer.item is { } item)
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.None, item, null, true));
        m_callback?.Invoke(answer.playWith);
        onClose();
    }
}
