using System.Collections;

namespace Fernhoof;

/// <summary>The bubbles over all horses that are on the farm.</summary>
public class UIHorseEventIcons : Component, IFarmOverlayPart
{
    private readonly List<UIHorseEventIcon> m_icons = [];

    private static List<FarmHorse> horses => FarmEntityHelper.isNullInstance() ? [] : FarmEntityHelper.instance.horses;

    public void initializePart() => load();

    public void recvMessage(eMessageUI message, object? data)
    {
        foreach (UIHorseEventIcon icon in m_icons.ToArray())
            icon.OrNull()?.recvMessage(message, data);
    }

    /// <summary>Horses come to the farm after its screen, and whenever a new one is theirs.</summary>
    protected override void OnUpdate()
    {
        if (horses.Count != m_icons.Count)
            load();
    }

    protected override void OnEnabled() => StartRoutine(coSort());

    /// <summary>The bubble of a horse that is nearer lies over those behind it.</summary>
    private IEnumerator coSort()
    {
        yield return null;
        while (true)
        {
            int place = 0;
            foreach (UIHorseEventIcon icon in m_icons.Where(static icon => icon.IsAlive()).OrderBy(static icon => isSeen(icon) ? 0 : 1).ThenByDescending(getDepth).ToArray())
                icon.Owner.SiblingIndex = place++;
            yield return Wait.Seconds(1f);
        }
    }

    private static FarmHorse? findHorse(UIHorseEventIcon icon) => horses.Find(horse => horse.horseUuid == icon.itemUuid).OrNull();

    private static bool isSeen(UIHorseEventIcon icon) => findHorse(icon)?.Owner.ActiveInHierarchy == true;

    private static float getDepth(UIHorseEventIcon icon) => findHorse(icon)?.Transform.LocalPosition.Z ?? 0f;

    private void load()
    {
        foreach (UIHorseEventIcon icon in m_icons)
            icon.OrNull()?.Owner.Destroy();
        m_icons.Clear();
        foreach (FarmHorse horse in horses)
        {
            if (GameResourceHelper.getInstance().instantateNotPool<UIHorseEventIcon>((int)eResource.UIHorseEventIcon) is not { } icon)
                return;

            UIHelper.setParent(Owner, icon.Owner, SetParentOption.notFullAndReset());
            icon.initialize(new UIHorseEventIconData { resourceId = eResource.UIHorseEventIcon, horseUuid = horse.horseUuid, positionDummy = horse.eventIconDummy });
            icon.open();
            m_icons.Add(icon);
        }
    }
}
