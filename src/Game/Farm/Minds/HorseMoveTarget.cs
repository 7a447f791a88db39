using System.Numerics;

namespace Fernhoof.Farm;

/// <summary>Comes when it is called, and tells when it is there.</summary>
public sealed class HorseMoveTarget : HorseWalkTask
{
    private const float NearEnough = 2f;

    /// <summary>Run once on arrival; not when the horse gave up on the way.</summary>
    public Action? cbArrived { get; set; }

    protected override bool isNearEnough() => Vector3.Distance(horse.Transform.Position, target.Value) <= NearEnough;

    protected override void onArrived()
    {
        var arrived = cbArrived;
        cbArrived = null;
        arrived?.Invoke();
    }
}
