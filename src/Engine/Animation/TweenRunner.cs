using Engine.Objects;

namespace Engine.Animation;

/// <summary>Moves the tweens of a world on, each frame before the components.</summary>
internal sealed class TweenRunner
{
    private readonly List<Tween> _running = [];
    private readonly World _world;

    private TweenRunner(World world)
    {
        _world = world;
        world.FrameBegan += Advance;
    }

    public static TweenRunner Of(World world) => world.Service(static w => new TweenRunner(w));

    public void Add(Tween tween) => _running.Add(tween);

    /// <summary>Two tweens that set the same thing would fight: the newer one has it from now on.</summary>
    public void Claim(Tween by, SceneObject target, string what)
    {
        foreach (var tween in _running)
        {
            if (!ReferenceEquals(tween, by))
                tween.Yield(target, what);
        }
    }

    private void Advance()
    {
        int count = _running.Count;
        for (int i = 0; i < count; i++)
        {
            var tween = _running[i];
            World.Guard(tween, t => t.Advance(t.IsUnscaled ? _world.Time.UnscaledDelta : _world.Time.Delta));
        }
        _running.RemoveAll(static tween => tween.IsDone);
    }
}
