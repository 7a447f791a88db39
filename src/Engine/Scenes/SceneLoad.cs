using System.Diagnostics;
using Engine.Objects;
using Engine.Routines;

namespace Engine.Scenes;

public enum SceneMode
{
    /// <summary>Replaces every scene in the world.</summary>
    Single,
    Additive,
}

/// <summary>A scene on its way into the world. Yield it in a routine to wait until it is there.</summary>
public sealed class SceneLoad : IWaitable
{
    private readonly IEnumerator<SceneObject> _source;
    private readonly TimeSpan _budget;
    private bool _built;

    internal SceneLoad(string name, SceneMode mode, IEnumerable<SceneObject> source, TimeSpan budget)
    {
        Name = name;
        Mode = mode;
        _source = source.GetEnumerator();
        _budget = budget;
    }

    public string Name { get; }
    public SceneMode Mode { get; }
    public bool IsDone { get; private set; }

    /// <summary>While false the finished scene waits outside; a loading screen fades in meanwhile.</summary>
    public bool AllowActivation { get; set; } = true;

    /// <summary>0 to 1; stays at 0.9 until the scene was activated.</summary>
    public float Progress => IsDone ? 1f : _built ? 0.9f : 0.9f * (1f - (1f / (1f + (0.25f * Roots.Count))));

    public event Action? Completed;

    internal List<SceneObject> Roots { get; } = [];

    /// <summary>Builds for one frame's share of time; true once everything is built.</summary>
    internal bool Build()
    {
        long start = Stopwatch.GetTimestamp();
        while (!_built && (Roots.Count == 0 || Stopwatch.GetElapsedTime(start) < _budget))
        {
            if (_source.MoveNext())
                Roots.Add(_source.Current);
            else
                _built = true;
            if (_budget == TimeSpan.Zero)
                break;
        }
        if (_built)
            _source.Dispose();
        return _built;
    }

    internal void Finish()
    {
        IsDone = true;
        if (Completed is { } completed)
            World.Guard(this, completed);
    }

    public override string ToString() => $"load of scene '{Name}'";
}
