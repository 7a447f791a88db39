using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>Worn by the told story: what its moments set off.</summary>
public class UINarrative : Component
{
    /// <summary>The story is over, skipped or not.</summary>
    public event Action? m_endAnimation;

    public void onEndAnimationEvent() => m_endAnimation?.Invoke();

    public void onPlayBusSfx() => GameSoundHelper.post(eSfxId.Narrative_Bus);
}
