namespace Fernhoof.Missions;

public class MissionRow : TableRow
{
    private readonly List<int> m_missionValue = [];

    public eMission missionType { get; private set; }

    /// <summary>What counts, for example a building kind or a race id and a place; 0: anything.</summary>
    public IReadOnlyList<int> missionValue => m_missionValue;

    public int missionStringId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        missionType = toEnum<eMission>(cells, ref column);
        for (int i = 0; i < 2; i++)
            m_missionValue.Add(toInt(cells, ref column));
        missionStringId = toInt(cells, ref column);
    }
}

public class MissionTable : Table<MissionRow>;
