/*
 * Shows a small bubble with the icon and count of an item, and removes it when clicked. The
 * template method builds the bubble, initialize fills it, and onClick reports the day that
 * initialize kept. So initialize has to run before a click can send the right day.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>What the player gets for coming back tomorrow. A click puts it away for today.</summary>
public class UITomorrowLoginReward : Component
{
    private Image m_itemIcon = null!;
    private Label m_itemCount = null!;
    /// <summary>
    /// Kept from initialize only to be sent back by the click.
    /// </summary>
    private int m_day;

    public void initialize(int itemId, int itemCount, int day)
    {
        m_day = day;
        m_itemIcon.Sprite = GameResourceHelper.getInstance().getItemSprite(itemId);
        m_itemCount.Text = StringHelper.toCount(itemCount, isDigit: true);
    }

    public void onClick()
    {
        // The answer is not read. The bubble goes away whatever it holds.
        GameServer.getInstance().request<S2C_SetTomorrowLoginRewardDay>(new C2S_SetTomorrowLoginRewardDay { day = m_day });
        Owner.Destroy();
    }

    [Template("UI/Prefab/UITomorrowLoginReward")]
    private static SceneObject build()
    {
        var preview = new UITomorrowLoginReward();
        Box bubble = Ui.box("UITomorrowLoginReward", new RectTransform { SizeDelta = new(140f, 58f) }, Theme.Bubble,
            preview.m_itemIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 7f, 0f, 44f, 44f), null),
            Ui.label("Tomorrow", RectTransform.Fill(55f, 6f, 8f, 30f), StringHelper.get("label_tomorrow"), 15f, Theme.InkSoft, Anchor.Left),
            preview.m_itemCount = Ui.label("Count", RectTransform.Fill(55f, 25f, 8f, 7f), "", 19f, align: Anchor.Left, weight: FontWeight.Black));
        // The whole bubble takes the click, not a button inside it.
        Ui.pressable(bubble, preview.onClick);
        return bubble.Owner.Add(preview).Owner;
    }
}
