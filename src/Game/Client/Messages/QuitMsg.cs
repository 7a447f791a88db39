namespace Fernhoof.Client;

/// <summary>The player leaves the game.</summary>
public class QuitMsg : Msg
{
    public override void action() => World.Current.Quit();
}
