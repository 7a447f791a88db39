/*
 * Shows how long it is until other horses come, and lets the player have them now for gems or an
 * advertisement. Both the countdown and the check against a late answer read the HorseGenerator
 * item. The countdown runs only while the component is enabled: OnEnabled starts it and OnDisabled
 * stops it.
 */
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>When other horses come, and the way to have them now.</summary>
public class UIHorseShop : Component
{
    private readonly ItemCountdown m_countdown;
    private Label m_resetTimer = null!;

    /// <summary>
    /// The label is read at each tick and not here, which is why build can assign it after the
    /// constructor has run.
    /// </summary>
    public UIHorseShop() => m_countdown = new((_, hours, minutes, seconds) => m_resetTimer.Text = StringHelper.get("shop_new_horses", StringHelper.toCoolTime(hours, minutes, seconds)));

    public void refreshCoolTime()
    {
        // A call while the shop is hidden starts nothing; OnEnabled makes up for it later.
        if (Owner.ActiveInHierarchy && ItemHelper.instance.getItem((int)eFreeItem.HorseGenerator) is { } generator)
            m_countdown.start(generator.uuid, generator.itemEvent);
    }

    public void clickHorseShopRefresh()
    {
        // The time of the next renewal serves as a mark of the present offer. If it was T1 when
        // the question opened and is T2 at the answer, the offer has changed, and nothing is
        // requested.
        long? renewal = findRenewal();
        // The price in gems comes from the first settings row, or is 0 if that is missing.
        GameUIHelper.getInstance().openAdsMsgBox(
            "common_item_refresh_msg", eCurrency.Gem, GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.shopRenewCash ?? 0, isAd =>
            {
                // Other horses have come by themselves while the question was open.
                if (findRenewal() != renewal)
                    return;

                // The argument says whether the renewal is free, which it is after an
                // advertisement; otherwise it is paid for.
                FarmHorseController.getInstance().requestResetShopHorses(isAd);
                if (isAd)
                    FirebaseAnalytics.logAdsEvent(eAnalystics.Ads_Shop_refresh);
            });
    }

    /// <summary>
    /// The caller decides what the button for the player's own horses does; the renewal button
    /// stays with this component.
    /// </summary>
    internal static UIHorseShop build(RectTransform rect, Action showOwnHorses)
    {
        var shop = new UIHorseShop();
        return Ui.group("Renewal", rect,
            Ui.box("Time", RectTransform.At(Anchor.Left, 0f, 0f, 400f, 48f), Theme.Pill,
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 8f, 0f, 36f, 36f), "icon_clock"),
                shop.m_resetTimer = Ui.bold("Value", RectTransform.Fill(52f, 2f, 14f, 2f), "", 22f, align: Anchor.Left)),
            UIWayToWindow.on(Ui.button("Own", RectTransform.At(Anchor.Right, -256f, 0f, 240f, 54f), StringHelper.get("shop_own_horses"), showOwnHorses, eButtonLook.Quiet, "icon_horse_bay"), eResource.UIHorseProfileScrollWindow),
            Ui.button("Renew", RectTransform.At(Anchor.Right, 0f, 0f, 240f, 54f), StringHelper.get("common_renewal"), shop.clickHorseShopRefresh, eButtonLook.Calm, "mark_refresh")).Add(shop);
    }

    protected override void OnEnabled() => refreshCoolTime();

    protected override void OnDisabled() => m_countdown.stop();

    /// <summary>When other horses come by themselves, in ticks.</summary>
    private static long? findRenewal() => ItemHelper.instance.getItem((int)eFreeItem.HorseGenerator) is { } generator
        ? GameCoolTimeHelper.getInstance().findCoolTime(generator.uuid, (int)generator.itemEvent)?.coolTime
        : null;
}
