namespace Engine.Animation.Skeletal;

/// <summary>One clip being played by a <see cref="PoseAnimator"/>. It stays valid, but without effect, once faded out.</summary>
public sealed class ClipState
{
    private float _time;

    internal ClipState(PoseClip clip, float fade)
    {
        Clip = clip;
        FadeTime = fade;
    }

    public PoseClip Clip { get; }

    /// <summary>1 is the recorded speed, 0 holds still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds into the clip. Looping clips wrap round, others stop at their end. Setting it fires no events.</summary>
    public float Time
    {
        get => _time;
        set => _time = Clip.Loop ? value - MathF.Floor(value / Clip.Duration) * Clip.Duration : Math.Clamp(value, 0, Clip.Duration);
    }

    /// <summary>Time as a share of the clip, 0 to 1.</summary>
    public float Phase
    {
        get => _time / Clip.Duration;
        set => Time = value * Clip.Duration;
    }

    /// <summary>A clip that does not loop has reached its end; the last pose is held.</summary>
    public bool IsFinished => !Clip.Loop && _time >= Clip.Duration;

    internal float FadeTime { get; }

    internal float Faded { get; set; }

    /// <summary>0 to 1, with a soft start and end.</summary>
    internal float Weight
    {
        get
        {
            float share = FadeTime <= 0 ? 1 : Math.Clamp(Faded / FadeTime, 0, 1);
            return share * share * (3 - 2 * share);
        }
    }
}
