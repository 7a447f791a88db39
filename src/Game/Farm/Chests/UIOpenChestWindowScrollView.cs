using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>The list of what was in a chest. Its entries appear one after the other.</summary>
public class UIOpenChestWindowScrollView : UIScrollView
{
    /// <summary>Seconds from one entry to the next.</summary>
    public float m_itemShowDelay = 0.16f;

    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        if (baseData is not Data { boxDatas: var items })
            return;

        for (int i = 0; i < items.Count; i++)
            addItem<UIOpenChestWindowScrollItem>(new UIOpenChestWindowScrollItem.Data { showDelay = m_itemShowDelay * i, cardData = UIOpenChestWindowCardBundle.toCard(items[i]) });
    }

    public sealed class Data : BaseData
    {
        public IReadOnlyList<ProtocolGetBoxItem.Data> boxDatas = [];
    }
}
