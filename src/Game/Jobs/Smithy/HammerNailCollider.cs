/*
 * Hands a touched nail to the hammer, at first contact or while the contact lasts.
 */
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>The hammer's head finds a nail. Each nail is struck once.</summary>
public class HammerNailCollider : Component, ITouchListener
{
    public Hammer m_hammer = null!;

    private readonly HashSet<int> m_collisionNails = [];

    public void OnTouchBegan(Collider other) => OnTouchStayed(other);

    public void OnTouchStayed(Collider other)
    {
        // Add comes last: a nail touched while the hammer is busy stays unmarked and can be struck
        // later.
        if (other.Owner.Tag == nameof(eTag.HorseShoeNail) && !m_hammer.isBusy && other.GetComponent<HorseShoeNail>() is { } nail && m_collisionNails.Add(nail.index))
            m_hammer.hammering(nail);
    }
}
