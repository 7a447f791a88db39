namespace Fernhoof.Rewards;

/// <summary>The rule by which a track of rewards begins anew each day at its own minute.</summary>
internal static class DailyReset
{
    private const int DaySeconds = 24 * 60 * 60;

    /// <summary>The reset timer of the track ends at these ticks; 0 when it does not run.</summary>
    public static void check(long end, bool isEmpty, Action createRewards, Action setNextReset)
    {
        if (isEmpty || !TimeHelper.isCoolTime(end))
            createRewards();
        else if (TimeHelper.getRemainSecond(end) <= DaySeconds)
            return;

        // A timer more than a day ahead is left over from a clock that ran too far; it is only pulled back.
        setNextReset();
    }
}
