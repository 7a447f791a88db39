/*
 * Builds the card of one job: picture, name, up to three rewards and four controls at the foot.
 * Most texts are left empty here; initialize() fills them once the server has answered, and
 * checkStatus() decides which control is seen.
 */
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class UIPartTimeJobItem
{
    internal static UIPartTimeJobItem build(ePartTimeJobId job, float width)
    {
        (Color color, string picture) = job switch
        {
            ePartTimeJobId.HorseHoofChange => (Theme.Warm, "icon_job_1"),
            ePartTimeJobId.HayChange => (Theme.Go, "icon_job_2"),
            _ => (Theme.Calm, "icon_job_3"),
        };
        // Called once for each of the four controls, which therefore lie in the same place; that
        // works because checkStatus() leaves just one of them visible.
        RectTransform foot() => RectTransform.BottomBar(70f, 22f, 22f, 18f);

        var item = new UIPartTimeJobItem { m_id = job };
        FaceButton start = Ui.button("Start", foot(), " ", item.onStart);
        // The blank caption is replaced by setPlayCountText() with the plays used and allowed
        // today.
        item.m_playCount = start.text;
        item.m_start = start.Owner;
        item.m_showAd = Ui.button("ShowAd", foot(), StringHelper.get("job_once_more"), item.onShowAd, eButtonLook.Magic, "icon_ads").Owner;
        item.m_block = Ui.box("Block", foot(), Theme.Hollow,
            Ui.label("Text", RectTransform.Fill(12f, 4f, 12f, 4f), StringHelper.get("job_tomorrow"), 23f, Theme.InkSoft)).Owner;
        // The label is kept while the tree is being built, because checkStatus() writes the needed
        // horse level into it.
        item.m_lock = Ui.tip(Ui.box("Lock", foot(), Theme.Hollow,
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 12f, 0f, 42f, 42f), "icon_lock"),
            item.m_unlockLevel = Ui.label("Level", RectTransform.Fill(60f, 4f, 10f, 4f), "", 20f, Theme.Ink)), "hint_horse_level").Owner;
        return Ui.card($"Job{(int)job}", new RectTransform { SizeDelta = new(width, 430f) },
            Ui.box("Picture", RectTransform.TopBar(172f, 14f, 14f, 14f), Theme.well(color),
                Ui.icon("Icon", new RectTransform { SizeDelta = new(144f) }, picture)),
            item.m_name = Ui.label("Name", RectTransform.TopBar(44f, 16f, 16f, 194f), "", 27f, weight: FontWeight.Black),
            Ui.row("Rewards", RectTransform.TopBar(92f, 16f, 16f, 240f), 0f, Anchor.Center,
                reward("Exp", "IconExp", width, out item.m_rewardExp),
                reward("Gold", "Gold", width, out item.m_rewardGold),
                reward("Gem", "Cash", width, out item.m_rewardGem)),
            item.m_start, item.m_showAd, item.m_lock, item.m_block).Owner.Add(item);
    }

    /// <summary>An icon with its amount below, one of up to three side by side.</summary>
    private static SceneObject reward(string name, string icon, float width, out Label amount)
    {
        amount = Ui.label("Amount", RectTransform.BottomBar(28f, 2f, 2f, 4f), "", 20f, weight: FontWeight.Black);
        // A third of the card, less the row's margins of 16 on both sides: at width 300 that is
        // (300 - 32) / 3, about 89.3.
        return Ui.group(name, new RectTransform { SizeDelta = new((width - 32f) / 3f, 92f) },
            Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -4f, 52f, 52f), icon), amount);
    }
}
