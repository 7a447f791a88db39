using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Farm;

/// <summary>The pasture as patches in columns and rows, for horses that look for somewhere else to be.</summary>
public partial class HorseMoveRegion : Component
{
    public int m_nodeWidthCount = 1;
    public int m_nodeHeightCount = 1;

    /// <summary>Half the distance between two patches.</summary>
    public float m_nodeRadius = 1f;

    /// <summary>A new place is at least so many columns away, and rows.</summary>
    public int m_searchBoundWidthOffset = 2;

    /// <inheritdoc cref="m_searchBoundWidthOffset"/>
    public int m_searchBoundHeightOffset = 1;

    private readonly List<HorseMoveRegionNode> m_moveNodes = [];

    public float nodeSize => m_nodeRadius * 2f;

    /// <summary>The outline; its y is the world's z.</summary>
    public Rect bound { get; private set; }

    /// <summary>Takes the patches below this object, column by column.</summary>
    public void initialize()
    {
        m_moveNodes.Clear();
        foreach (var node in Owner.GetComponentsInChildren<HorseMoveRegionNode>(includeInactive: true))
        {
            var (column, row) = indexToCoord(m_moveNodes.Count);
            node.initialize(column, row);
            m_moveNodes.Add(node);
        }

        if (m_moveNodes.Count == 0)
            return;

        Vector3 first = m_moveNodes[0].Transform.Position, last = m_moveNodes[^1].Transform.Position;
        bound = new Rect(first.X - m_nodeRadius, first.Z - m_nodeRadius, last.X - first.X + nodeSize, last.Z - first.Z + nodeSize);
    }

    public (int column, int row) indexToCoord(int index) => (index / m_nodeHeightCount, index % m_nodeHeightCount);

    public int coordToIndex(int column, int row) => row + (column * m_nodeHeightCount);

    /// <summary>The patch that a place is on, or the nearest at the edge.</summary>
    public (int column, int row) positionToCoord(Vector3 position)
    {
        Vector3 way = position - m_moveNodes[0].Transform.Position;
        return (toCoord(way.X, m_nodeWidthCount), toCoord(way.Z, m_nodeHeightCount));
    }

    /// <summary>A patch that is worth the walk.</summary>
    public int searchNextNodeIndex(Vector3 position)
    {
        var (column, row) = positionToCoord(position);
        return coordToIndex(
            searchNext(column, m_nodeWidthCount, m_searchBoundWidthOffset),
            searchNext(row, m_nodeHeightCount, m_searchBoundHeightOffset));
    }

    public Vector3 getMovePosition(int index) => m_moveNodes[index].getMovePosition();

    /// <summary>Finds a place that the player sees, not right beside the horse, and a free one if there is any.</summary>
    public void getHorseFollowEventTargetPosition(Vector3 position, Func<Vector3, bool> isFree, Action<bool, Vector3> callback)
    {
        var (a, c) = positionToCoord(position);
        int lastRow = m_nodeHeightCount - 1, right = a, left = a, lower = c - 1;
        while (right + 1 < m_nodeWidthCount && isSeen(right + 1, lastRow))
            right++;
        while (left > 0 && isSeen(left - 1, lastRow))
            left--;
        while (lower >= 0 && isSeen(a, lower))
            lower--;

        var places = new List<Vector3>();
        for (int row = lastRow; row > lower && left < right; row--, left++, right--)
        {
            for (int column = left; column < right; column++)
            {
                if (Math.Abs(column - a) > 1 || Math.Abs(row - c) > 1)
                    places.Add(m_moveNodes[coordToIndex(column, row)].Transform.Position);
            }
        }

        List<Vector3> free = places.FindAll(place => isFree(place));
        callback(places.Count > 0, ProbabilityHelper.getRand(free.Count > 0 ? free : places));
    }

    private bool isSeen(int column, int row) =>
        Camera.Main is { } camera && GraphicHelper.isInCamera(camera, m_moveNodes[coordToIndex(column, row)].Owner);

    private int toCoord(float way, int count) => Math.Clamp((int)((m_nodeRadius + way) / nodeSize), 0, count - 1);

    private static int searchNext(int from, int count, int offset)
    {
        bool isLeft = from - offset >= 0 && (from + offset > count - 1 || RandomSource.Current.Range(0, 2) == 1);
        var (low, high) = isLeft ? (0, from - offset + 1) : (from + offset, count);
        return Math.Clamp(high > low ? RandomSource.Current.Range(low, high) : low, 0, count - 1);
    }
}
