using System.Globalization;

namespace Fernhoof;

/// <summary>A chest that tells how many places of the chest store are taken, and shuts and opens when it is touched.</summary>
public class UIFarmChestOpen : Component
{
    // These two get their chests by themselves.
    private const int FreeSlots = 2;

    public StateAnimator m_animator = null!;
    public Label m_count = null!;

    private eMotion m_motion = eMotion.Normal;

    public enum eMotion
    {
        None,
        Normal,
        Open,
        Close,
    }

    public void setMotion(eMotion motion, bool isImmediately)
    {
        m_motion = motion;
        m_animator.SetInteger("motion", (int)motion);
        if (isImmediately)
            m_animator.Finish();
    }

    public void setCount()
    {
        if (ItemHelper.instance.findBuildingByType(eFarmHouse.Box) is not { } store)
            return;

        m_count.Text = string.Create(CultureInfo.InvariantCulture, $"{store.findNotEmptySlotCount() - FreeSlots}/{store.slotList.Count - FreeSlots}");
    }

    public void onClick() => setMotion(m_motion == eMotion.Open ? eMotion.Close : eMotion.Open, isImmediately: false);

    protected override void OnEnabled()
    {
        setMotion(m_motion, isImmediately: true);
        setCount();
    }
}
