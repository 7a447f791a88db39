namespace Fernhoof.Jobs;

/// <summary>Pulls nails out of a worn shoe.</summary>
public class Plier : PickingObject
{
    public PlierModel m_model = null!;

    private HorseShoeNail? m_collisionNail;

    /// <summary>It has a nail between its jaws and takes no other.</summary>
    public bool isBusy => m_collisionNail is not null || m_model.isGripping;

    public void grip(HorseShoeNail nail)
    {
        m_collisionNail = nail;
        m_model.reach = nail.Transform.Position - workPosition;
        playMotion(PlierModel.eMotion.grip);
        if (Debugx.isActive)
            Logx.trace("Nail Collider {0}", nail.Owner.Name);
    }

    public void pull()
    {
        HorseShoeNail? nail = m_collisionNail;
        m_collisionNail = null;
        nail?.pulledOut();
    }

    public void playMotion(PlierModel.eMotion motion) => m_model.playMotion(motion);
}
