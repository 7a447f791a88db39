namespace Fernhoof.Farm;

/// <summary>The event on the farm whose reward is being paid.</summary>
public interface IHorseEventReward
{
    /// <summary>The item that was promised; 0 for any.</summary>
    int eventItemRewardId { get; }

    void endEvent();
}
