/*
 * Ties a tab of the mission window to the line that shows its mission, and hands data and
 * questions on to that line.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>One mission of the list in the window.</summary>
public class UIMainMissionTabItem : UITabItem
{
    public UIMainMissionTabItemDetail m_detail = null!;

    public int missionId => m_detail.missionId;
    public bool haveMission => m_detail.haveMission;
    public bool isComplete => m_detail.isComplete;

    public override void onClick()
    {
        base.onClick();
        // The window receives this in messageSelectItem and has the details filled for the
        // mission.
        GameUIHelper.getInstance().sendMessageUI(eResource.UIMissionWindow, eMessageUI.SelectItem, missionId);
    }

    public void setData(int missionId, bool isComplete, bool isNew) => m_detail.setData(missionId, isComplete, isNew);

    public void setObject(bool isActive) => m_detail.setObject(isActive);
}
