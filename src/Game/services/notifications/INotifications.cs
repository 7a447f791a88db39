namespace Fernhoof;

/// <summary>Shows short notes outside the game.</summary>
public interface INotifications
{
    void schedule(int id, int delaySeconds, string message);

    void cancelAll();
}
