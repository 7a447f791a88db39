namespace Fernhoof.Services;

/// <summary>Shows short notes outside the game.</summary>
public interface INotifications
{
    void schedule(int id, int delaySeconds, string message);

    void cancelAll();

    bool hasPermission(string permission);

    /// <summary>Shows the system's own question; the answer shows in <see cref="hasPermission"/>.</summary>
    void requestPermission(string permission);
}
