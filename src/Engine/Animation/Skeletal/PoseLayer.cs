namespace Engine.Animation.Skeletal;

/// <summary>
/// Some of the bones, such as a rider's, that can play clips of their own over what the whole body does. Where both play
/// gaits they keep step. Its clips fire no events.
/// </summary>
public sealed class PoseLayer
{
    private readonly PoseAnimator _body;
    private readonly bool[] _isMoved;
    private readonly BonePose[] _pose;
    private readonly List<ClipState> _states = [];
    private float _releaseTime;
    private float _released = -1;

    internal PoseLayer(PoseAnimator body, bool[] isMoved)
    {
        _body = body;
        _isMoved = isMoved;
        _pose = new BonePose[isMoved.Length];
    }

    /// <summary>While false every operation does nothing and these bones follow the body.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The clip started last; null while the bones follow the body.</summary>
    public ClipState? Current => _states.Count > 0 ? _states[^1] : null;

    /// <inheritdoc cref="PoseAnimator.Play"/>
    public ClipState? Play(string name, float? fade = null)
    {
        if (!Enabled || !_body.Enabled || _body.FindClip(name) is not { } clip)
            return null;

        bool isHeld = _released < 0;
        _released = -1;
        if (isHeld && Current is { } last && last.Clip == clip && clip.Loop && fade != 0)
            return last;

        var state = new ClipState(clip, fade ?? clip.Fade);
        _states.Add(state);
        return state;
    }

    /// <summary>Lets the bones follow the body again within some seconds.</summary>
    public void Release(float fade = 0.3f)
    {
        if (_states.Count == 0 || _released >= 0)
            return;

        _releaseTime = fade;
        _released = 0;
    }

    internal void Update(float seconds)
    {
        if (_released >= 0 && (_released += seconds) >= _releaseTime)
        {
            _states.Clear();
            _released = -1;
        }

        foreach (var state in _states)
        {
            state.Faded += seconds;
            if (state.Clip.IsGait && _body.Current is { Clip.IsGait: true } gait)
                state.Phase = gait.Phase;
            else
                state.Time += seconds * state.Speed;
        }

        int covering = _states.FindLastIndex(static state => state.Weight >= 1);
        if (covering > 0)
            _states.RemoveRange(0, covering);
    }

    /// <summary>Lays the layer's bones over the pose of the body.</summary>
    internal void Apply(BonePose[] body)
    {
        if (!Enabled)
            return;

        float held = _released < 0 ? 1 : 1 - _released / _releaseTime;
        foreach (var state in _states)
        {
            state.Clip.Sample(state.Time, _pose);
            float weight = state.Weight * held;
            for (int bone = 0; bone < body.Length; bone++)
            {
                if (_isMoved[bone])
                    body[bone] = BonePose.Mix(body[bone], _pose[bone], weight);
            }
        }
    }
}
