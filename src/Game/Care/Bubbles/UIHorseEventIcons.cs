using System.Collections;
using System.Numerics;

namespace Fernhoof;

/// <summary>The bubbles over all horses that are on the farm.</summary>
public class UIHorseEventIcons : Component, IFarmOverlayPart
{
    // Units of the canvas.
    private const float BubbleSize = 74f;
    private const float LiftSpeed = 260f;

    private readonly List<UIHorseEventIcon> m_icons = [];
    private readonly List<Vector2> m_places = [];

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

    /// <summary>The nearest horse has its bubble where it belongs; others make room upwards.</summary>
    protected override void OnLateUpdate()
    {
        m_places.Clear();
        for (int i = Owner.Children.Count - 1; i >= 0; i--)
        {
            if (Owner.Children[i].GetComponent<UIHorseEventIcon>() is not { isBubbleSeen: true } icon)
                continue;

            Vector2 place = icon.Rect().AnchoredPosition;
            float lift = 0f;
            foreach (Vector2 taken in m_places.OrderBy(static taken => taken.Y))
            {
                if (MathF.Abs(taken.X - place.X) < BubbleSize && MathF.Abs(taken.Y - place.Y - lift) < BubbleSize)
                    lift = taken.Y + BubbleSize - place.Y;
            }

            float step = LiftSpeed * Time.UnscaledDelta;
            icon.lift += Math.Clamp(lift - icon.lift, -step, step);
            m_places.Add(place with { Y = place.Y + lift });
        }
    }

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
