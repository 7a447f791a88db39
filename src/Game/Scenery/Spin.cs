using System.Numerics;

namespace Fernhoof.Scenery;

/// <summary>Turns its object for ever, such as the sails of a mill.</summary>
public class Spin : Component
{
    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 m_degrees;

    protected override void OnUpdate() => Transform.LocalRotation *= Rotations.FromEuler(m_degrees * Time.Delta);
}
