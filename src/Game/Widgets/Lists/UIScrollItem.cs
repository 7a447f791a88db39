namespace Fernhoof.Widgets;

/// <summary>One entry of a <see cref="UIScrollView"/>. It stands on the root of the entry's template.</summary>
public abstract class UIScrollItem : UIItemStatus
{
    private UIScrollView? m_scrollView;
    private int m_prefabIndex;
    private int m_itemIndex;

    public UIScrollView? scrollView => m_scrollView;

    /// <summary>Which of the list's templates it was made from.</summary>
    public int prefabIndex => m_prefabIndex;

    /// <summary>Its place when it was initialised; it stays when others before it go.</summary>
    public int itemIndex => m_itemIndex;

    public virtual void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        m_scrollView = scrollView;
        m_itemIndex = itemIndex;
        if (baseData is not null)
            m_prefabIndex = baseData.itemPrefabIndex;
    }

    /// <summary>Its button was clicked.</summary>
    public virtual void onClick()
    {
    }

    public virtual void refresh()
    {
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            Owner.Destroy();
    }

    /// <summary>What an entry shows. Each kind adds its own.</summary>
    public class BaseData
    {
        public int itemPrefabIndex;
    }
}
