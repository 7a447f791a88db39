namespace Fernhoof.Client;

/// <summary>Ends the photo mode from outside.</summary>
public class setEnableHorsePhoto(bool isEnabled) : Msg
{
    public bool m_enable = isEnabled;

    public override void action() => Receivers.tell<IFarmMiddle>(middle => middle.setPictureModeManually(m_enable));
}
