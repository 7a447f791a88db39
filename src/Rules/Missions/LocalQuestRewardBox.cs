namespace Fernhoof.Missions;

/// <summary>The box that daily missions and rewards fill with experience.</summary>
public class LocalQuestRewardBox
{
    [Serialized] private int m_rowId;
    [Serialized] private int m_curExp;
    [Serialized] private int m_chapterId;

    public int rowId => m_rowId;
    public int chapterId => m_chapterId;
    public int curExp { get => m_curExp; set => m_curExp = value; }
    public bool isEmpty => m_rowId == 0;

    /// <summary>Chooses the box of the chapter; what was collected stays.</summary>
    public void create(int chapterId)
    {
        m_chapterId = chapterId;
        m_rowId = GameTableHelper.instance.getTable<MissionBoxTable>(eTable.MissionBoxTable).findRowId(chapterId);
    }
}
