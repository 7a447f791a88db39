/*
 * Shows how a race went as one of three pictures. A caller tells it an icon id and an outcome, and
 * it changes its picture when that id is its own.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UIRaceTabDicision : Component
{
    public Image m_icon = null!;

    public int id { get; set; }

    /// <summary>Only for the icon with this id.</summary>
    public void setDecision(int iconId, eTabDicision kind)
    {
        if (iconId != id)
            return;

        // Good and Bad have pictures of their own; any other kind gets the start picture.
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(kind switch
        {
            eTabDicision.Good => eResource.icon_race_good,
            eTabDicision.Bad => eResource.icon_race_bad,
            _ => eResource.icon_race_start,
        });
    }

    internal static UIRaceTabDicision build()
    {
        Image icon = Ui.icon("Tap", new RectTransform { SizeDelta = new(36f) }, null);
        return icon.Owner.Add(new UIRaceTabDicision { m_icon = icon });
    }
}
