/*
 * Keeps one bubble for each horse on the farm and passes messages on to them. OnUpdate compares
 * the two counts, and a difference makes load destroy all bubbles and build them again from the
 * current horses.
 */
namespace Fernhoof;

/// <summary>The bubbles over all horses that are on the farm.</summary>
public class UIHorseEventIcons : Component, IFarmOverlayPart
{
    private readonly List<UIHorseEventIcon> m_icons = [];

    private static List<FarmHorse> horses => FarmEntityHelper.isNullInstance() ? [] : FarmEntityHelper.instance.horses;

    public void initializePart() => load();

    public void recvMessage(eMessageUI message, object? data)
    {
        // Walks over a copy, so a bubble's reaction may change m_icons without breaking the loop.
        foreach (UIHorseEventIcon icon in m_icons.ToArray())
            icon.OrNull()?.recvMessage(message, data);
    }

    /// <summary>Horses come to the farm after its screen, and whenever a new one is theirs.</summary>
    protected override void OnUpdate()
    {
        if (horses.Count != m_icons.Count)
            load();
    }

    private void load()
    {
        foreach (UIHorseEventIcon icon in m_icons)
            icon.OrNull()?.Owner.Destroy();
        m_icons.Clear();
        foreach (FarmHorse horse in horses)
        {
            // Giving up here leaves fewer bubbles than horses, so the next update sees the
            // difference and tries again.
            if (GameResourceHelper.getInstance().instantateNotPool<UIHorseEventIcon>((int)eResource.UIHorseEventIcon) is not { } icon)
                return;

            UIHelper.setParent(Owner, icon.Owner, SetParentOption.notFullAndReset());
            icon.initialize(new UIHorseEventIconData { resourceId = eResource.UIHorseEventIcon, horseUuid = horse.horseUuid, positionDummy = horse.eventIconDummy });
            icon.open();
            m_icons.Add(icon);
        }
    }
}
