/*
 * Places the active children in equal cells, row by row, whatever size they have themselves.
 * Arrange handles one axis per call and writes each cell through Sizing.Place. Unless Columns is
 * above 0, it and Measure derive the column count from the rectangle's current width, so the
 * height is right only once the width is settled.
 */
using System.Numerics;

namespace Engine.Canvas.Layout;

/// <summary>Equal cells, row by row, as many in a row as fit.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 _cellSize = new(100f);
    private Vector2 _spacing;
    private int _columns;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => Change(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    /// <summary>0 takes as many as the width holds.</summary>
    public int Columns
    {
        get => _columns;
        set => Change(ref _columns, value);
    }

    internal override float Measure(int axis)
    {
        int count = Arranged().Count;
        int cells = axis == 0 ? Math.Min(count, ColumnCount) : Rows(count);
        return PaddingAlong(axis) + Extent(cells, axis);
    }

    internal override void Arrange(int axis)
    {
        var children = Arranged();
        int columns = ColumnCount;
        float room = Sizing.Along(this.Rect().Size, axis) - PaddingAlong(axis);
        float used = Extent(axis == 0 ? Math.Min(children.Count, columns) : Rows(children.Count), axis);
        float start = Before(axis) + ((room - used) * AlignAlong(axis));
        float step = Sizing.Along(_cellSize + _spacing, axis);
        for (int i = 0; i < children.Count; i++)
            Sizing.Place(children[i], axis, start + (step * (axis == 0 ? i % columns : i / columns)), Sizing.Along(_cellSize, axis));
    }

    private int ColumnCount
    {
        get
        {
            if (_columns > 0)
                return _columns;
            // A row of n cells has n - 1 gaps, so one gap is added before dividing; 0.01 absorbs
            // rounding. Width 320 without padding, cells of 100 and gaps of 10 give 330.01 / 110,
            // so 3 columns.
            float room = this.Rect().Width - Padding.Horizontal + _spacing.X + 0.01f;
            return Math.Max(1, (int)(room / MathF.Max(_cellSize.X + _spacing.X, 1f)));
        }
    }

    /// <summary>
    /// Rounds up: 7 children in 3 columns give 9 / 3 = 3 rows.
    /// </summary>
    private int Rows(int count) => (count + ColumnCount - 1) / ColumnCount;

    /// <summary>
    /// No gap follows the last cell; zero cells must give 0, not minus one gap.
    /// </summary>
    private float Extent(int cells, int axis) =>
        cells == 0 ? 0f : (Sizing.Along(_cellSize + _spacing, axis) * cells) - Sizing.Along(_spacing, axis);
}
