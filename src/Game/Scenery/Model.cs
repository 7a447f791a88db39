using System.Numerics;
using Engine.Animation.Skeletal;
using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>
/// What is seen of an entity: a model with its clips. Clips go by name; an unknown one plays nothing. While the animator is
/// off every wish is ignored.
/// </summary>
public class Model : PoolObject
{
    protected ModelAnimator? m_animationPlayer;
    private ClipState? m_anistate;

    /// <summary>Draws the model; null for one that is only a place, as in a race without a window.</summary>
    protected ModelRenderer? m_renderer { get; private set; }

    private PoseAnimator? activePose => m_animationPlayer is { Enabled: true } player ? player.Pose : null;

    /// <summary>Starts a clip with its own fade, or at once.</summary>
    public void setAnimation(string clipName, bool isImmediately) => play(clipName, isImmediately ? 0f : null);

    public void crossFade(string stateName, float speed)
    {
        assertName(stateName);
        if (play(stateName) is { } state)
            state.Speed = speed;
    }

    public void crossFadeDuration(string stateName, float fadeDuration)
    {
        assertName(stateName);
        play(stateName, fadeDuration);
    }

    /// <summary>Changes the speed of what plays, whatever the name; starts the clip when nothing plays yet.</summary>
    public void setAnimationSpeed(string stateName, float speed)
    {
        assertName(stateName);
        if (activePose is not null && (m_anistate ?? play(stateName)) is { } state)
            state.Speed = speed;
    }

    public void setAnimationSpeedAndTime(string stateName, float speed, float time)
    {
        assertName(stateName);
        if (play(stateName) is not { } state)
            return;

        state.Speed = speed;
        state.Time = time;
    }

    /// <summary>Seconds; 0 for an unknown clip.</summary>
    public float getAnimationLength(string clipName)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(clipName), "clipName is null or empty");
        return activePose?.FindClip(clipName)?.Duration ?? 0f;
    }

    /// <summary>Seconds into the clip that plays.</summary>
    public float getLastPositionPlaying() => m_anistate?.Time ?? 0f;

    public virtual void setAnimatorEnable(bool isOn)
    {
        if (m_animationPlayer is not null)
            m_animationPlayer.Enabled = isOn;
    }

    /// <summary>Plays walking and running clips as fast as the ground passes, so that hooves don't slide.</summary>
    public void matchGroundSpeed(float metresPerSecond)
    {
        if (activePose is not null && m_anistate is { Clip: { IsGait: true, Pace: > 0f } clip } state)
            state.Speed = metresPerSecond / clip.Pace;
    }

    /// <summary>Lets the legs step along a curve, see <see cref="PoseAnimator.Bend"/>.</summary>
    public void bend(float curve)
    {
        if (activePose is { } pose)
            pose.Bend += (curve - pose.Bend) * MathF.Min(Time.Delta * 8f, 1f);
    }

    protected override void OnWake()
    {
        m_renderer = GetComponent<ModelRenderer>();
        m_animationPlayer = GetComponent<ModelAnimator>();
        if (m_animationPlayer is not null)
            m_animationPlayer.Pose.Fired += clipEvent => onAnimationEvent(clipEvent.Name);
    }

    /// <summary>Puts on coat, silks or another set of colours, by the name that the model has for it.</summary>
    protected void wear(string? look)
    {
        if (look is not null)
            m_renderer?.Wear(look);
    }

    /// <summary>One colour of the model. Text that is no colour changes nothing.</summary>
    protected void setPaint(string name, string hexCode)
    {
        if (m_renderer is null || !Color.TryParse(hexCode, out Color colour))
            return;

        int slot = m_renderer.Model.FindPaint(name);
        if (slot >= 0)
            m_renderer.Paint[slot] = new Vector4(colour.R, colour.G, colour.B, m_renderer.Paint[slot].W);
    }

    /// <summary>A clip came to a moment that it marks, such as a snort.</summary>
    protected virtual void onAnimationEvent(string name)
    {
    }

    /// <summary>What a clip moves: here the whole body.</summary>
    protected virtual ClipState? start(string clipName, float? fade) => activePose?.Play(clipName, fade);

    private ClipState? play(string clipName, float? fade = null)
    {
        if (start(clipName, fade) is not { } state)
            return null;

        return m_anistate = state;
    }

    private static void assertName(string stateName)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(stateName), "stateName is null or empty");
    }
}
