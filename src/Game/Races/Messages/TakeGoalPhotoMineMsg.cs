namespace Fernhoof.Races;

/// <summary>The player's horse crossed the line.</summary>
public class TakeGoalPhotoMineMsg : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.takeGoalPhotoMine();
}
