namespace Fernhoof.Missions;

/// <summary>The quest box of the chapters from chapterMin to chapterMax.</summary>
public class MissionBoxRow : TableRow
{
    /// <summary>Item id of the box.</summary>
    public int rewardBoxId { get; private set; }

    public int needBoxExp { get; private set; }
    public int chapterMin { get; private set; }

    /// <summary>-1: all further ones.</summary>
    public int chapterMax { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        rewardBoxId = toInt(cells, ref column);
        needBoxExp = toInt(cells, ref column);
        chapterMin = toInt(cells, ref column);
        chapterMax = toInt(cells, ref column);
    }
}

public class MissionBoxTable : Table<MissionBoxRow>
{
    /// <summary>0 when no box is meant for the chapter.</summary>
    public int findRowId(int chapterId)
    {
        MissionBoxRow? row = rows.FirstOrDefault(row =>
            row.chapterMin != 0 && row.chapterMin <= chapterId && (row.chapterMax == -1 || (row.chapterMax != 0 && row.chapterMax >= chapterId)));
        if (row == null && Logx.isActive)
            Logx.error("Failed find MissionBoxRow id, chapter id {0}", chapterId);

        return row?.id ?? 0;
    }
}
