namespace Fernhoof;

/// <summary>Shows short notes outside the game.</summary>
public interface INotifications
{
    void schedule(int id, int delaySeconds, string message);

    /// <summary>Takes back what was scheduled, also by an earlier run.</summary>
    void cancelAll();

    /// <summary>The game ends now, and what is scheduled comes all the same.</summary>
    void stayBehind();

    bool hasPermission(string permission);

    /// <summary>Shows the system's own question; the answer shows in <see cref="hasPermission"/>.</summary>
    void requestPermission(string permission);
}
