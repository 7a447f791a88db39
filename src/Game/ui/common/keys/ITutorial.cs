namespace Fernhoof;

/// <summary>Whoever leads the player through the first steps.</summary>
public interface ITutorial
{
    /// <summary>A new scene's interface is there.</summary>
    void initialize();

    /// <summary>A day begins; these parts have been played.</summary>
    void begin(eTutorialType tutorialStatus)
    {
    }

    /// <summary>The player is being led; the back key would lead away.</summary>
    bool isRunning();

    /// <summary>The player is being led through this part now.</summary>
    bool isCurTutorialStatus(eTutorialType type) => false;

    /// <summary>Every part that is asked for was played.</summary>
    bool isComplete(eTutorialType type) => true;

    /// <summary>A tap of the lesson's count-down missed: explains it, then the same ring comes again.</summary>
    void retryCountDown(SceneObject parent)
    {
    }
}
