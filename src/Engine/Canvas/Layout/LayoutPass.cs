using Engine.Objects;

namespace Engine.Canvas.Layout;

/// <summary>Groups whose arrangement may be out of date; they are arranged once, before the frame is drawn.</summary>
public sealed class LayoutPass
{
    // Groups in groups that are no direct children settle one after the other.
    private const int MostRounds = 8;

    private HashSet<RectTransform> _waiting = [];
    private HashSet<RectTransform> _settling = [];
    private RectTransform? _current;

    /// <summary>Arranges now, for code that needs sizes before the end of the frame.</summary>
    public void Settle()
    {
        for (int round = 0; round < MostRounds && _waiting.Count > 0; round++)
        {
            (_waiting, _settling) = (_settling, _waiting);
            foreach (var rect in _settling)
            {
                if (!rect.Owner.IsAlive() || rect.Owner.World is null)
                    continue;
                _current = rect;
                Arrange(rect, 0);
                Arrange(rect, 1);
            }
            _current = null;
            _settling.Clear();
        }
        _waiting.Clear();
    }

    internal void Add(RectTransform rect)
    {
        var top = rect;
        while (top.Parent is RectTransform { } above && (above.Group is not null || above.Fitter is not null))
            top = above;
        if (top.Group is null && top.Fitter is null)
            return;
        // What the arrangement in progress changes is its own doing.
        if (!ReferenceEquals(top, _current))
            _waiting.Add(top);
    }

    private static void Arrange(RectTransform rect, int axis)
    {
        if (rect.Fitter?.Fits(axis) == true)
        {
            float size = Sizing.Preferred(rect, axis);
            rect.Size = axis == 0 ? rect.Size with { X = size } : rect.Size with { Y = size };
        }
        rect.Group?.Arrange(axis);
        foreach (var child in rect.Owner.Children)
        {
            if (child is { ActiveSelf: true, Transform: RectTransform { } below } && (below.Group is not null || below.Fitter is not null))
                Arrange(below, axis);
        }
    }
}
