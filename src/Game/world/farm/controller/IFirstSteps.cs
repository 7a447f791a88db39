namespace Fernhoof;

/// <summary>What the farm asks of whoever leads a new player through the first steps.</summary>
public interface IFirstSteps
{
    /// <summary>The player is being led on the farm; nothing else may open there.</summary>
    bool isOnFarm { get; }

    /// <summary>The gifts of the first day wait for the end of the first steps.</summary>
    bool isNeedOpenLoginRewardWindow { get; set; }
}
