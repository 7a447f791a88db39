using System.Numerics;
using Engine.Physics;

namespace Fernhoof.Farm;

/// <summary>A patch of the pasture that a horse may choose to walk to.</summary>
public class HorseMoveRegionNode : Component
{
    public float m_radius { get; private set; }

    public int m_x { get; private set; }

    public int m_y { get; private set; }

    public void initialize(int column, int row)
    {
        (m_x, m_y) = (column, row);
        m_radius = GetComponent<SphereCollider>()?.Radius ?? 0f;
    }

    /// <summary>Any place on the patch.</summary>
    public Vector3 getMovePosition() => Transform.Position
        + new Vector3(RandomSource.Current.Range(-m_radius, m_radius), 0f, RandomSource.Current.Range(-m_radius, m_radius));
}
