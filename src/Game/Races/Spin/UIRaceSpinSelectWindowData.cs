using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRaceSpinSelectWindowData : UIGameWindowData
{
    public SafeInt safeRaceId;

    /// <summary>The snack that is offered, a row of the race buffs.</summary>
    public SafeInt safeStatSave;

    /// <summary>Told whether the player rides, and whether the horse got its snack here.</summary>
    public Action<eGameWatchType, bool>? cbReturnEvent;

    /// <summary>The snack was earned.</summary>
    public Action? cbReturnAds;

    /// <summary>1 when the horse has had it.</summary>
    public int isBuff;

    /// <summary>The horse's place in the bets, from 1.</summary>
    public int myRank;

    public int totalRank;
}
