using Engine.Objects;

namespace Engine.Hosting;

/// <summary>Runs a world without a window, sound or real time: as fast as the machine can, the same every time.</summary>
public class HeadlessHost : IDisposable
{
    public const float FrameSeconds = 1f / 60f;

    public World World { get; } = new();

    public void Frame() => World.Step(FrameSeconds);

    public void Run(float seconds)
    {
        for (int frames = (int)MathF.Ceiling(seconds / FrameSeconds); frames > 0; frames--)
            Frame();
    }

    /// <summary>Steps until the condition holds; false when it did not within the time.</summary>
    public bool RunUntil(Func<bool> condition, float atMostSeconds = 30f)
    {
        for (int frames = (int)(atMostSeconds / FrameSeconds); frames > 0 && !condition(); frames--)
            Frame();
        return condition();
    }

    public virtual void Dispose()
    {
        World.Dispose();
        GC.SuppressFinalize(this);
    }
}
