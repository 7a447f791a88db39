using System.Numerics;
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>Puts a tool together that rubs, scrapes or rakes.</summary>
internal static class ToolTemplate
{
    /// <param name="tool">What the player holds.</param>
    /// <param name="look">What is seen.</param>
    /// <param name="hold">Where it can be taken up.</param>
    /// <param name="edge">What works.</param>
    /// <param name="edgePlace">Where that is on the tool.</param>
    /// <param name="edgeSize">As deep as the work may be behind the tool.</param>
    /// <param name="effect">What is seen and heard of the work.</param>
    /// <param name="worksOn">What it has an effect on.</param>
    public static SceneObject build(
        PickingObject tool, SceneObject look, BoxCollider hold, ScratchCollider edge, Vector3 edgePlace, Vector3 edgeSize, WorkEffect effect, params eTag[] worksOn)
    {
        tool.m_pickCollider = look.Add(hold);
        var point = new SceneObject("Edge", new Transform { LocalPosition = edgePlace }) { Components = [new BoxCollider { Size = edgeSize }, edge] };
        edge.m_scratchPoint = tool.m_workPoint = point;
        edge.m_collisionDatas.AddRange(worksOn.Select(static tag => new ScratchCollider.CollisionData { tag = tag }));
        edge.m_effect = effect;
        return new SceneObject(tool.GetType().Name) { Components = [tool], Children = [look, point, effect] };
    }
}
