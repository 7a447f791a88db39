using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>Shows new players where to feed a horse.</summary>
public static class FeedHand
{
    extension(GameUIHelper windows)
    {
        /// <summary>Shows new players with a hand where a horse is fed. The hand is made once.</summary>
        /// <param name="isHungry">False for a horse that would gain nothing.</param>
        /// <param name="parent">Where that is.</param>
        /// <param name="clickHand">The hand.</param>
        public void loadConditionClickHand(bool isHungry, SceneObject parent, ref UIClickHand? clickHand)
        {
            int userLevel = int.MaxValue;
            GameServer.getInstance().requestGetUserLevel(level => userLevel = level);
            GameTableHelper tables = GameTableHelper.instance;
            bool isShown = isHungry && userLevel <= tables.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.conditionGuideHandUserLevel;
            if (isShown && !clickHand.IsAlive())
                clickHand = UIClickHand.create(parent, parent.Transform.Position, UIClickHand.eDir.Left, UIClickHand.eMotion.Toggle);
            clickHand.OrNull()?.setActive(isShown);
        }
    }
}
