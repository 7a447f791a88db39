namespace Fernhoof;

/// <summary>The interface has one projection, so there is nothing to change.</summary>
public class FarmUiCameraChangeProjection : Msg
{
    public override void action()
    {
    }
}
