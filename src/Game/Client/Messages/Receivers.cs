namespace Fernhoof.Client;

/// <summary>Finds whoever a message is for. Nobody there: the message has nothing to do.</summary>
public static class Receivers
{
    /// <summary>Tells everybody in the world who can take it, hidden parts of the screen included.</summary>
    public static void tell<T>(Action<T> action)
        where T : class
    {
        foreach (T receiver in World.Current.FindComponents<T>(includeInactive: true).ToArray())
            action(receiver);
    }
}
