/*
 * Lets the shoe snap into place when its model touches the catcher on the hoof.
 */
using Engine.Physics;
using Fernhoof.Scenery;

namespace Fernhoof.Jobs;

/// <summary>Notices when the new shoe has come to the hoof.</summary>
public class NewHorseShoeModel : Component, ITouchListener
{
    private bool m_isCollisioned;
    private HorseShoe? m_horseShoe;

    public void initialize(HorseShoe horseShoe) => m_horseShoe = horseShoe;

    public void OnTouchBegan(Collider other)
    {
        if (m_isCollisioned || m_horseShoe is null || other.Owner.Tag != nameof(eTag.NewHorseShoeCollider))
            return;

        // Set before snap, so that another touch during the slide starts no second move.
        m_isCollisioned = true;
        m_horseShoe.snap();
    }
}
