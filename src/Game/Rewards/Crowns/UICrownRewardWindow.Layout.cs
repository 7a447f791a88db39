/*
 * Builds the crown window: the bar with five rewards along it, and below it the next reward, its
 * button and the countdown. build fills the fields that the other half of the class works with, so
 * each widget named there must be created here. Texts start empty and the bar at 0; the server's
 * answer fills them in later.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

public partial class UICrownRewardWindow
{
    /// <summary>
    /// Sets both the number of slots and the length of the bar, 5 * 164 = 820. getFillAmount gives
    /// each slot an equal share of the bar, so the two must stay in step.
    /// </summary>
    private const int RewardCount = 5;
    private const float Step = 164f;

    /// <summary>The last reward stands half beyond the end of the bar.</summary>
    private const float Left = -30f;

    [Template("UI/Prefab/UICrownRewardWindow")]
    [Layer(eUIPos.MiddleTop)]
    private static SceneObject build()
    {
        var window = new UICrownRewardWindow();
        Box gauge = Ui.gauge("Crowns", RectTransform.At(Anchor.Top, Left, -262f, RewardCount * Step, 34f), Theme.Star, 0f, out window.m_rewardGauge);
        // The order of the list is the order of the rewards, as UICrownRewardItems pairs them by
        // index.
        for (int i = 0; i < RewardCount; i++)
            window.m_rewardItems.m_items.Add(buildItem(i));
        Label time = Ui.label("Time", RectTransform.At(Anchor.BottomRight, -40f, 44f, 260f, 34f), "", 19f, Theme.InkSoft, Anchor.Right);
        window.m_coolTime = time.Owner.Add(new UICoolTime { m_coolTimeText = time });
        UICrownReceiveRewardItem next = window.m_receiveRewardItem;
        FaceButton receive = Ui.button("Receive", RectTransform.At(Anchor.Bottom, 0f, 26f, 290f, 74f), StringHelper.get("label_collect"), window.onReceive, icon: "Crown");
        // The button's own icon doubles as the picture of the next reward, so the crown it is
        // built with is replaced as soon as there is data. The count hangs on that icon and is
        // hidden along with the button.
        next.m_itemIcon = receive.icon;
        next.m_itemCount = Ui.bold("Count", RectTransform.BottomBar(26f, 0f, 0f, -4f), "", 19f);
        next.m_itemCount.Owner.SetParent(next.m_itemIcon.Owner, keepWorld: false);
        next.m_receiveButton = Ui.interactable(receive);
        // It takes the same place as the button at the bottom; UICrownReceiveRewardItem shows one
        // or the other.
        next.m_allReceived = Ui.label("All", RectTransform.At(Anchor.Bottom, 0f, 40f, 320f, 44f), StringHelper.get("crown_all_received"), 22f, Theme.Go, weight: FontWeight.Black);
        next.m_crownGauge = Ui.valueGauge("Next", RectTransform.At(Anchor.BottomLeft, 108f, 46f, 190f, 34f), Theme.Star, UIGauge.eValueDisplay.CurrentMax);
        // m_debug is assigned within the list of children; OnWake needs it to be set.
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UICrownRewardWindow", 960f, 500f, StringHelper.get("label_crowns"), window.onClose,
            [gauge, .. window.m_rewardItems.m_items.Select(static item => (SceneObject)item),
                Ui.label("Hint", RectTransform.TopBar(30f, 40f, 40f, 342f), StringHelper.get("crown_hint"), 19f, Theme.InkSoft),
                Ui.icon("Crown", RectTransform.At(Anchor.BottomLeft, 44f, 34f, 58f, 58f), "Crown"),
                next.m_crownGauge, receive, next.m_allReceived, time, window.m_debug = DebugButtons.build(("+2", window.onDebugAddCrown), ("Reset", window.onDebugReset))])));
    }

    /// <summary>Each stands at the end of its part of the bar.</summary>
    private static UICrownRewardItem buildItem(int index)
    {
        var item = new UICrownRewardItem();
        Box slot = Ui.slot("Item", RectTransform.At(Anchor.Top, 0f, 0f, 116f, 116f), null, Theme.Calm, out item.m_itemIcon);
        item.m_itemCount = Ui.bold("Count", RectTransform.BottomBar(34f, 4f, 4f, 2f), "", 22f);
        item.m_itemCount.Owner.SetParent(slot.Owner, keepWorld: false);
        item.m_check = Ui.icon("Taken", RectTransform.At(Anchor.TopRight, 4f, 10f, 46f, 46f), "mark_done");
        Box crowns = Ui.box("Need", RectTransform.At(Anchor.Bottom, 0f, 0f, 84f, 46f), Theme.Pill,
            Ui.icon("Crown", RectTransform.At(Anchor.Left, 6f, 0f, 32f, 32f), "Crown"),
            item.m_crownCount = Ui.bold("Number", RectTransform.Fill(38f, 2f, 8f, 2f), "", 21f));
        // The bar is centred on Left and 820 wide, so it runs from -440 to 380. Reward 0 stands at
        // (1 - 2.5) * 164 - 30 = -276, one step from the start, and reward 4 at 380, the very end.
        // Changing Left moves bar and rewards together.
        float x = (index + 1 - (RewardCount * 0.5f)) * Step + Left;
        return Ui.group($"Reward{index + 1}", RectTransform.At(Anchor.Top, x, -78f, 124f, 224f), slot, item.m_check, crowns).Add(item);
    }
}
