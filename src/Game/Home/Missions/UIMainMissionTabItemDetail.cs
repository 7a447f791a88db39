/*
 * Holds and shows one mission of a list; setData fills and shows the line, setObject empties it.
 */
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>A mission in one line, for lists.</summary>
public class UIMainMissionTabItemDetail : Component
{
    public Label m_textMission = null!;
    public SceneObject m_completeCheck = null!;
    public SceneObject m_new = null!;

    public int missionId { get; private set; }
    public bool haveMission { get; private set; }
    /// <summary>
    /// The check mark is the only store of this state, and setObject leaves it alone. Ask
    /// haveMission first.
    /// </summary>
    public bool isComplete => m_completeCheck.ActiveSelf;

    public void setData(int missionId, bool isComplete, bool isNew)
    {
        // An id without a table row leaves the line as it was.
        if (GameTableHelper.instance.getRow<MainMissionRow>(eTable.MainMission, missionId) is not { } row)
            return;

        this.missionId = missionId;
        haveMission = true;
        m_textMission.Text = StringHelper.get(row.nameId);
        Owner.SetActive(true);
        m_completeCheck.SetActive(isComplete);
        // A finished mission shows its check mark and never the new flag.
        m_new.SetActive(isNew && !isComplete);
    }

    /// <summary>Without a mission.</summary>
    public void setObject(bool isActive)
    {
        missionId = 0;
        haveMission = false;
        Owner.SetActive(isActive);
    }
}
