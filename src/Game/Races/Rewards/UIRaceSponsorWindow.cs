/*
 * Runs the sponsor's offer from the draw to the way home. initialize draws a random row and shows
 * its gift. Declining leads straight to the farm; accepting asks the server, announces the item,
 * and after a pause swaps the two choices for a single OK button. That button closes the window,
 * and closing leads to the farm too.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A sponsor offers a gift; the player takes it or leaves it, and goes home.</summary>
public partial class UIRaceSponsorWindow : UIGameWindow
{
    /// <summary>
    /// Seconds between the granted gift and the OK button.
    /// </summary>
    private const float OkTime = 2f;

    private Image m_rewardIcon = null!;
    private Label m_rewardValue = null!;
    private SceneObject m_reject = null!;
    private SceneObject m_accept = null!;
    private SceneObject m_ok = null!;
    /// <summary>
    /// Id of the drawn row; the request sends it back so that the server knows which offer was
    /// taken.
    /// </summary>
    private int m_sponsorRewardId;

    public enum eStatus
    {
        AcceptOrReject,
        Ok,
    }

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Comes before the draw, so that the right buttons show even when no row is found and the
        // method ends early.
        setStatus(eStatus.AcceptOrReject);
        if (GameTableHelper.instance.getTable<RaceSponsorRewardTable>(eTable.RaceSponsorRewardTable).drawRow() is not { } row)
            return;

        m_sponsorRewardId = row.id;
        GameResourceHelper resources = GameResourceHelper.getInstance();
        // Experience is no item and has an icon of its own; feed and currency are looked up by
        // item id.
        m_rewardIcon.Sprite = row.rewardType switch
        {
            eSponsorReward.Exp => resources.getSprite(eResource.IconExp),
            eSponsorReward.Feed or eSponsorReward.Currency => resources.getItemSprite(row.itemId),
            _ => null,
        };
        m_rewardValue.Text = StringHelper.toCount(row.itemCount, isDigit: row.rewardType == eSponsorReward.Currency);
    }

    public void onReject() => goHome();

    public void onAccept()
    {
        var ask = new C2S_ReceiveRaceSponsorReward { sponsorRewardId = m_sponsorRewardId };
        // A failed request changes nothing: both choices stay, and the player can try again or
        // decline.
        if (GameServer.getInstance().request<S2C_ReceiveRaceSponsorReward>(ask) is not { isSuccess: true } s2c)
            return;

        // Feed has to be tested first, since the second branch takes every other item and books
        // whatever is not gems as gold. An answer without an item posts nothing.
        if (s2c.item is { parentsType: (int)eItem.Feed } feed)
            GameMsgHelper.post(new SetFeedItemMsg(feed));
        else if (s2c.item is { } currency)
            GameMsgHelper.post(new SetCurrencyItemMsg(currency.id == (int)eCurrency.Gem ? eCurrencyValueId.SponsorGem : eCurrencyValueId.SponsorGold, currency, m_rewardIcon, true));
        // The choices stay visible until setOkStatus, which also lifts this block.
        setActiveBlock(true);
        After(OkTime, setOkStatus);
    }

    public override void onClose()
    {
        base.onClose();
        goHome();
    }

    private void setOkStatus()
    {
        setActiveBlock(false);
        setStatus(eStatus.Ok);
    }

    private static void goHome() =>
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();

    /// <summary>
    /// The OK button spans -120 to 120 and overlaps both choices, at -260 to -20 and 20 to 260, so
    /// they must never show together.
    /// </summary>
    private void setStatus(eStatus status)
    {
        m_reject.SetActive(status == eStatus.AcceptOrReject);
        m_accept.SetActive(status == eStatus.AcceptOrReject);
        m_ok.SetActive(status == eStatus.Ok);
    }

    [Template("UI/Prefab/UIRaceSponsorWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        // Created first, because the widgets below are stored in its fields while the tree is
        // being built.
        var window = new UIRaceSponsorWindow();
        return Ui.asWindow(window, Ui.window("Sponsor", 620f, 430f, StringHelper.get("label_rewards"), null,
            Ui.paragraph("Text", RectTransform.TopBar(70f, 48f, 48f, 56f), StringHelper.get("race_sponsor"), 23f, align: Anchor.Center),
            Ui.slot("Reward", new RectTransform { SizeDelta = new(130f), AnchoredPosition = new(0f, 10f) }, null, Theme.Warm, out window.m_rewardIcon),
            window.m_rewardValue = Ui.label("Value", new RectTransform { SizeDelta = new(300f, 40f), AnchoredPosition = new(0f, -82f) }, "", 28f, Theme.Ink, weight: FontWeight.Black),
            window.m_reject = Ui.button("Reject", RectTransform.At(Anchor.Bottom, -140f, 28f, 240f, 66f), StringHelper.get("label_no"), window.onReject, eButtonLook.Quiet),
            window.m_accept = Ui.button("Accept", RectTransform.At(Anchor.Bottom, 140f, 28f, 240f, 66f), StringHelper.get("common_get_reward"), window.onAccept),
            window.m_ok = Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 28f, 240f, 66f), StringHelper.get("common_ok"), window.onClose))));
    }
}
