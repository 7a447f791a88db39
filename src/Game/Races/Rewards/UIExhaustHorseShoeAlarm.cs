using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Tells that a set of horseshoes has had its last race.</summary>
public class UIExhaustHorseShoeAlarm : Component
{
    public Image m_icon = null!;

    public void initialize(int itemId)
    {
        Owner.SetActive(itemId > 0);
        if (itemId > 0)
            m_icon.Sprite = GameResourceHelper.getInstance().getItemSprite(itemId);
    }
}
