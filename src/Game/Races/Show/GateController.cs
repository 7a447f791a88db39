/*
 * Plays the gate animations of a single stall, which rests in "Closed" from waking until its
 * manager calls it.
 */
using Engine.Rendering;

namespace Fernhoof.Races;

/// <summary>One stall of the start gate.</summary>
public class GateController(ModelAnimator animation) : Component
{
    public readonly ModelAnimator m_animation = animation;

    public void OnGateOpen() => m_animation.Play("Open");

    public void OnGateClose() => m_animation.Play("Close");

    protected override void OnWake() => m_animation.Play("Closed");
}
