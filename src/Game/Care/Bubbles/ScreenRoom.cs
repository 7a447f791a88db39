using System.Numerics;

namespace Fernhoof.Care;

/// <summary>Where the screen is free of buttons and panels, in canvas units from its middle.</summary>
internal sealed class ScreenRoom
{
    /// <summary>Veils and whole windows hide what is under them anyway.</summary>
    private const float LargestShare = 0.5f;

    private readonly List<Rect> m_taken = [];
    private Rect m_screen;

    /// <summary>Looks anew at what is there.</summary>
    /// <param name="canvas">The canvas to look at.</param>
    /// <param name="except">Takes no room, if there is such a part.</param>
    public void look(CanvasRoot canvas, SceneObject? except)
    {
        m_taken.Clear();
        m_screen = Rect.Between(canvas.Size * -0.5f, canvas.Size * 0.5f);
        take(canvas.Owner, except);
    }

    /// <summary>Whether anything of the place is seen.</summary>
    public bool isOnScreen(Rect place) => m_screen.Overlaps(place);

    public bool isFree(Rect place)
    {
        if (!m_screen.Contains(place.Min) || !m_screen.Contains(place.Max))
            return false;

        foreach (Rect taken in m_taken)
        {
            if (taken.Overlaps(place))
                return false;
        }

        return true;
    }

    private void take(SceneObject part, SceneObject? except)
    {
        if (!part.ActiveSelf || part == except || part.GetComponent<CanvasGroup>() is { Enabled: true, StopsPointer: false })
            return;

        if (part.GetComponent<Graphic>() is { Enabled: true, IsTarget: true })
        {
            Vector3[] corners = part.Rect().GetWorldCorners();
            var rect = Rect.Between(new Vector2(corners[0].X, corners[0].Y) / CanvasRoot.Unit, new Vector2(corners[2].X, corners[2].Y) / CanvasRoot.Unit);
            if (rect.Width < m_screen.Width * LargestShare || rect.Height < m_screen.Height * LargestShare)
                m_taken.Add(rect);
        }

        foreach (SceneObject child in part.Children)
            take(child, except);
    }
}
