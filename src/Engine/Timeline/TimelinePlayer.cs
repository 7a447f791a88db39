using Engine.Objects;

namespace Engine.Timeline;

/// <summary>
/// Plays clips of actors along one time line: a camera path, a horse that walks in, a sound at its moment. A section is
/// a named stretch of it, played once or over and over. It runs on game time.
/// </summary>
public sealed class TimelinePlayer : Component
{
    private readonly Dictionary<string, (float Start, float End)> _sections = new(StringComparer.Ordinal);
    private readonly IReadOnlyList<ActorGroup> _groups = [];
    private Action? _completed;
    private float _end;
    private float _start;
    private bool _loops;

    public IReadOnlyList<ActorGroup> Groups
    {
        get => _groups;
        init
        {
            _groups = value;
            foreach (var group in value)
            {
                foreach (var clip in group.Tracks.SelectMany(static track => track.Clips))
                    clip.Join(this, group);
            }
        }
    }

    public float Position { get; private set; }
    public bool IsPlaying { get; private set; }

    /// <summary>End of the last clip.</summary>
    public float Length => Groups.SelectMany(static group => group.Tracks).SelectMany(static track => track.Clips)
        .Select(static clip => clip.Start + clip.Length).DefaultIfEmpty().Max();

    public ActorGroup? FindGroup(string name) => Groups.FirstOrDefault(group => group.Name == name);

    public TimelinePlayer AddSection(string name, float start, float end)
    {
        _sections[name] = (start, end);
        return this;
    }

    /// <summary>Plays everything once, then calls back. What was playing is stopped first.</summary>
    public void Play(Action? completed = null) => Begin(0f, Length, false, completed);

    /// <summary>Plays a named section; a looping one calls back only when it is stopped. An unknown name is an error.</summary>
    public void PlaySection(string name, bool loops = false, Action? completed = null)
    {
        if (!_sections.TryGetValue(name, out var section))
            throw new ArgumentException($"The cut-scene '{Owner.Name}' has no section '{name}'.", nameof(name));
        Begin(section.Start, section.End, loops, completed);
    }

    /// <summary>Ends it now. The callback comes as after a natural end: what follows a scene happens once, skipped or not.</summary>
    public void Stop()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        foreach (var (actor, clip) in AllClips())
            clip.Reset(actor);
        var completed = _completed;
        _completed = null;
        completed?.Invoke();
    }

    protected internal override void OnUpdate()
    {
        if (!IsPlaying)
            return;
        float from = Position;
        Position = MathF.Min(Position + Time.Delta, _end);
        Evaluate(from, Position);
        if (!IsPlaying || Position < _end)
            return;
        if (_loops)
        {
            Position = _start;
            foreach (var (actor, clip) in AllClips())
                clip.Reverse(actor);
        }
        else
        {
            Stop();
        }
    }

    protected internal override void OnDestroyed() => Stop();

    private void Begin(float start, float end, bool loops, Action? completed)
    {
        Stop();
        (_start, _end, _loops, _completed) = (start, end, loops, completed);
        Position = start;
        IsPlaying = true;
        CatchUp(start);
        Evaluate(start, start);
    }

    /// <summary>
    /// The actors may still be at their first step, when what comes before was skipped. Of each kind of clip on a track only
    /// the last one counts: it overrules those before it.
    /// </summary>
    private void CatchUp(float time)
    {
        foreach (var group in Groups)
        {
            foreach (var track in group.Tracks)
            {
                var last = track.Clips.Where(clip => clip.Lasts && clip.Start + clip.Length < time)
                    .GroupBy(static clip => clip.GetType(), (_, clips) => clips.MaxBy(static clip => clip.Start + clip.Length)!)
                    .OrderBy(static clip => clip.Start + clip.Length);
                foreach (var clip in last)
                {
                    if (group.Actor.IsAlive())
                        clip.PassOver(group.Actor);
                }
            }
        }
    }

    private void Evaluate(float from, float to)
    {
        foreach (var (actor, clip) in AllClips())
        {
            if (!IsPlaying)
                return;
            if (actor.IsAlive())
                clip.Evaluate(actor, from, to);
        }
    }

    private IEnumerable<(SceneObject? Actor, TimelineClip Clip)> AllClips()
    {
        foreach (var group in Groups)
        {
            foreach (var track in group.Tracks)
            {
                foreach (var clip in track.Clips)
                    yield return (group.Actor, clip);
            }
        }
    }
}
