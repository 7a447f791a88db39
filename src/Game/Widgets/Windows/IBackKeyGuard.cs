namespace Fernhoof.Widgets;

/// <summary>Whoever may keep the player where he is: the back key rests meanwhile.</summary>
public interface IBackKeyGuard
{
    bool isRunning();
}
