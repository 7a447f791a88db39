namespace MurvexHelper;

/// <summary>Lets a test, or a game started a second time in one process, begin without the services of the one before.</summary>
public static class NonMonoSingletons
{
    private static readonly List<Action> m_resets = [];

    public static void resetAll()
    {
        foreach (Action reset in m_resets)
            reset();
        m_resets.Clear();
    }

    internal static void add(Action reset) => m_resets.Add(reset);
}
