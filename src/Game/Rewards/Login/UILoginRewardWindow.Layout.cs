/*
 * Builds the login window: six small day cards in a grid, one large card beside them, a title
 * ribbon and a tip at the bottom. buildDay makes each card and fills the fields that the card
 * later writes to. The order in which cards enter m_days matters, because showGifts pairs them
 * with the server's days by position. Texts that depend on the reward stay empty until then.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

public partial class UILoginRewardWindow
{
    private const int SmallDayCount = 6;
    private const int DaysInRow = 3;
    private const float High = 572f;
    /// <summary>
    /// What the window loses in height when the tip is hidden: 572 - 34 = 538.
    /// </summary>
    private const float TipHigh = 34f;

    [Template("UI/Prefab/UILoginRewardWindow")]
    [Layer(eUIPos.Top)]
    private static SceneObject build()
    {
        var window = new UILoginRewardWindow();
        // Columns come from the remainder and rows from the division. For i = 4 that is column 1,
        // row 1, so x = 36 + 214 = 250 and y = -62 - 226 = -288.
        for (int i = 0; i < SmallDayCount; i++)
            window.m_days.Add(buildDay(new UILoginRewardDay(), i + 1, RectTransform.At(Anchor.TopLeft, 36f + (i % DaysInRow * 214f), -62f - (i / DaysInRow * 226f), 202f, 214f), 88f));
        var last = new UILoginRewardLastDay { m_effect = Ui.paragraph("Effect", RectTransform.BottomBar(80f, 16f, 16f, 84f), "", 22f, Theme.Magic, Anchor.Center) };
        // Added after the small cards, so it gets the seventh day.
        window.m_days.Add(buildDay(last, SmallDayCount + 1, RectTransform.At(Anchor.TopRight, -36f, -62f, 292f, 440f), 190f));
        // The effect text exists before its card does, so it is hung under the card only now.
        last.m_effect.Owner.SetParent(last.Owner, keepWorld: false);

        window.m_specialTip = Ui.label("Tip", RectTransform.BottomBar(30f, 36f, 36f, 20f), StringHelper.get("login_tip"), 19f, Theme.InkSoft);
        return Ui.asWindow(window, Ui.belowCurrencies(Ui.window("UILoginRewardWindow", 1016f, High, "", window.onClose,
            [Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 460f, 70f), "", out window.m_title),
                .. window.m_days.Select(static day => (SceneObject)day), window.m_specialTip])));
    }

    private static T buildDay<T>(T day, int number, RectTransform rect, float iconSize)
        where T : UILoginRewardDay
    {
        // Shares the strip at the bottom of the card with the status label below.
        Button get = Ui.button("Get", RectTransform.BottomBar(52f, 14f, 14f, 14f), StringHelper.get("common_get_avliable"), day.onReward);
        day.m_getButton = get;
        day.m_possibleBg = Ui.box("Today", RectTransform.Fill(), Theme.CardChosen with { Top = Color.Hex(0xFFF6D8), Bottom = Color.Hex(0xFFE6A6) });
        day.m_notYetBg = Ui.box("Later", RectTransform.Fill(), Theme.Card);
        day.m_disableBg = Ui.box("Taken", RectTransform.Fill(), Theme.Hollow with { Radius = 24f });
        Image taken = Ui.icon("Check", RectTransform.At(Anchor.TopRight, -14f, -46f, 40f, 40f), "mark_done");
        // The check mark belongs to the "taken" ground and so shows and hides with it.
        taken.Owner.SetParent(day.m_disableBg, keepWorld: false);
        return Ui.group($"Day{number}", rect, day.m_possibleBg, day.m_notYetBg, day.m_disableBg,
            day.m_itemName = Ui.label("Name", RectTransform.TopBar(30f, 14f, 14f, 12f), "", 19f),
            day.m_itemIcon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -42f, iconSize, iconSize), null),
            day.m_itemCount = Ui.bold("Count", RectTransform.TopBar(34f, 14f, 14f, 16f + iconSize), "", 26f),
            day.m_status = Ui.label("Status", RectTransform.BottomBar(44f, 14f, 14f, 14f), "", 22f, Theme.InkSoft, weight: FontWeight.Black),
            get).Add(day);
    }
}
