/*
 * Gives farm tasks their horse, its path agent and a way to start a clip. The horse is looked up
 * once, on waking, so an owner without a FarmHorse fails there and not in a later tick.
 */
using Engine.Behaviour;
using Engine.Navigation;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>Something that a farm horse does by itself.</summary>
public abstract class HorseTask : ActionTask
{
    protected FarmHorse horse { get; private set; } = null!;

    protected PathAgent aiPath => horse.m_agent;

    protected override void OnWake() => horse = Owner.GetComponent<FarmHorse>()
        ?? throw new InvalidOperationException($"'{Owner.Path}' is no farm horse.");

    protected void playAnimation(eHorseAnimation animation)
    {
        horse.stopCoroutine();
        horse.setAnimation(HorseAnimation.findClipName(animation), false);
    }
}
