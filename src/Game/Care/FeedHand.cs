using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Shows new players where to feed a horse.</summary>
public static class FeedHand
{
    extension(GameUIHelper windows)
    {
        /// <summary>Shows new players with a hand where a tired horse is fed. One that is nearly fresh would gain nothing. The hand is made once.</summary>
        public void loadConditionClickHand(float condition, SceneObject parent, ref UIClickHand? clickHand)
        {
            int userLevel = int.MaxValue;
            GameServer.getInstance().requestGetUserLevel(level => userLevel = level);
            GameTableHelper tables = GameTableHelper.instance;
            bool isShown = condition <= GameSettings.instance.farm.showConditionToastNoticeBound
                && userLevel <= tables.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.conditionGuideHandUserLevel;
            if (isShown && !clickHand.IsAlive())
                clickHand = UIClickHand.create(parent, parent.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
            clickHand.OrNull()?.setActive(isShown);
        }
    }
}
