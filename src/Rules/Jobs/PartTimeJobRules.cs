using Fernhoof.Farm;

namespace Fernhoof.Jobs;

/// <summary>How often a job can be done in a day: some times, and once more after a short break.</summary>
internal static class PartTimeJobRules
{
    public static bool isLeft(LocalPartTimeJob job, PartTimeJobRow row) => job.playCount < row.dailyTimes;

    public static bool isAdLeft(LocalPartTimeJob job, PartTimeJobRow row) => !isLeft(job, row) && job.showAdCount <= 0;

    /// <summary>It is done when it is paid: who leaves in the middle loses nothing.</summary>
    public static void count(LocalPartTimeJob job, PartTimeJobRow row)
    {
        if (isLeft(job, row))
            job.playCount++;
        else
            job.showAdCount++;
    }
}
