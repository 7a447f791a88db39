namespace Fernhoof.Farm;

/// <summary>What messages ask of the horses on the meadow.</summary>
public interface IFarmHorses
{
    /// <summary>Starts their play: on their own, or waiting for the player.</summary>
    void playHorse(bool isSelfPlay);

    void setActivePlayHorse(bool isActive, bool isSelfPlay);

    void moveHorseToFeedPosition(Action? arriveCallback);

    void grownUpFoal();

    /// <summary>Shows or hides all horses, for scenes that are acted on the meadow.</summary>
    void setEnableHorse(bool isEnabled);
}
