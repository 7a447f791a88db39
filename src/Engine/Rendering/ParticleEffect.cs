using System.Numerics;
using Engine.Maths;

namespace Engine.Rendering;

/// <summary>What a particle looks like; each is one small picture.</summary>
public enum ParticlePicture
{
    Dot,
    Puff,
    Star,
    Heart,
    Spark,
    Leaf,
    Ring,
    Confetti,
    Drop,
    Note,
    Bubble,
    Straw,

    /// <summary>Light in the air around a lamp.</summary>
    Halo,

    /// <summary>Torn out of the ground.</summary>
    Clod,
}

/// <summary>How particles of one kind come, move and go. Pairs are the smallest and the largest value.</summary>
public sealed record ParticleEffect
{
    public ParticlePicture Picture { get; init; }

    /// <summary>How many appear at once when it starts.</summary>
    public int Burst { get; init; }

    /// <summary>How many appear each second while it plays.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds for which new ones appear; 0 goes on until it is stopped.</summary>
    public float Duration { get; init; }

    public Vector2 Life { get; init; } = new(0.6f, 1f);

    /// <summary>Half the size of the box in which they appear, in metres.</summary>
    public Vector3 Spawn { get; init; }

    /// <summary>Metres a second, in the axes of the object.</summary>
    public Vector3 Direction { get; init; } = Vector3.UnitY;
    public Vector2 Speed { get; init; } = new(1f, 2f);

    /// <summary>0 all fly the same way, 1 in every direction.</summary>
    public float Spread { get; init; } = 0.3f;

    /// <summary>Metres a second squared; negative rises.</summary>
    public float Gravity { get; init; }

    /// <summary>Share of the speed lost each second.</summary>
    public float Drag { get; init; }

    /// <summary>Width in metres at birth, and how many times that it has at its end.</summary>
    public Vector2 Size { get; init; } = new(0.1f, 0.2f);
    public float Growth { get; init; } = 1f;

    /// <summary>Turns a second, to either side.</summary>
    public float Spin { get; init; }

    /// <summary>Each takes one of these.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>Shares of its life in which it appears and fades.</summary>
    public float FadeIn { get; init; } = 0.1f;
    public float FadeOut { get; init; } = 0.4f;

    /// <summary>Shines by itself and lights up what is behind it.</summary>
    public bool Glows { get; init; }

    /// <summary>Drawn out along its way by what it flies in so many seconds; 0 for a picture that faces the eye.</summary>
    public float Streak { get; init; }

    /// <summary>Lies on the ground instead of facing the eye.</summary>
    public bool Flat { get; init; }

    /// <summary>Moves along with its object after it appeared.</summary>
    public bool Attached { get; init; }
}
