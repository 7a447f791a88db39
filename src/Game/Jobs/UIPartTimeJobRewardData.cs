using Fernhoof.Horses;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public class UIPartTimeJobRewardData : UIGameWindowData
{
    /// <summary>The horse's level bar on the screen of the job; the reward fills it.</summary>
    public UIHorseLevelExp? levelExp;

    public ePartTimeJobId partTimeJobId;
}
