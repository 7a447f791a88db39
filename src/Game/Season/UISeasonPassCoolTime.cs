using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The time that is left of a season: days and hours, and on the last day the seconds too.</summary>
public class UISeasonPassCoolTime : UICoolTime
{
    public override void setCoolTimeText(int second)
    {
        TimeHelper.secondToTime(second, out int days, out int hours, out _, out _);
        if (days > 0)
            setCoolTimeText(StringHelper.get("common_day_hour", days, hours));
        else
            base.setCoolTimeText(second);
    }
}
