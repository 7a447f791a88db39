/*
 * Shows itself only while at least one main mission can be completed, and may add a pointing hand.
 * Each refresh asks the server for the missions first; if that request fails, badge and hand stay
 * as they were. The hand waits for a second answer, the user's level, which arrives in
 * showClickHand.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>A mission of the main road is done. New players are shown the way with a hand.</summary>
public class UIMissionNotification : UIGameNotification
{
    public SceneObject? m_clickHandPosition;

    private UIClickHand? m_clickHand;

    public override void refresh()
    {
        base.refresh();
        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is not { isSuccess: true } s2c)
            return;

        bool isPossible = s2c.mainMissions.Exists(static mission => mission.CheckPossibleComplete());
        setActive(isPossible);
        if (!isPossible)
            setActiveClickHand(false);
        else if (!GameUIHelper.getInstance().isExistWindow(eResource.UIMissionWindow))
            GameServer.getInstance().requestGetUserLevel(showClickHand);
    }

    public void setActiveClickHand(bool isActive) => m_clickHand.OrNull()?.setActive(isActive);

    private void showClickHand(int userLevel)
    {
        // The limit itself still counts: with 10 in the table, level 10 is guided and level 11 is
        // not. Without the row the comparison with null is false, so nobody is guided.
        bool isGuided = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.missionGuideHandUserLevel >= userLevel;
        // Made on first need, then only switched on and off.
        if (isGuided && m_clickHand is null && m_clickHandPosition is { } place)
            m_clickHand = UIClickHand.create(place, place.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
        setActiveClickHand(isGuided);
    }
}
