using System.Numerics;

namespace Fernhoof.Scenery;

/// <summary>A thing that is only there to be seen, such as a building that the player has put up.</summary>
public class Props : PoolObject
{
    public Vector3 m_scale = Vector3.One;

    public void resetScale() => Transform.LocalScale = m_scale;
}
