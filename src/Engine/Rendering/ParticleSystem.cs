using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering.Drawing;

namespace Engine.Rendering;

/// <summary>
/// Gives off particles: dust under hooves, hearts, confetti. It starts with its object. Its dice are its own, so that the
/// game's chances are the same with and without it.
/// </summary>
public sealed class ParticleSystem(ParticleEffect effect) : Component
{
    private const int Most = 600;

    private readonly List<Particle> _particles = [];
    private uint _dice = 2463534242;
    private float _due;
    private float _age;

    public ParticleEffect Effect { get; set; } = effect;

    /// <summary>Multiplied with the effect's own colours, for those that appear from now on.</summary>
    public Color StartColor { get; set; } = Color.White;

    /// <summary>Goes on while game time stands still.</summary>
    public bool Unscaled { get; set; }

    public bool PlayOnStart { get; init; } = true;

    /// <summary>New ones still appear.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>There is something to see, or there will be.</summary>
    public bool IsVisible => IsPlaying || _particles.Count > 0;

    internal ReadOnlySpan<Particle> Particles => CollectionsMarshal.AsSpan(_particles);

    /// <summary>Starts again from its first burst; what is in the air stays there.</summary>
    public void Play()
    {
        IsPlaying = true;
        _age = _due = 0f;
        Emit(Effect.Burst);
    }

    /// <summary>Nothing new appears; what is in the air ends by itself.</summary>
    public void Stop() => IsPlaying = false;

    public void Emit(int count)
    {
        for (int i = Math.Min(count, Most - _particles.Count); i > 0; i--)
            _particles.Add(MakeOne());
    }

    protected internal override void OnEnabled()
    {
        RenderScene.Enter(this);
        if (PlayOnStart)
            Play();
    }

    protected internal override void OnDisabled()
    {
        RenderScene.Leave(this);
        _particles.Clear();
        IsPlaying = false;
    }

    protected internal override void OnUpdate()
    {
        float seconds = Unscaled ? Time.UnscaledDelta : Time.Delta;
        if (IsPlaying)
        {
            _age += seconds;
            _due += seconds * Effect.Rate;
            int count = (int)_due;
            _due -= count;
            Emit(count);
            if ((Effect.Duration > 0f && _age >= Effect.Duration) || Effect.Rate <= 0f)
                Stop();
        }

        float kept = MathF.Exp(-Effect.Drag * seconds);
        var particles = CollectionsMarshal.AsSpan(_particles);
        for (int i = 0; i < particles.Length; i++)
        {
            ref var each = ref particles[i];
            each.Age += seconds;
            each.Speed = (each.Speed * kept) - new Vector3(0f, Effect.Gravity * seconds, 0f);
            each.Place += each.Speed * seconds;
            each.Angle += each.Spin * seconds;
        }
        _particles.RemoveAll(static each => each.Age >= each.Life);
    }

    private Particle MakeOne()
    {
        var effect = Effect;
        var place = effect.Spawn * new Vector3(Roll(-1f, 1f), Roll(-1f, 1f), Roll(-1f, 1f));
        var any = new Vector3(Roll(-1f, 1f), Roll(-1f, 1f), Roll(-1f, 1f));
        var way = Vector3.Lerp(Vector3.Normalize(effect.Direction), any, effect.Spread);
        var speed = way / MathF.Max(way.Length(), 0.01f) * Roll(effect.Speed.X, effect.Speed.Y);
        if (!effect.Attached)
        {
            place = Transform.TransformPoint(place);
            speed = Transform.TransformDirection(speed) * Transform.WorldScale.X;
        }
        return new Particle
        {
            Place = place,
            Speed = speed,
            Life = Roll(effect.Life.X, effect.Life.Y),
            Size = Roll(effect.Size.X, effect.Size.Y),
            Angle = effect.Spin == 0f ? 0f : Roll(0f, MathF.Tau),
            Spin = Roll(-effect.Spin, effect.Spin) * MathF.Tau,
            Color = effect.Colors[(int)Roll(0f, effect.Colors.Length - 0.001f)] * StartColor,
        };
    }

    private float Roll(float from, float to)
    {
        _dice ^= _dice << 13;
        _dice ^= _dice >> 17;
        _dice ^= _dice << 5;
        return from + ((to - from) * (_dice / (float)uint.MaxValue));
    }
}
