namespace Engine.Animation;

/// <summary>How a movement goes from its start to its end.</summary>
public enum Ease
{
    Linear,

    /// <summary>Fast first, then slower: the usual one for what appears.</summary>
    Out,

    /// <summary>Slow first, then faster: for what leaves.</summary>
    In,
    InOut,

    /// <summary>Goes a little too far and comes back.</summary>
    BackOut,

    /// <summary>Takes a little run-up.</summary>
    BackIn,

    /// <summary>Swings to rest round its end.</summary>
    ElasticOut,

    /// <summary>Falls and bounces.</summary>
    BounceOut,
}

public static class Easing
{
    private const float Over = 1.70158f;

    /// <summary>The part of the way that is done when a part of the time has passed; both from 0 to 1.</summary>
    public static float Apply(this Ease ease, float time)
    {
        float t = Math.Clamp(time, 0f, 1f);
        float left = 1f - t;
        return ease switch
        {
            Ease.Out => 1f - (left * left * left),
            Ease.In => t * t * t,
            Ease.InOut => t < 0.5f ? 4f * t * t * t : 1f - (4f * left * left * left),
            Ease.BackOut => 1f - (left * left * (((Over + 1f) * left) - Over)),
            Ease.BackIn => t * t * (((Over + 1f) * t) - Over),
            Ease.ElasticOut when t is > 0f and < 1f => 1f + (MathF.Pow(2f, -10f * t) * MathF.Sin(((t * 10f) - 0.75f) * MathF.Tau / 3f)),
            Ease.BounceOut => Bounce(t),
            _ => t,
        };
    }

    private static float Bounce(float t)
    {
        const float strength = 7.5625f;
        float at = t < 1f / 2.75f ? 0f : t < 2f / 2.75f ? 1.5f / 2.75f : t < 2.5f / 2.75f ? 2.25f / 2.75f : 2.625f / 2.75f;
        float height = t < 1f / 2.75f ? 0f : t < 2f / 2.75f ? 0.75f : t < 2.5f / 2.75f ? 0.9375f : 0.984375f;
        return (strength * (t - at) * (t - at)) + height;
    }
}
