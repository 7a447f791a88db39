using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>What all goods of the shop look like: the thing on a field of light, its name, how many, and the way to pay.</summary>
internal static class ShopCard
{
    public static SceneObject build(UIShopScrollItem item, RectTransform rect, out Box well, params IEnumerable<SceneObject> more)
    {
        float wellHigh = rect.SizeDelta.Y * 0.46f;
        well = Ui.box("Well", RectTransform.TopBar(wellHigh, 10f, 10f, 10f), Theme.well(Theme.Calm),
            item.m_icon = Ui.icon("Icon", new RectTransform { SizeDelta = new(wellHigh * 0.88f) }, null),
            item.m_count = Ui.bold("Count", RectTransform.BottomBar(30f, 8f, 10f, 2f), "", 22f, align: Anchor.Right));
        Box card = Ui.card("Goods", rect, [well, item.m_name = Ui.label("Name", RectTransform.TopBar(30f, 14f, 14f, wellHigh + 16f), "", 20f, Theme.Ink, Anchor.Center, FontWeight.Black), .. more]);
        return card.Owner.Add(item).Owner;
    }
}
