/*
 * Shows one thing of an offer with its icon, name, count and, for some kinds, its effect. build
 * makes the row with empty texts, and initialize then fills it and keeps the id and count, by
 * which the offer's card later finds the icon of a bought thing.
 */
using System.Numerics;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>One thing of a special offer.</summary>
public class UIItemBundleProfileMini : Component
{
    private Image m_imgItem1 = null!;
    private Label m_txtCost = null!;
    private Label m_txtName = null!;
    private Label m_txtEffect = null!;

    public int itemId { get; private set; }

    public int count { get; private set; }

    public SceneObject icon => m_imgItem1.Owner;

    public void initialize(int id, int number)
    {
        (itemId, count) = (id, number);
        m_txtCost.Text = StringHelper.toCount(number, isDigit: true);
        m_imgItem1.Sprite = GameResourceHelper.getInstance().getItemSprite(id);
        // Without an item row the count and icon are already set, while name and effect stay
        // empty.
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, id) is not { } row)
            return;

        m_txtName.Text = StringHelper.get(row.nameId);
        bool hasEffect = (eItem)row.parentsType is eItem.Feed or eItem.Growth;
        m_txtEffect.Text = hasEffect ? ItemEffect.toText(row) : "";
        // Moves the name up by 12 to make room for the effect line below. The shift adds to the
        // present position, so initialize is meant to run once for each built row.
        m_txtName.Rect().AnchoredPosition += new Vector2(0f, hasEffect ? 12f : 0f);
    }

    internal static UIItemBundleProfileMini build()
    {
        var mini = new UIItemBundleProfileMini();
        return Ui.box("Thing", new RectTransform { SizeDelta = new(100f, 74f) }, Theme.Row,
            Ui.box("Ground", RectTransform.At(Anchor.Left, 10f, 0f, 58f, 58f), Theme.slot(Theme.Warm), mini.m_imgItem1 = Ui.icon("Icon", RectTransform.Fill(6f, 6f, 6f, 6f), null)),
            mini.m_txtName = Ui.label("Name", RectTransform.Fill(84f, 0f, 120f, 0f), "", 22f, Theme.Ink, Anchor.Left),
            mini.m_txtEffect = Ui.label("Effect", RectTransform.BottomBar(28f, 84f, 120f, 8f), "", 17f, Theme.Go.Darker(0.2f), Anchor.Left),
            mini.m_txtCost = Ui.label("Count", RectTransform.RightBar(110f, right: 14f), "", 25f, Theme.Go.Darker(0.25f), Anchor.Right, FontWeight.Black)).Owner.Add(mini);
    }
}
