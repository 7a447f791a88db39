using System.Numerics;
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Farm;

public partial class FoalModel : Model
{
    public BoxCollider m_bodyCollider = null!;

    /// <summary>Where the feeding bottle sits.</summary>
    public SceneObject m_milkPoint = null!;

    public Vector3 m_scale = Vector3.One;

    /// <summary>Where the foal can be stroked.</summary>
    public BoxCollider bodyCollider => m_bodyCollider;

    public Vector3 scaleSave => m_scale;

    /// <summary>The coat, by the name that the model has for it.</summary>
    public void UpdateTextureHorse(string? look) => wear(look);

    /// <summary>Mane and tail.</summary>
    public void UpdateColorHair(string hexCode)
    {
        setPaint("Mane", hexCode);
        setPaint("Tail", hexCode);
    }

    public void resetScale() => Transform.LocalScale = m_scale;

    public void SetAnimation(string name) => setAnimation(name, false);

    public void copyMilkPointTransform(SceneObject target)
    {
        target.Transform.Position = m_milkPoint.Transform.Position;
        target.Transform.Rotation = m_milkPoint.Transform.Rotation;
        target.Transform.LocalScale = m_milkPoint.Transform.LocalScale;
    }
}
