namespace Fernhoof.Missions;

/// <summary>A step of a tutorial.</summary>
public class TutorialRow : TableRow
{
    public eTutorialType tutorialType { get; private set; }

    /// <summary>What the guide says; 0 or less: no guide.</summary>
    public int npcTextId { get; private set; }

    /// <summary>Something to show with it; 0 or less: nothing.</summary>
    public int exResId { get; private set; }

    public eTutorialCompleteType completeType { get; private set; }
    public int completeStringId { get; private set; }
    public eAnalystics startAnalysticsId { get; private set; }
    public eAnalystics skipAnalysticsId { get; private set; }
    public eAnalystics completeAnalysticsId { get; private set; }
    public bool isSkip { get; private set; }

    /// <summary>0 at the first step.</summary>
    public int prevId { get; private set; }

    /// <summary>0 at the last step.</summary>
    public int nextId { get; private set; }

    public bool isFirst => prevId == 0;

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        tutorialType = toEnum<eTutorialType>(cells, ref column);
        npcTextId = toInt(cells, ref column);
        exResId = toInt(cells, ref column);
        completeType = toEnum<eTutorialCompleteType>(cells, ref column);
        completeStringId = toInt(cells, ref column);
        startAnalysticsId = toEnum<eAnalystics>(cells, ref column);
        skipAnalysticsId = toEnum<eAnalystics>(cells, ref column);
        completeAnalysticsId = toEnum<eAnalystics>(cells, ref column);
        isSkip = toBool(cells, ref column);
        prevId = toInt(cells, ref column);
        nextId = toInt(cells, ref column);
    }
}

public class TutorialTable : Table<TutorialRow>
{
    /// <summary>The first and last step of a tutorial; 0 when it has none.</summary>
    public void findStartEnd(eTutorialType tutorialType, out int startId, out int endId)
    {
        List<TutorialRow> steps = [.. rows.Where(row => row.tutorialType == tutorialType)];
        startId = steps.FindLast(row => row.prevId == 0)?.id ?? 0;
        endId = steps.FindLast(row => row.nextId == 0)?.id ?? 0;
    }
}
