/*
 * Hands the room to the farm screen when it runs; without such a screen nothing changes.
 */
namespace Fernhoof.Client;

/// <summary>The light of another room.</summary>
public class ChangeGlovalVolume(VolumePosition position) : Msg
{
    public VolumePosition volPos = position;

    public override void action() => UIScene.instance<IFarmScreen>()?.changeGlovalVolume(volPos);
}
