namespace Fernhoof.Races;

/// <summary>The player's horse passed a mark: the ring comes, or at the last one it goes.</summary>
public class startRaceTab(bool isEnabled) : Msg
{
    public bool enable = isEnabled;

    public override void action() => UIScene.instance<IRaceHud>()?.startRaceTab(enable);
}
