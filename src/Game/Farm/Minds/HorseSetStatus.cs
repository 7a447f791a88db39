using Engine.Behaviour;

namespace Fernhoof.Farm;

/// <summary>The horse has done what it was told, and lives on as it likes.</summary>
public sealed class HorseSetStatus(FarmHorse.HorseCameraStatus status) : HorseTask
{
    public SharedValue<int> horseStatus { get; init; } = new();

    protected override BehaviourStatus OnTick()
    {
        horseStatus.Value = (int)status;
        return BehaviourStatus.Success;
    }
}
