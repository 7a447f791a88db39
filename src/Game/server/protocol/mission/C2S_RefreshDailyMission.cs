/*
 * Exchanges one daily mission, chosen by index, for the one in the reply.
 */
namespace Fernhoof;

/// <summary>What a player gives to have a daily mission exchanged.</summary>
public enum eRefreshDailyMission
{
    CoolTimeHasPassed = 0,
    Free = 1,
    ShowAd = 2,
    RenewCash = 3,
    GenerateCash = 4,
}

public class C2S_RefreshDailyMission : C2S
{
    public int dailyMissionIndex;
    /// <summary>
    /// Left unset, this is CoolTimeHasPassed, the enum's zero value.
    /// </summary>
    public eRefreshDailyMission type;

    public C2S_RefreshDailyMission() => m_pid = (int)eProtocol.RefreshDailyMission;
}

public class S2C_RefreshDailyMission : S2C
{
    public LocalDailyMission dailyMission = null!;
    /// <summary>
    /// Stays null unless the reply is given a gem item.
    /// </summary>
    public LocalBaseItem? gem;
}
