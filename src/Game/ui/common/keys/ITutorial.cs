namespace Fernhoof;

/// <summary>Whoever leads the player through the first steps.</summary>
public interface ITutorial
{
    /// <summary>A new scene's interface is there.</summary>
    void initialize();

    /// <summary>The player is being led; the back key would lead away.</summary>
    bool isRunning();

    /// <summary>The player is being led through these steps.</summary>
    bool isRunning(eTutorialType type);
}
