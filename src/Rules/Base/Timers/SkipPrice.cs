using Fernhoof.Items;

namespace Fernhoof.Base;

/// <summary>What it costs in gems not to wait.</summary>
public static class SkipPrice
{
    /// <summary>For a timer that runs: each full block of time costs the same, and the least is one block.</summary>
    public static int findForTimer(GameSettingRow setting, LocalCoolTime timer)
    {
        double minutes = TimeSpan.FromTicks(timer.coolTime - Clock.Current.Now.Ticks).TotalMinutes;
        return findForBlocks(setting, (long)(minutes / Math.Max(setting.completeTime, 1)));
    }

    public static int findForWaitingBox(GameSettingRow setting, ItemBoxRow box) =>
        findForBlocks(setting, box.openTime / 60 / Math.Max(setting.completeTime, 1));

    private static int findForBlocks(GameSettingRow setting, long blocks) =>
        (int)Math.Clamp(blocks * setting.completeCash, setting.completeCash, int.MaxValue);
}
