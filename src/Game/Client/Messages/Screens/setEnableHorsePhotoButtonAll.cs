namespace Fernhoof.Client;

/// <summary>Shows or hides the icons over the horses.</summary>
public class setEnableHorsePhotoButtonAll(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => Receivers.tell<IFarmMiddle>(middle => middle.setEnableHorseIcon(m_enable));
}
