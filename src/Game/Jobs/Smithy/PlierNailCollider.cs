/*
 * Passes a touched nail to the pliers, at first contact or during a lasting one.
 */
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>The jaws find a nail. Each nail is gripped once.</summary>
public class PlierNailCollider : Component, ITouchListener
{
    public Plier m_plier = null!;

    private readonly HashSet<int> m_collisionNails = [];

    public void OnTouchBegan(Collider other) => OnTouchStayed(other);

    public void OnTouchStayed(Collider other)
    {
        // The number is stored only once the pliers are free, so a nail met too early gets another
        // chance.
        if (other.Owner.Tag == nameof(eTag.HorseShoeNail) && !m_plier.isBusy && other.GetComponent<HorseShoeNail>() is { } nail && m_collisionNails.Add(nail.index))
            m_plier.grip(nail);
    }
}
