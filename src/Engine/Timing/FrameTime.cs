namespace Engine.Timing;

/// <summary>The time of the frame in progress. Game motion reads <see cref="Delta"/>, interface motion <see cref="UnscaledDelta"/>.</summary>
public sealed class FrameTime
{
    /// <summary>A longer pause (a breakpoint, a sleeping machine) counts as this much, so that nothing leaps.</summary>
    public const float LongestFrame = 1f / 3f;

    /// <summary>0 stops game time: no fixed steps, <see cref="Delta"/> 0; frames and input go on.</summary>
    public float Scale { get; set; } = 1f;

    public float Delta { get; private set; }
    public float UnscaledDelta { get; private set; }

    /// <summary>Scaled frame time averaged over the last frames; for cameras that must not shake.</summary>
    public float SmoothDelta { get; private set; }

    public float FixedDelta { get; set; } = 0.02f;

    /// <summary>Seconds of game time since the world began.</summary>
    public double Elapsed { get; private set; }
    public double UnscaledElapsed { get; private set; }
    public long FrameCount { get; private set; }

    /// <summary>How far the frame is past the last fixed step, on the way to the next one: 0 to 1.</summary>
    public float StepShare => Math.Clamp((float)(_fixedDebt / FixedDelta), 0f, 1f);

    private double _fixedDebt;

    internal void BeginFrame(float realSeconds)
    {
        UnscaledDelta = Math.Clamp(realSeconds, 0f, LongestFrame);
        Delta = UnscaledDelta * Scale;
        SmoothDelta = FrameCount == 0 ? Delta : SmoothDelta + ((Delta - SmoothDelta) * 0.2f);
        Elapsed += Delta;
        UnscaledElapsed += UnscaledDelta;
        _fixedDebt += Delta;
        FrameCount++;
    }

    /// <summary>True while a fixed step is due; each call pays for one.</summary>
    internal bool TakeFixedStep()
    {
        // A hair of tolerance: 60 frames of 1/60 s must give exactly 50 steps of 0.02 s.
        if (Scale <= 0f || _fixedDebt < FixedDelta - 1e-6)
            return false;
        _fixedDebt -= FixedDelta;
        return true;
    }
}
