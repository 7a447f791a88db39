/*
 * Hands the tap to UIRaceScene itself, not to IRaceHud; without that scene nothing happens.
 */
namespace Fernhoof.Races;

/// <summary>The player tapped.</summary>
public class setRaceTab(UIRaceTab.eStatus status) : Msg
{
    public UIRaceTab.eStatus mTab = status;

    public override void action() => UIScene.instance<UIRaceScene>()?.setRaceTab(mTab);
}
