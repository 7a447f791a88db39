using Engine.Behaviour;
using Fernhoof.Horses;

namespace Fernhoof.Farm;

/// <summary>Begins a move on the spot, and tells how long it takes.</summary>
public sealed class HorseSetAnimation(eHorseAnimation animation) : HorseTask
{
    public eHorseAnimation eAnimaition { get; } = animation;

    /// <summary>Receives the length of the move in seconds, for a wait after this.</summary>
    public SharedValue<float> waitAnmationTime { get; init; } = new();

    protected override void OnStart()
    {
        aiPath.Stop();
        playAnimation(eAnimaition);
        waitAnmationTime.Value = horse.getAnimationLength(HorseAnimation.findClipName(eAnimaition));
    }

    protected override BehaviourStatus OnTick() => BehaviourStatus.Success;
}
