/*
 * Lets the player stroke the horse until a gauge is full, then fetches a reward. initialize shows
 * the hint hand, empties the gauge and hands horseStrokeCallback to the horse. Each stroke raises
 * m_strokeValue; once the gauge is found full, the reward is requested, shown after a short wait,
 * and closing its box closes the window. Dispose first takes the callback off the horse and sends
 * the horse back.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>The horse has come and wants to be stroked. Once it had enough it gives something back.</summary>
public partial class UICallWindow : UIGameWindow
{
    private const float RewardWait = 1f;
    private const float CloseWait = 1f;

    /// <summary>After so much stroking the horse shows again that it likes it.</summary>
    private const float Pleasure = 0.4f;

    public UIGauge m_strokeGauge = null!;

    /// <summary>So much stroking fills the gauge: about twelve metres.</summary>
    public float m_maxStrokeValue = 2f;

    private float m_strokeValue;
    private bool m_isReceiveReward;
    private UICallStrokeHand? m_strokeHand;
    private FarmHorse? m_horse;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        loadStrokeHand();
        m_strokeGauge.setValue(0f, (int)m_maxStrokeValue);
        beginHorseHeadStroke();
    }

    /// <summary>The horse goes back first.</summary>
    public override void Dispose(bool disposing)
    {
        if (!disposing)
            return;

        // Comes first so that the horse no longer reports strokes to a window that is going away.
        endHorseHeadStroke();
        destroyStrokeHand();
        Owner.SetActive(false);
        // Without a farm the base class disposes at once. Otherwise it does so in the message's
        // callback, and until then the window is merely inactive.
        if (FarmHelper.isNullInstance())
            base.Dispose(disposing);
        else
            GameMsgHelper.post(new ComebackHorsePositionMsg(() => base.Dispose(disposing)));
    }

    public void horseStrokeCallback(float moveOffset)
    {
        float before = m_strokeValue;
        m_strokeValue = MathF.Min(m_strokeValue + moveOffset, m_maxStrokeValue);
        // Compares whole steps of 0.4: from 0.3 to 0.5 the step goes from 0 to 1 and the horse
        // enjoys it, from 0.5 to 0.7 it stays 1 and nothing happens. A stroke across several steps
        // counts once.
        if ((int)(m_strokeValue / Pleasure) > (int)(before / Pleasure) && m_horse.IsAlive())
            m_horse.enjoy();
        // Read before the new value is set, so it tells how earlier strokes left the gauge. The
        // stroke that reaches the maximum only moves the gauge; a later one asks for the reward.
        bool isFull = m_strokeGauge.isFull;
        m_strokeGauge.setAnimation(m_strokeValue, m_maxStrokeValue);
        if (isFull && !m_isReceiveReward)
        {
            // Set before the request, so that further strokes cannot ask again.
            m_isReceiveReward = true;
            requestReceiveCallReward();
        }

        destroyStrokeHand();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GameMsgHelper.post(new setEnableBottomUI(false));
    }

    private void loadStrokeHand()
    {
        m_strokeHand = GameResourceHelper.spawn<UICallStrokeHand>(eResource.UICallStrokeHand);
        if (m_strokeHand is not null)
            UIHelper.setParent(UIHelper.instance.mainSafeArea, m_strokeHand, SetParentOption.notFullAndReset());
    }

    private void destroyStrokeHand()
    {
        // Runs at each stroke as well as on disposal, so a hand that is already gone must pass
        // without effect.
        m_strokeHand.OrNull()?.Dispose();
        m_strokeHand = null;
    }

    /// <summary>The camera comes near enough for the player's hand.</summary>
    private void beginHorseHeadStroke()
    {
        // Stays null without farm entities or a grown horse on the farm; the window then opens
        // without camera or stroking.
        m_horse = FarmEntityHelper.isNullInstance() ? null : FarmEntityHelper.instance.findHorseOrFoal(isFoal: false) as FarmHorse;
        if (m_horse is null)
            return;

        m_horse.callCamera();
        GameMsgHelper.post(new AttachFrontHorseCameraMsg());
        m_horse.setHeadStrokeCallback(horseStrokeCallback);
        m_horse.setActiveHeadStroke(true);
    }

    private void endHorseHeadStroke()
    {
        if (!m_horse.IsAlive())
            return;

        m_horse.setActiveHeadStroke(false);
        m_horse.setHeadStrokeCallback(null);
        FarmHorse.cancelPhotoCamera();
        m_horse = null;
    }

    private void requestReceiveCallReward()
    {
        if (GameServer.getInstance().request<S2C_ReceiveCallReward>(new C2S_ReceiveCallReward()) is not { isSuccess: true } answer)
            return;

        // Who turned away now would never hear of it.
        setActiveBlock(true);
        StartRoutine(coOpenReward(answer));
    }

    private IEnumerator coOpenReward(S2C_ReceiveCallReward answer)
    {
        yield return Wait.Seconds(RewardWait);
        setActiveBlock(false);
        openRewardMsgBox(answer);
    }

    private void openRewardMsgBox(S2C_ReceiveCallReward answer)
    {
        // The item is added before the box opens, so it does not depend on the box being closed.
        // The currency message waits until then.
        ItemHelper.instance.add(answer.item);
        string name = GameTableHelper.instance.getRow<ItemRow>(eTable.Item, answer.item.id) is { } row ? StringHelper.get(row.nameId) : "";
        string reward = StringHelper.get("item_count", name, StringHelper.getCommaInt(answer.addItemCount));
        GameUIHelper.getInstance().openCenterMsgBox(StringHelper.get("event_reward_title"), StringHelper.get("event_reward_header", reward), () =>
        {
            if ((eItem)answer.item.parentsType == eItem.Currency)
                GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)answer.item.id), answer.item, null, true));
            if (this.IsAlive())
                onClose(CloseWait);
        });
    }
}
