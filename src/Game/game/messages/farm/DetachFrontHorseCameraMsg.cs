namespace Fernhoof;

/// <summary>The photo camera leaves the horse. The next view moves it, so there is nothing to undo.</summary>
public class DetachFrontHorseCameraMsg : Msg
{
    public override void action()
    {
    }
}
