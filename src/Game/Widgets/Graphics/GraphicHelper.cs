using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;

namespace MurvexHelper;

/// <summary>Help with objects in the scene and with what the pointer meets there.</summary>
public static partial class GraphicHelper
{
    /// <summary>Whether the pointer is over the collider, and where on it.</summary>
    public static bool getPickingPoint(Camera camera, Collider collider, out Vector3 point)
    {
        bool isHit = collider.Raycast(camera.ScreenRay(InputState.Current.Pointer), out RayHit hit);
        point = hit.Point;
        return isHit;
    }

    public static bool isPicking(Camera camera, Collider collider) => getPickingPoint(camera, collider, out _);

    public static bool isInCamera(Camera camera, SceneObject seen) => camera.Sees(seen.Transform.Position);

    /// <summary>The place under the pointer at a depth of the world, for scenes seen along the z axis.</summary>
    public static Vector3 mouseToWorldPosition(Camera camera, float originalZ)
    {
        float depth = MathF.Abs(MathF.Round(camera.Transform.Position.Z - originalZ, MidpointRounding.ToEven));
        Vector3 place = (Camera.Main ?? camera).ScreenToWorld(new Vector3(InputState.Current.Pointer, depth));
        return place with { Z = originalZ };
    }

    public static bool isPointerOverUi() => World.Current.Canvases.Pointer.IsOverInterface;

    /// <summary>
    /// Puts a child under a parent, or at the top with null. It stays where it is seen, except for what is reset.
    /// </summary>
    public static void setParent(
        SceneObject? parent, SceneObject child, bool resetLocalPosition = true, bool resetLocalRotation = true, bool resetLocalScale = true)
    {
        child.SetParent(parent);
        if (parent is null)
            return;

        if (resetLocalPosition)
            child.Transform.LocalPosition = Vector3.Zero;
        if (resetLocalRotation)
            child.Transform.LocalRotation = Quaternion.Identity;
        if (resetLocalScale)
            child.Transform.LocalScale = Vector3.One;
    }

    /// <summary>Only direct children; switched-off ones too.</summary>
    public static SceneObject? findInChildWithTag(SceneObject parent, string tag) =>
        parent.Children.FirstOrDefault(child => child.Tag == tag);

    /// <summary>All below, the first child's own children before the second child.</summary>
    public static SceneObject? findInChildsWithTag(SceneObject parent, string tag) =>
        parent.Tree().Skip(1).FirstOrDefault(child => child.Tag == tag);

    /// <summary>Of the object and all below it.</summary>
    public static void setLayer(SceneObject top, int layer)
    {
        foreach (SceneObject each in top.Tree())
            each.Layer = layer;
    }
}
