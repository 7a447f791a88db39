/*
 * Shows one item of the result as a shrunken card that pops up after a delay. The scroll view
 * makes the data, with a longer delay for each further entry, and initialize sets the card to its
 * hidden start before it plays the animation.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>One thing out of a chest.</summary>
public class UIOpenChestWindowScrollItem : UIScrollItem
{
    internal const float Wide = UICardData.Wide * Size;
    internal const float High = (UICardData.High * Size) + 4f;

    /// <summary>
    /// The usual number of cards in a row; the result panel works out its frame from this and Wide.
    /// </summary>
    internal const int InRow = 5;

    private const float Size = 0.78f;

    private CanvasGroup m_canvasGroup = null!;
    private UICardData m_cardData = null!;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        m_cardData.initialize(data.cardData, countEnable: true);
        // Invisible and at 0.78 * 0.6 = 0.468 of full size, the card waits for its turn. With 0.16
        // seconds between entries, the fourth one starts after 0.48. BackOut carries it a little
        // past its size before it settles.
        m_canvasGroup.Alpha = 0f;
        m_cardData.Transform.LocalScale = new(Size * 0.6f);
        m_cardData.Animate().Unscaled().Wait(data.showDelay).Then().FadeTo(1f, 0.16f).ScaleTo(Size, 0.28f, Ease.BackOut);
    }

    internal static SceneObject build()
    {
        var item = new UIOpenChestWindowScrollItem { m_cardData = UICardData.build("Card") };
        // The group sits on the card itself, so the count label, which becomes its child below,
        // fades with it.
        item.m_canvasGroup = item.m_cardData.Owner.Add(new CanvasGroup());
        item.m_cardData.m_getCount = Ui.bold("GetCount", RectTransform.At(Anchor.Top, 0f, -166f, 180f, 42f), "", 34f);
        item.m_cardData.m_getCount.Owner.SetParent(item.m_cardData.Owner, keepWorld: false);
        return new SceneObject("Item", new RectTransform { SizeDelta = new(Wide, High) }) { Components = [item], Children = [item.m_cardData] };
    }

    public sealed class Data : BaseData
    {
        public float showDelay;
        public UICard.Data cardData = new();
    }
}
