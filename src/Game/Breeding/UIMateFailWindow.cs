/*
 * Offers a part of a failed mating's price for watching an advertisement. initialize works out the
 * sum once and shows it. onClickAds starts the advertisement, and its success leads to refund,
 * which asks the server for the gold, reports it and closes the window through coDelayClose.
 */
using System.Collections;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>There will be no foal this time. A part of the price comes back after a short break.</summary>
public partial class UIMateFailWindow : UIGameWindow
{
    private const int GoldItem = 1;

    private Image m_iconGold = null!;
    private Label m_cost = null!;
    private Action<eItemEvent, object?>? cbReturnHorseEvent;
    private int m_refund;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        var failed = (UIMateFailWindowWindowData)data;
        itemUuid = failed.itemUuid;
        cbReturnHorseEvent = failed.cbReturnHorseEvent;
        // A share of 0.3 and a price of 55 make 16.5, which the cast to int cuts to 16; without a
        // row in the table the refund is 0.
        m_refund = calcRefund(failed.gold);
        m_cost.Text = StringHelper.getCommaInt(m_refund);
    }

    /// <summary>In decimals: a third of a price must not lose a coin on the way.</summary>
    public static int calcRefund(int gold) =>
        (int)((decimal)(GameTableHelper.instance.getRow<HorseDefaultRow>(eTable.HorseDefault, 1)?.mateRefund_Gold ?? 0f) * gold);

    public void onClickAds() => GameAdHelper.getInstance().showReward(isSuccess =>
    {
        // The window may have been closed while the advertisement ran, and then nothing is paid.
        if (!isSuccess || !this.IsAlive() || isClosing)
            return;

        FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_Refund_Mate);
        refund();
    });

    private void refund()
    {
        if (GameServer.getInstance().request<S2C_BuyItem>(new C2S_BuyItem { itemId = GoldItem, count = m_refund }) is { isSuccess: true, currencyItem: { } gold })
        {
            GameMsgHelper.post(new SetCurrencyItemMsg(eCurrencyValueId.MainGold, gold, m_iconGold.Owner, true));
            cbReturnHorseEvent?.Invoke(eItemEvent.Refresh, null);
        }

        // This stands outside the condition, so the window also closes when the server refuses.
        StartRoutine(coDelayClose());
    }

    private IEnumerator coDelayClose()
    {
        setActiveBlock(true);
        yield return null;
        onClose();
    }
}
