namespace Engine.Animation.Skeletal;

/// <summary>
/// Some of the bones, such as a rider's, that can play clips of their own over what the whole body does. Where both play
/// gaits they keep step. Its clips fire no events.
/// </summary>
public sealed class PoseLayer
{
    private readonly PoseAnimator m_body;
    private readonly bool[] m_isMoved;
    private readonly BonePose[] m_pose;
    private readonly List<ClipState> m_states = [];
    private float m_releaseTime;
    private float m_released = -1;

    internal PoseLayer(PoseAnimator body, bool[] isMoved)
    {
        m_body = body;
        m_isMoved = isMoved;
        m_pose = new BonePose[isMoved.Length];
    }

    /// <summary>While false every operation does nothing and these bones follow the body.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>The clip started last; null while the bones follow the body.</summary>
    public ClipState? Current => m_states.Count > 0 ? m_states[^1] : null;

    /// <inheritdoc cref="PoseAnimator.Play"/>
    public ClipState? Play(string name, float? fade = null)
    {
        if (!Enabled || !m_body.Enabled || m_body.FindClip(name) is not { } clip)
            return null;

        bool isHeld = m_released < 0;
        m_released = -1;
        if (isHeld && Current is { } last && last.Clip == clip && clip.Loop && fade != 0)
            return last;

        var state = new ClipState(clip, fade ?? clip.Fade);
        m_states.Add(state);
        return state;
    }

    /// <summary>Lets the bones follow the body again within some seconds.</summary>
    public void Release(float fade = 0.3f)
    {
        if (m_states.Count == 0 || m_released >= 0)
            return;

        m_releaseTime = fade;
        m_released = 0;
    }

    internal void Update(float seconds)
    {
        if (m_released >= 0 && (m_released += seconds) >= m_releaseTime)
        {
            m_states.Clear();
            m_released = -1;
        }

        foreach (var state in m_states)
        {
            state.Faded += seconds;
            if (state.Clip.IsGait && m_body.Current is { Clip.IsGait: true } gait)
                state.Phase = gait.Phase;
            else
                state.Time += seconds * state.Speed;
        }

        int covering = m_states.FindLastIndex(static state => state.Weight >= 1);
        if (covering > 0)
            m_states.RemoveRange(0, covering);
    }

    /// <summary>Lays the layer's bones over the pose of the body.</summary>
    internal void Apply(BonePose[] body)
    {
        if (!Enabled)
            return;

        float held = m_released < 0 ? 1 : 1 - m_released / m_releaseTime;
        foreach (var state in m_states)
        {
            state.Clip.Sample(state.Time, m_pose);
            float weight = state.Weight * held;
            for (int bone = 0; bone < body.Length; bone++)
            {
                if (m_isMoved[bone])
                    body[bone] = BonePose.Mix(body[bone], m_pose[bone], weight);
            }
        }
    }
}
