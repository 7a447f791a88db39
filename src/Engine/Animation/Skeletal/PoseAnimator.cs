using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>
/// Plays clips on one model: cross-fades, fires events and works out where every bone is.
/// Call <see cref="Update"/> once a frame, then read <see cref="Bones"/>.
/// </summary>
public sealed class PoseAnimator
{
    private readonly Dictionary<string, PoseClip> _clips = [];
    private readonly List<ClipState> _states = [];
    private readonly List<ClipEvent> _fired = [];
    private readonly BonePose[] _pose;
    private readonly BonePose[] _mixed;
    private readonly Matrix4x4[] _placed;
    private readonly ContactPoint[] _soles;
    private readonly List<PoseLayer> _layers = [];
    private readonly bool[] _isLeg;

    /// <param name="skeleton">Bones that the clips move.</param>
    /// <param name="clips">Where two share a name the first one wins.</param>
    /// <param name="soles">Points that may not sink into the ground; the whole model is lifted instead.</param>
    public PoseAnimator(Skeleton skeleton, IEnumerable<PoseClip> clips, ContactPoint[]? soles = null)
    {
        Skeleton = skeleton;
        Shape = BodyShape.Plain(skeleton);
        foreach (var clip in clips)
            _clips.TryAdd(clip.Name, clip);

        _soles = soles ?? [];
        _isLeg = FindLegs(skeleton, _soles);
        _pose = new BonePose[skeleton.Count];
        _mixed = new BonePose[skeleton.Count];
        _placed = new Matrix4x4[skeleton.Count];
        Bones = new Matrix4x4[skeleton.Count];
        PlaceBones();
    }

    /// <summary>An event of the newest clip; raised inside <see cref="Update"/>, after the bones have moved.</summary>
    public event Action<ClipEvent>? Fired;

    public Skeleton Skeleton { get; }

    /// <summary>Proportions; takes effect with the next update.</summary>
    public BodyShape Shape { get; set; }

    /// <summary>
    /// How tight the way turns to the right, as one divided by its radius in metres; negative to the left. The legs step along
    /// that curve: on a straight line their feet would slide.
    /// </summary>
    public float Bend { get; set; }

    /// <summary>While false every operation does nothing and the pose is held.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The clip started last, or null.</summary>
    public ClipState? Current => _states.Count > 0 ? _states[^1] : null;

    /// <summary>
    /// For each bone the matrix that takes a vertex from the rest pose to where it is now, in the model's space.
    /// Row vectors, as everywhere in System.Numerics: transpose them for the shader.
    /// </summary>
    public Matrix4x4[] Bones { get; }

    /// <summary>How much hanging hair follows gravity now, 0 to 1.</summary>
    public float HairHang { get; private set; } = 0.7f;

    /// <summary>The clip of that name, or null.</summary>
    public PoseClip? FindClip(string name) => _clips.GetValueOrDefault(name);

    /// <summary>
    /// Starts a clip with a cross-fade. A looping clip that is already the current one just plays on.
    /// </summary>
    /// <param name="name">Name of the clip.</param>
    /// <param name="fade">Seconds, 0 to switch at once, or null for the clip's own fade.</param>
    /// <returns>The playing clip, to read and set its speed and time; null when there is none of that name.</returns>
    public ClipState? Play(string name, float? fade = null)
    {
        if (!Enabled || !_clips.TryGetValue(name, out var clip))
            return null;

        var last = Current;
        if (last != null && last.Clip == clip && clip.Loop && fade != 0)
            return last;

        var state = new ClipState(clip, last == null ? 0 : fade ?? Math.Max(clip.Fade, last.Clip.FadeOut));
        // Also after a moment on the spot, while the last steps still fade.
        if (clip.IsGait && _states.FindLast(static other => other.Clip.IsGait) is { } steps)
            state.Phase = steps.Phase;
        if (state.FadeTime <= 0)
            _states.Clear();
        _states.Add(state);
        return state;
    }

    /// <summary>Lets the bones of these names play clips of their own.</summary>
    public PoseLayer AddLayer(Predicate<string> isMoved)
    {
        var layer = new PoseLayer(this, [.. Skeleton.Names.Select(name => isMoved(name))]);
        _layers.Add(layer);
        return layer;
    }

    /// <summary>Moves on by some seconds, works out the pose and then raises the events that were passed.</summary>
    public void Update(float seconds)
    {
        if (!Enabled)
            return;

        _fired.Clear();
        for (int i = _states.Count - 1; i >= 0; i--)
            Advance(_states[i], seconds);
        DropCovered();
        MixPose();
        foreach (var layer in _layers)
        {
            layer.Update(seconds);
            layer.Apply(_mixed);
        }

        PlaceBones();

        for (int i = 0; i < _fired.Count; i++)
            Fired?.Invoke(_fired[i]);
    }

    /// <summary>Where a point of the rest pose is now, in the model's space.</summary>
    public Vector3 Locate(in ContactPoint point) => Vector3.Transform(point.Position, Bones[point.Bone]);

    /// <summary>The turn and joint position of a bone now, in the model's space, without its scale.</summary>
    public Matrix4x4 PlacementOf(int bone) => _placed[bone];

    private void Advance(ClipState state, float seconds)
    {
        state.Faded += seconds;
        bool newest = state == Current;
        if (!newest && state.Clip.IsGait && Current!.Clip.IsGait)
        {
            state.Phase = Current.Phase;
            return;
        }

        float before = state.Time, step = seconds * state.Speed;
        state.Time = before + step;
        if (newest && step > 0)
            CollectEvents(state.Clip, before, before + step);
    }

    private void CollectEvents(PoseClip clip, float from, float to)
    {
        if (!clip.Loop && from >= clip.Duration)
            return;

        // After a long hitch each event is told once, not once for every cycle missed.
        to = Math.Min(to, from + clip.Duration);
        foreach (var item in clip.Events)
        {
            bool passed = (item.Time >= from && item.Time < to) || (clip.Loop && item.Time + clip.Duration < to);
            bool atEnd = !clip.Loop && to >= clip.Duration && item.Time >= clip.Duration;
            if (passed || atEnd)
                _fired.Add(item);
        }
    }

    private void DropCovered()
    {
        for (int i = _states.Count - 1; i > 0; i--)
        {
            if (_states[i].Weight < 1)
                continue;
            _states.RemoveRange(0, i);
            return;
        }
    }

    private void MixPose()
    {
        if (_states.Count == 0)
        {
            Array.Fill(_mixed, BonePose.Rest);
            return;
        }

        _states[0].Clip.Sample(_states[0].Time, _mixed);
        float hang = _states[0].Clip.HairHang;
        for (int i = 1; i < _states.Count; i++)
        {
            var state = _states[i];
            float weight = state.Weight;
            state.Clip.Sample(state.Time, _pose);
            for (int bone = 0; bone < _mixed.Length; bone++)
                _mixed[bone] = BonePose.Mix(_mixed[bone], _pose[bone], weight);
            hang = float.Lerp(hang, state.Clip.HairHang, weight);
        }

        HairHang = hang;
    }

    // The topmost bones that carry one foot only.
    private static bool[] FindLegs(Skeleton skeleton, ContactPoint[] soles)
    {
        int[] feet = new int[skeleton.Count];
        foreach (int foot in soles.Select(static sole => sole.Bone).Distinct())
        {
            for (int bone = foot; bone >= 0; bone = skeleton.Parents[bone])
                feet[bone]++;
        }
        return [.. feet.Select((count, bone) => count == 1 && skeleton.Parents[bone] >= 0 && feet[skeleton.Parents[bone]] > 1)];
    }

    private void PlaceBones()
    {
        // Radians; further out a leg would look broken.
        const float Widest = 0.45f;
        var parents = Skeleton.Parents;
        var joints = Shape.Joints;
        for (int i = 0; i < _placed.Length; i++)
        {
            int parent = parents[i];
            var pose = _mixed[i];
            var local = Matrix4x4.CreateFromQuaternion(pose.Turn == default ? Quaternion.Identity : pose.Turn);
            if (Bend != 0f && _isLeg[i])
                local *= Matrix4x4.CreateRotationY(Math.Clamp(Bend * joints[i].Z, -Widest, Widest));
            local.Translation = joints[i] - (parent < 0 ? Vector3.Zero : joints[parent]) + pose.Shift * Shape.Reach;
            _placed[i] = parent < 0 ? local : local * _placed[parent];
            Bones[i] = Matrix4x4.CreateTranslation(-Skeleton.Joints[i]) * Matrix4x4.CreateScale(Shape.Scales[i]) * _placed[i];
        }

        float lowest = 0;
        foreach (var sole in _soles)
            lowest = Math.Min(lowest, Locate(sole).Y);
        if (lowest >= 0)
            return;

        for (int i = 0; i < _placed.Length; i++)
        {
            _placed[i].M42 -= lowest;
            Bones[i].M42 -= lowest;
        }
    }
}
