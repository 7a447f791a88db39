/*
 * Shows everything from the chest at the end, with a picture of the chest and confetti. build
 * makes the panel, initialize hides it, and setData shows it again, fills the grid and fits the
 * frame to the number of cards. The button closes the window through the action given to build.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>All that was in a chest, side by side.</summary>
public partial class UIOpenChestWindowResult : Component
{
    /// <summary>Whoever hurried through the cards must not miss this too.</summary>
    private const float Rest = 0.6f;

    public Image m_chestIcon = null!;
    public UIOpenChestWindowScrollView m_scrollView = null!;

    private Confetti m_confetti = null!;
    private RectTransform m_frame = null!;

    public void initialize() => Owner.SetActive(false);

    public void setData(int boxId, IReadOnlyList<ProtocolGetBoxItem.Data> boxDatas)
    {
        Owner.SetActive(true);
        // The picture for the kind of chest comes first, and the item's own icon stands in if
        // there is none. Without a table row the icon stays as it was.
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, boxId) is { } row)
            m_chestIcon.Sprite = GameResourceHelper.getInstance().getSprite((eBoxType)row.childType) ?? GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        // Six columns where five would leave a single card over, or need a third row too early: 6
        // cards make one row, 11 or 12 make two. 5, 7 and 10 cards keep to five columns.
        m_scrollView.initialize(new UIOpenChestWindowScrollView.Data { boxDatas = boxDatas });
        // No larger than its cards need.
        int inRow = boxDatas.Count is UIOpenChestWindowScrollItem.InRow + 1 or > 2 * UIOpenChestWindowScrollItem.InRow ? UIOpenChestWindowScrollItem.InRow + 1 : UIOpenChestWindowScrollItem.InRow;
        m_frame.Width = 80f + (inRow * (UIOpenChestWindowScrollItem.Wide + 16f));
        // The lower frame is for one row. From two rows on the height stays at 546, however many
        // cards there are.
        m_frame.Height = boxDatas.Count > inRow ? 546f : 330f;
        m_confetti.burst();
        UIScene.instance()?.rest(Rest);
    }

    internal static UIOpenChestWindowResult build(Action close)
    {
        var result = new UIOpenChestWindowResult();
        ScrollRect grid = Ui.grid("Items", RectTransform.Fill(24f, 66f, 24f, 14f), UIOpenChestWindowScrollItem.Wide, UIOpenChestWindowScrollItem.High, 16f);
        result.m_scrollView = grid.Owner.Add(new UIOpenChestWindowScrollView { m_itemPrefabs = [UIOpenChestWindowScrollItem.build] });
        SceneObject confetti = new("Confetti", RectTransform.Fill());
        result.m_confetti = confetti.Add(new Confetti { IsTarget = false });
        // This size holds just until setData, which sets width and height anew.
        Box frame = Ui.box("Frame", new RectTransform { SizeDelta = new(940f, 520f), AnchoredPosition = new(0f, 14f) }, Theme.Window, grid,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 460f, 70f), StringHelper.get("label_rewards"), out _),
            result.m_chestIcon = Ui.icon("Chest", RectTransform.At(Anchor.Top, -218f, 66f, 116f, 116f), null));
        result.m_frame = frame.Rect();
        // The confetti lies over the button but is no target, so it doesn't catch the taps meant
        // for it.
        return Ui.group("Result", RectTransform.Fill(), frame,
            Ui.byEnter(Ui.button("Ok", RectTransform.At(Anchor.Bottom, 0f, 22f, 280f, 72f), StringHelper.get("common_ok"), close)),
            confetti).Add(result);
    }
}
