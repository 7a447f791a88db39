namespace Fernhoof.Jobs;

/// <summary>Drives nails into a new shoe.</summary>
public class Hammer : PickingObject
{
    public HammerModel m_model = null!;

    private HorseShoeNail? m_collisionNail;

    /// <summary>It is in the middle of a stroke and takes no other nail.</summary>
    public bool isBusy => m_collisionNail is not null || m_model.m_isHammering;

    public void hammering(HorseShoeNail nail)
    {
        m_collisionNail = nail;
        playMotion(HammerModel.eMotion.push);
    }

    public void push()
    {
        HorseShoeNail? nail = m_collisionNail;
        m_collisionNail = null;
        nail?.push();
    }

    public void playMotion(HammerModel.eMotion motion) => m_model.playMotion(motion);
}
