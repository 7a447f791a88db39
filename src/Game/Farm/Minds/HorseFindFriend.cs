using System.Numerics;
using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>Picks a horse that stands still, and a place to greet it from. Fails when the horse is alone or all are busy.</summary>
public sealed class HorseFindFriend : HorseTask
{
    private const float Farthest = 16f;
    private const float GreetingDistance = 3f;

    /// <summary>The place to go to.</summary>
    public SharedValue<Vector3> target { get; init; } = new();

    /// <summary>Where the other one is, to look at it.</summary>
    public SharedValue<Vector3> friend { get; init; } = new();

    protected override BehaviourStatus OnTick()
    {
        Vector3 from = horse.Transform.Position;
        List<FarmHorse> friends = FarmEntityHelper.instance.horses.FindAll(other =>
            !ReferenceEquals(other, horse) && other.m_agent.Speed == 0f && Vector3.Distance(other.Transform.Position, from) < Farthest);
        if (ProbabilityHelper.getRand(friends) is not { } chosen)
            return BehaviourStatus.Failure;

        friend.Value = chosen.Transform.Position;
        Vector3 way = HorseAngles.direction(friend.Value, from);
        target.Value = friend.Value + (way * GreetingDistance);
        return BehaviourStatus.Success;
    }
}
