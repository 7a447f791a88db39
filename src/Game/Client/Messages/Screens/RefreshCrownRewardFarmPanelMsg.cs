namespace Fernhoof.Client;

/// <summary>Crowns were won or spent.</summary>
public class RefreshCrownRewardFarmPanelMsg : Msg
{
    public override void action() => Receivers.tell<IFarmMiddle>(middle => middle.refreshCrownRewardPanel());
}
