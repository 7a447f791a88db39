namespace Fernhoof.Items;

/// <summary>What it costs in gems not to wait.</summary>
public static class SkipPrice
{
    /// <summary>For a timer that runs: each full block of time costs the same, and the least is one block.</summary>
    public static int findForTimer(GameSettingRow setting, LocalCoolTime timer)
    {
        double minutes = TimeSpan.FromTicks(timer.coolTime - Clock.Current.Now.Ticks).TotalMinutes;
        return findForBlocks(setting, (long)(minutes / Math.Max(setting.completeTime, 1)));
    }

    /// <summary>For what has not been started yet.</summary>
    public static int findForSecond(GameSettingRow setting, int second) =>
        findForBlocks(setting, second / 60 / Math.Max(setting.completeTime, 1));

    private static int findForBlocks(GameSettingRow setting, long blocks) =>
        (int)Math.Clamp(blocks * setting.completeCash, setting.completeCash, int.MaxValue);
}
