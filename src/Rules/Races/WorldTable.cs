/*
 * Holds the regions of the world map and draws the going of races run in them. Each row carries
 * three weights, whose positions are the values of eTrackStatus, and setTrackStatus makes a
 * weighted draw among them.
 */
namespace Fernhoof.Races;

/// <summary>A region of the world map.</summary>
public class WorldRow : TableRow
{
    private readonly List<float> m_trackStatus = [];

    public int nameId { get; private set; }
    public bool active { get; private set; }

    /// <summary>Weights of the going: good, normal, bad.</summary>
    public IReadOnlyList<float> trackStatus => m_trackStatus;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        nameId = toInt(cells, ref column);
        active = toBool(cells, ref column);
        // Position is meaning here: 0 is Good, 1 Normal and 2 Bad, as in eTrackStatus.
        for (int i = 0; i < 3; i++)
            m_trackStatus.Add(toFloat(cells, ref column));
    }
}

public class WorldTable : Table<WorldRow>
{
    public WorldRow? findFirst(int worldId) => rows.FirstOrDefault(row => row.id == worldId);

    public List<WorldRow> findActiveRows() => [.. rows.Where(row => row.active)];

    /// <summary>Draws the going of a race in that world, an eTrackStatus value.</summary>
    public int setTrackStatus(int worldId)
    {
        // Nothing is stored despite the method's name; the drawn value is only returned. An
        // unknown world gives Normal without a draw.
        WorldRow? world = findFirst(worldId);
        if (world == null)
            return (int)eTrackStatus.Normal;

        ProbabilityHelper.Selector selector = new();
        for (int status = 0; status < world.trackStatus.Count; status++)
        {
            // A going without weight never enters the draw: weights 50, 0, 50 add only 0 and 2, so
            // Normal cannot come up.
            if (world.trackStatus[status] > 0)
                selector.add(status, world.trackStatus[status]);
        }

        return selector.selectId();
    }
}
