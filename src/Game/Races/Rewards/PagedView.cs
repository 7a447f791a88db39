using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Pages side by side behind a window of one page's width. A drag turns them.</summary>
public class PagedView : Component, IDraggable
{
    private const float TurnTime = 0.35f;

    // Share of a page that a drag has to go to turn it.
    private const float TurnShare = 0.18f;

    /// <summary>Holds the pages; each is as wide as this object.</summary>
    public SceneObject m_content = null!;

    /// <summary>Marks that show which page is seen.</summary>
    public List<Graphic> m_dots = [];

    private int m_page;
    private float m_drag;

    /// <summary>The player turns a page himself.</summary>
    public event Action? turned;

    public bool canDrag { get; set; } = true;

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

    public void OnDragBegin(PointerEvent pointer)
    {
        m_drag = 0f;
        if (canDrag)
            turned?.Invoke();
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!canDrag)
            return;

        // There is nothing beyond the last page.
        float width = this.Rect().Size.X, place = m_page * width;
        m_drag = Math.Clamp(m_drag + pointer.Delta.X, place - ((m_content.Children.Count - 1) * width), place);
        m_content.Rect().AnchoredPosition = getPlace() + new System.Numerics.Vector2(m_drag, 0f);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (canDrag)
            change(m_page - (MathF.Abs(m_drag) > this.Rect().Size.X * TurnShare ? MathF.Sign(m_drag) : 0));
    }

    private System.Numerics.Vector2 getPlace() => new(-m_page * this.Rect().Size.X, 0f);

    private void select(int index)
    {
        m_page = index;
        for (int i = 0; i < m_dots.Count; i++)
            m_dots[i].Color = i == index ? Theme.Warm : Theme.Line;
    }
}
