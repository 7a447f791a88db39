using System.Numerics;

namespace Engine.Animation.Skeletal;

/// <summary>
/// Plays clips on one model: cross-fades, fires events and works out where every bone is.
/// Call <see cref="Update"/> once a frame, then read <see cref="Bones"/>.
/// </summary>
public sealed class PoseAnimator
{
    private readonly Dictionary<string, PoseClip> m_clips = [];
    private readonly List<ClipState> m_states = [];
    private readonly List<ClipEvent> m_fired = [];
    private readonly BonePose[] m_pose;
    private readonly BonePose[] m_mixed;
    private readonly Matrix4x4[] m_placed;
    private readonly ContactPoint[] m_soles;
    private readonly List<PoseLayer> m_layers = [];

    /// <param name="skeleton">Bones that the clips move.</param>
    /// <param name="clips">Where two share a name the first one wins.</param>
    /// <param name="soles">Points that may not sink into the ground; the whole model is lifted instead.</param>
    public PoseAnimator(Skeleton skeleton, IEnumerable<PoseClip> clips, ContactPoint[]? soles = null)
    {
        Skeleton = skeleton;
        Shape = BodyShape.Plain(skeleton);
        foreach (var clip in clips)
            m_clips.TryAdd(clip.Name, clip);

        m_soles = soles ?? [];
        m_pose = new BonePose[skeleton.Count];
        m_mixed = new BonePose[skeleton.Count];
        m_placed = new Matrix4x4[skeleton.Count];
        Bones = new Matrix4x4[skeleton.Count];
        PlaceBones();
    }

    /// <summary>An event of the newest clip; raised inside <see cref="Update"/>, after the bones have moved.</summary>
    public event Action<ClipEvent>? Fired;

    public Skeleton Skeleton { get; }

    /// <summary>Proportions; takes effect with the next update.</summary>
    public BodyShape Shape { get; set; }

    /// <summary>While false every operation does nothing and the pose is held.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The clip started last, or null.</summary>
    public ClipState? Current => m_states.Count > 0 ? m_states[^1] : null;

    /// <summary>
    /// For each bone the matrix that takes a vertex from the rest pose to where it is now, in the model's space.
    /// Row vectors, as everywhere in System.Numerics: transpose them for the shader.
    /// </summary>
    public Matrix4x4[] Bones { get; }

    /// <summary>How much hanging hair follows gravity now, 0 to 1.</summary>
    public float HairHang { get; private set; } = 0.7f;

    /// <summary>The clip of that name, or null.</summary>
    public PoseClip? FindClip(string name) => m_clips.GetValueOrDefault(name);

    /// <summary>
    /// Starts a clip with a cross-fade. A looping clip that is already the current one just plays on.
    /// </summary>
    /// <param name="name">Name of the clip.</param>
    /// <param name="fade">Seconds, 0 to switch at once, or null for the clip's own fade.</param>
    /// <returns>The playing clip, to read and set its speed and time; null when there is none of that name.</returns>
    public ClipState? Play(string name, float? fade = null)
    {
        if (!Enabled || !m_clips.TryGetValue(name, out var clip))
            return null;

        var last = Current;
        if (last != null && last.Clip == clip && clip.Loop && fade != 0)
            return last;

        var state = new ClipState(clip, last == null ? 0 : fade ?? Math.Max(clip.Fade, last.Clip.FadeOut));
        if (last != null && last.Clip.IsGait && clip.IsGait)
            state.Phase = last.Phase;
        if (state.FadeTime <= 0)
            m_states.Clear();
        m_states.Add(state);
        return state;
    }

    /// <summary>Lets the bones of these names play clips of their own.</summary>
    public PoseLayer AddLayer(Predicate<string> isMoved)
    {
        var layer = new PoseLayer(this, [.. Skeleton.Names.Select(name => isMoved(name))]);
        m_layers.Add(layer);
        return layer;
    }

    /// <summary>Moves on by some seconds, works out the pose and then raises the events that were passed.</summary>
    public void Update(float seconds)
    {
        if (!Enabled)
            return;

        m_fired.Clear();
        for (int i = m_states.Count - 1; i >= 0; i--)
            Advance(m_states[i], seconds);
        DropCovered();
        MixPose();
        foreach (var layer in m_layers)
        {
            layer.Update(seconds);
            layer.Apply(m_mixed);
        }

        PlaceBones();

        for (int i = 0; i < m_fired.Count; i++)
            Fired?.Invoke(m_fired[i]);
    }

    /// <summary>Where a point of the rest pose is now, in the model's space.</summary>
    public Vector3 Locate(in ContactPoint point) => Vector3.Transform(point.Position, Bones[point.Bone]);

    /// <summary>The turn and joint position of a bone now, in the model's space, without its scale.</summary>
    public Matrix4x4 PlacementOf(int bone) => m_placed[bone];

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
                m_fired.Add(item);
        }
    }

    private void DropCovered()
    {
        for (int i = m_states.Count - 1; i > 0; i--)
        {
            if (m_states[i].Weight < 1)
                continue;
            m_states.RemoveRange(0, i);
            return;
        }
    }

    private void MixPose()
    {
        if (m_states.Count == 0)
        {
            Array.Fill(m_mixed, BonePose.Rest);
            return;
        }

        m_states[0].Clip.Sample(m_states[0].Time, m_mixed);
        float hang = m_states[0].Clip.HairHang;
        for (int i = 1; i < m_states.Count; i++)
        {
            var state = m_states[i];
            float weight = state.Weight;
            state.Clip.Sample(state.Time, m_pose);
            for (int bone = 0; bone < m_mixed.Length; bone++)
                m_mixed[bone] = BonePose.Mix(m_mixed[bone], m_pose[bone], weight);
            hang = float.Lerp(hang, state.Clip.HairHang, weight);
        }

        HairHang = hang;
    }

    private void PlaceBones()
    {
        var parents = Skeleton.Parents;
        var joints = Shape.Joints;
        for (int i = 0; i < m_placed.Length; i++)
        {
            int parent = parents[i];
            var pose = m_mixed[i];
            var local = Matrix4x4.CreateFromQuaternion(pose.Turn == default ? Quaternion.Identity : pose.Turn);
            local.Translation = joints[i] - (parent < 0 ? Vector3.Zero : joints[parent]) + pose.Shift * Shape.Reach;
            m_placed[i] = parent < 0 ? local : local * m_placed[parent];
            Bones[i] = Matrix4x4.CreateTranslation(-Skeleton.Joints[i]) * Matrix4x4.CreateScale(Shape.Scales[i]) * m_placed[i];
        }

        float lowest = 0;
        foreach (var sole in m_soles)
            lowest = Math.Min(lowest, Locate(sole).Y);
        if (lowest >= 0)
            return;

        for (int i = 0; i < m_placed.Length; i++)
        {
            m_placed[i].M42 -= lowest;
            Bones[i].M42 -= lowest;
        }
    }
}
