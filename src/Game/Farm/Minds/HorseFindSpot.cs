using System.Numerics;
using Engine.Behaviour;
using Engine.Navigation;

namespace Fernhoof.Farm;

/// <summary>Picks a place on the pasture that no other horse stands at or is going to. Fails without a pasture.</summary>
public sealed class HorseFindSpot : HorseTask
{
    private const float WorthAStep = 1f;
    private const int Tries = 12;

    public SharedValue<Vector3> target { get; init; } = new();

    /// <summary>Metres it goes at most; 0 for anywhere that is worth the walk.</summary>
    public float within { get; init; }

    protected override BehaviourStatus OnTick()
    {
        if (Tree.World.FindComponent<HorseMoveRegion>() is not { } region || NavigationGround.Of(Tree.World) is not { } ground)
            return BehaviourStatus.Failure;

        Vector3 from = horse.Transform.Position;
        for (int i = 0; i < Tries; i++)
        {
            Vector3 wish = within > 0f
                ? from + new Vector3(RandomSource.Current.Range(-within, within), 0f, RandomSource.Current.Range(-within, within))
                : region.getMovePosition(region.searchNextNodeIndex(from));
            if (Vector3.Distance(from, wish) > WorthAStep && ground.Grid.IsFree(wish) && !FarmEntityHelper.instance.isTaken(wish, horse))
            {
                target.Value = wish;
                return BehaviourStatus.Success;
            }
        }

        return BehaviourStatus.Failure;
    }
}
