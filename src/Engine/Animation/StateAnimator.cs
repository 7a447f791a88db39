using Engine.Canvas;
using Engine.Objects;

namespace Engine.Animation;

/// <summary>
/// Plays one of several clips by name. Interface objects go by real time: a pause box stops game time, and its own opening
/// must still finish. What a clip's events unlock is never left locked: if the object is switched off in the middle of a
/// clip, the clip is brought to its end a frame later.
/// </summary>
public sealed class StateAnimator : Component
{
    private Clip? _clip;
    private float _time;
    private int _run;

    public Dictionary<string, Clip> States { get; init; } = [];

    /// <summary>The states that values of the integer parameter "motion" choose.</summary>
    public Dictionary<int, string> Motions { get; init; } = [];

    /// <summary>Played from the beginning, and after each clip that does not loop.</summary>
    public string? DefaultState { get; init; }

    public bool? IsUnscaled { get; set; }

    public float Speed { get; set; } = 1f;

    public string? State { get; private set; }

    public bool IsPlaying => _clip is not null;

    /// <summary>0 at the clip's start to 1 at its end; 1 when nothing plays.</summary>
    public float Progress => _clip is { Length: > 0f } clip ? Math.Clamp(_time / clip.Length, 0f, 1f) : 1f;

    public Action<string>? StateEntered { get; set; }

    public Action<string>? StateLeft { get; set; }

    /// <summary>From its start, whatever plays now. False for an unknown state, or while this is switched off.</summary>
    public bool Play(string state)
    {
        if (!Enabled || !States.TryGetValue(state, out var clip))
            return false;
        Leave();
        State = state;
        (_clip, _time) = (clip, 0f);
        _run++;
        clip.Pose(0f);
        StateEntered?.Invoke(state);
        Fire(clip, -1f, 0f);
        return true;
    }

    /// <summary>Goes to the end of what plays now; its events are called.</summary>
    public void Finish()
    {
        if (_clip is { Loops: false } clip)
            Advance(clip.Length - _time);
    }

    /// <summary>"motion" starts the state that <see cref="Motions"/> names for the value, unless that plays already.</summary>
    public void SetInteger(string name, int value)
    {
        if (name == "motion" && Motions.TryGetValue(value, out string? state) && !(IsPlaying && State == state))
            Play(state);
    }

    protected internal override void OnEnabled()
    {
        if (_clip is null && State is null && DefaultState is { } state)
            Play(state);
    }

    protected internal override void OnDisabled()
    {
        if (_clip is not { Loops: false })
            return;
        int run = _run;
        World.NextFrame(() =>
        {
            if (this.IsAlive() && run == _run && !IsActiveAndEnabled)
                Finish();
        });
    }

    protected internal override void OnUpdate()
    {
        if (_clip is not null)
            Advance((IsUnscaled ?? Transform is RectTransform ? Time.UnscaledDelta : Time.Delta) * Speed);
    }

    private void Advance(float delta)
    {
        var clip = _clip!;
        int run = _run;
        float before = _time;
        _time += delta;
        float shown = MathF.Min(_time, clip.Length);
        clip.Pose(shown);
        Fire(clip, before, shown);
        if (_time < clip.Length || run != _run)
            return;

        if (clip.Loops && clip.Length > 0f)
        {
            _time %= clip.Length;
            Fire(clip, -1f, _time);
            return;
        }
        _clip = null;
        if (DefaultState is { } next && next != State)
            Play(next);
    }

    /// <summary>An event may start another state; the rest of this clip's events are still due, or a lock might stay.</summary>
    private void Fire(Clip clip, float after, float until)
    {
        foreach (var call in clip.EventsBetween(after, until))
            World.Guard(this, _ => call());
    }

    private void Leave()
    {
        if (State is not { } state)
            return;
        (State, _clip) = (null, null);
        StateLeft?.Invoke(state);
    }
}
