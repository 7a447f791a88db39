using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>How care speaks of its things.</summary>
public static class CareTexts
{
    extension(StringHelper)
    {
        public static string get(eItemEventStatusReward reward) =>
            StringHelper.get(reward == eItemEventStatusReward.Condition ? eString.Condition : eString.Exp);

        /// <summary>What an event does for a horse. Experience is a share of its level, and the bar of the level counts in percent.</summary>
        public static string getGain(HorseEventTypeRow row) => StringHelper.get("event_reward_status", StringHelper.get(row.statusRewardType),
            row.statusRewardType == eItemEventStatusReward.Exp ? StringHelper.toPercent(row.statusRewardValue) : row.statusRewardValue);

        public static string get(ePlayWithId play) => play switch
        {
            ePlayWithId.Acceleration => StringHelper.get(eString.Acceleration),
            ePlayWithId.Jump => StringHelper.get(eString.Jump),
            ePlayWithId.BackStep => StringHelper.get(eString.BackStep),
            ePlayWithId.Pose1 => StringHelper.get(eString.Pose1),
            ePlayWithId.Twist => StringHelper.get(eString.Twist),
            ePlayWithId.Pose2 => StringHelper.get(eString.Pose2),
            _ => "",
        };
    }
}
