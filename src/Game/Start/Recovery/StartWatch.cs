namespace Fernhoof.Start;

/// <summary>
/// Counts starts that went wrong: an error nobody dealt with, or no end at all, before the farm has been seen for a moment.
/// A saved state that reads but breaks the game shows itself in this way.
/// </summary>
public class StartWatch : Component
{
    private const string CountKey = "FailedStarts";
    private const string Farm = "Farm_UI";
    private const double SecondsOnFarm = 5d;

    private int m_before;
    private bool m_isFailed;
    private double m_farmSince = double.PositiveInfinity;

    /// <summary>Failed starts in a row, before this one.</summary>
    public static int begin()
    {
        var watch = new StartWatch { m_before = PreferenceStore.Current.GetInt(CountKey, 0) };
        World.KeepOnSceneChange(World.Current.Add(new SceneObject(nameof(StartWatch)) { Components = [watch] }));
        store(watch.m_before + 1);
        return watch.m_before;
    }

    protected override void OnEnabled() => Log.Written += hear;

    protected override void OnDisabled() => Log.Written -= hear;

    protected override void OnUpdate()
    {
        if (double.IsPositiveInfinity(m_farmSince) && Owner.World!.Scenes.Loaded.Any(static scene => scene.Name == Farm))
            m_farmSince = Time.UnscaledElapsed;
        if (Time.UnscaledElapsed - m_farmSince < SecondsOnFarm)
            return;

        if (!m_isFailed)
            store(0);
        Owner.Destroy();
    }

    /// <summary>Whoever turns back on the way says nothing about his farm.</summary>
    protected override void OnApplicationQuit()
    {
        if (!m_isFailed)
            store(m_before);
    }

    private static void store(int count)
    {
        PreferenceStore.Current.SetInt(CountKey, count);
        PreferenceStore.Current.Flush();
    }

    private void hear(LogEntry entry) => m_isFailed |= entry.Exception is not null;
}
