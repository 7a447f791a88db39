namespace Fernhoof;

/// <summary>A second camera before the windows; one draws everything here.</summary>
public class setFrontCameraEnable(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action()
    {
    }
}
