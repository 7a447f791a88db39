namespace Fernhoof.Races;

/// <summary>What the phases have in common.</summary>
public abstract class RaceCase : StateMachineCase
{
    protected static RaceScene scene => WorldScene.instance<RaceScene>()!;

    /// <summary>Null in a race without interface.</summary>
    protected static IRaceHud? ui => UIScene.instance<IRaceHud>();

    /// <summary>One fixed step of the race and of the view of it.</summary>
    protected static void run()
    {
        if (scene.isRun)
        {
            RaceHorseHelper.instance.run();
            RaceHorseHelper.instance.fixedUpdateRunRaceCamera();
        }
    }
}
