namespace Fernhoof;

/// <summary>Pages side by side behind a window of one page's width.</summary>
public class PagedView : Component
{
    private const float TurnTime = 0.35f;

    /// <summary>Holds the pages; each is as wide as this object.</summary>
    public SceneObject m_content = null!;

    /// <summary>Marks that show which page is seen.</summary>
    public List<Graphic> m_dots = [];

    private int m_page;

    public int page => m_page;

    /// <summary>At once.</summary>
    public void show(int index)
    {
        select(index);
        m_content.Rect().AnchoredPosition = getPlace();
    }

    public void change(int index)
    {
        select(index);
        m_content.Animate().MoveTo(getPlace(), TurnTime, Ease.InOut);
    }

    /// <summary>To the next page; after the last comes the first.</summary>
    public void turn() => change((m_page + 1) % m_content.Children.Count);

    private System.Numerics.Vector2 getPlace() => new(-m_page * this.Rect().Size.X, 0f);

    private void select(int index)
    {
        m_page = index;
        for (int i = 0; i < m_dots.Count; i++)
            m_dots[i].Color = i == index ? Theme.Warm : Theme.Line;
    }
}
