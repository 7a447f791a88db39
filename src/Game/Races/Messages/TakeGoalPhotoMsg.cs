namespace Fernhoof.Races;

/// <summary>One of the first three crossed the line.</summary>
public class TakeGoalPhotoMsg : Msg
{
    public override void action() => UIScene.instance<IRaceHud>()?.takeGoalPhoto();
}
