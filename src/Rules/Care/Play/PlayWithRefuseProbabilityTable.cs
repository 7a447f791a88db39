/*
 * Reads one chance per trick, which ProtocolRunPlayWith compares with a random draw.
 */
namespace Fernhoof.Care;

/// <summary>The chances that a horse refuses a trick.</summary>
public class PlayWithRefuseProbabilityRow : TableRow
{
    private readonly Dictionary<ePlayWithId, float> m_probabilities = [];


    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        // The cells must follow the enum's order. Percent becomes a fraction, so 25 is stored as
        // 0.25.
        for (ePlayWithId id = ePlayWithId.Acceleration; id <= ePlayWithId.Pose2; id++)
            m_probabilities[id] = toFloat(cells, ref column) * 0.01f;
    }

    /// <summary>
    /// An id without a column, such as None, gives 0.
    /// </summary>
    public float getProbability(ePlayWithId id) => m_probabilities.GetValueOrDefault(id);
}

public class PlayWithRefuseProbabilityTable : Table<PlayWithRefuseProbabilityRow>;
