namespace MurvexHelper;

/// <summary>The half of a screen that shows the world. Its disposal ends what must not outlive a scene.</summary>
public abstract class WorldScene : Scene
{
    private static WorldScene? s_instance;

    /// <summary>The current one; null when its object is gone.</summary>
    public static WorldScene? instance() => s_instance.OrNull();

    /// <summary>The current one, when it is a T.</summary>
    public static T? instance<T>()
        where T : class => instance() as T;

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing)
            return;

        if (!VibrationHelper.isNullInstance())
            VibrationHelper.instance.Dispose();
        if (!SoundHelper.isNullInstance())
            SoundHelper.instance.Dispose(true);
        if (!CoroutineHelper.isNullInstance())
            CoroutineHelper.instance.Dispose();
        TimeHelper.clearPauseReferenceCount();
    }

    protected override void OnWake() => s_instance = this;
}
