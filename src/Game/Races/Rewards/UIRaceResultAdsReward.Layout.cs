/*
 * Builds the page of the bonus and ties its button to onShowAds. The texts stay empty until
 * initialize fills them, so that has to run before the page is used.
 */
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceResultAdsReward
{
    internal static SceneObject build(UITop top)
    {
        var reward = new UIRaceResultAdsReward
        {
            m_top = top,
            m_title = Ui.label("Title", RectTransform.TopBar(38f, 24f, 24f, 16f), "", 28f, Theme.Ink, weight: FontWeight.Black),
        };
        // Both boxes are 220 wide and their centres lie 240 apart, which leaves a gap of 20.
        SceneObject gem = value("Gem", -120f, "Cash", Theme.Magic, out Image gemIcon, out reward.m_gemValue);
        SceneObject exp = value("Exp", 120f, "IconExp", Theme.Warm, out _, out reward.m_expValue);
        reward.m_gemIcon = gemIcon;
        reward.m_showAd = Ui.interactable(Ui.button("ShowAd", RectTransform.At(Anchor.Bottom, 0f, 18f, 230f, 60f), StringHelper.get("label_collect"), reward.onShowAds, eButtonLook.Go, "icon_ads"));
        SceneObject page = Ui.group("AdsReward", RectTransform.Fill(), reward.m_title, gem, exp, reward.m_showAd,
            Ui.label("Hint", RectTransform.BottomBar(24f, 24f, 24f, 82f), StringHelper.get("race_bonus_break"), 17f, Theme.InkSoft));
        page.Add(reward);
        return page;
    }

    /// <summary>
    /// The label must stay a direct child of the box: setValue hides the experience box through the
    /// parent of its label.
    /// </summary>
    private static SceneObject value(string name, float x, string sprite, Color color, out Image icon, out Label value)
    {
        icon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 10f, 0f, 66f, 66f), sprite);
        value = Ui.bold("Value", RectTransform.Fill(80f, 0f, 12f, 4f), "", 34f, align: Anchor.Left);
        return Ui.box(name, new RectTransform { SizeDelta = new(220f, 84f), AnchoredPosition = new(x, 22f) }, Theme.well(color), icon, value);
    }
}
