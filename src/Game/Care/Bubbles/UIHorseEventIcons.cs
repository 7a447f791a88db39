using System.Collections;
using System.Numerics;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Care;

/// <summary>The bubbles over all horses that are on the farm.</summary>
public class UIHorseEventIcons : Component, IFarmOverlayPart
{
    /// <summary>Of a bubble's middle above its place, in units of the canvas.</summary>
    public const float BubbleHeight = 26f;

    // Units of the canvas.
    private const float BubbleSize = 74f;
    private const float ShiftSpeed = 260f;

    /// <summary>Seconds between two looks at what else is on the screen.</summary>
    private const float LookTime = 0.5f;

    /// <summary>
    /// Where a bubble may go when its own place is taken, in quarters of its size: the nearest first, so that it is still
    /// seen whose it is. Aside counts as a little nearer than up, where the bars of the screen are, or down over its horse.
    /// </summary>
    private static readonly Vector2[] s_ways =
    [
        .. from x in Enumerable.Range(-16, 33)
           from y in Enumerable.Range(-12, 21)
           where x != 0 || y != 0
           orderby new Vector2(x, y * 1.25f).Length(), y descending, x descending
           select new Vector2(x, y) * ((BubbleSize + 1f) / 4f),
    ];

    private readonly List<UIHorseEventIcon> m_icons = [];
    private readonly List<Vector2> m_places = [];
    private readonly ScreenRoom m_room = new();
    private float m_lookWait;

    private static List<FarmHorse> horses => FarmEntityHelper.isNullInstance() ? [] : FarmEntityHelper.instance.horses;

    public void initializePart() => load();

    public void recvMessage(eMessageUI message, object? data)
    {
        foreach (UIHorseEventIcon icon in m_icons.ToArray())
            icon.OrNull()?.recvMessage(message, data);
    }

    /// <summary>Horses come to the farm after its screen, and later one may take another's place.</summary>
    protected override void OnUpdate()
    {
        bool isSame = horses.Count == m_icons.Count;
        for (int i = 0; isSame && i < m_icons.Count; i++)
            isSame = m_icons[i].itemUuid == horses[i].horseUuid;
        if (!isSame)
            load();
    }

    protected override void OnEnabled() => StartRoutine(coSort());

    /// <summary>The nearest horse has its bubble where it belongs; others make room around it.</summary>
    protected override void OnLateUpdate()
    {
        m_lookWait -= Time.UnscaledDelta;
        if (m_lookWait <= 0f && UIHelper.instance.mainCanvas is { } canvas)
        {
            m_lookWait = LookTime;
            m_room.look(canvas, Owner);
        }

        m_places.Clear();
        for (int i = Owner.Children.Count - 1; i >= 0; i--)
        {
            if (Owner.Children[i].GetComponent<UIHorseEventIcon>() is not { } icon)
                continue;

            if (!icon.isBubbleSeen)
            {
                icon.shiftGoal = null;
                continue;
            }

            Vector2 home = icon.Rect().AnchoredPosition;
            Vector2 goal = findRoom(home, icon.shiftGoal ?? Vector2.Zero);
            m_places.Add(home + goal);

            // A new bubble is where it belongs at once.
            Vector2 way = goal - icon.shift;
            float length = way.Length(), step = icon.shiftGoal is null ? length : ShiftSpeed * Time.UnscaledDelta;
            icon.shift = length > step ? icon.shift + (way * (step / length)) : goal;
            icon.shiftGoal = goal;
        }
    }

    /// <param name="home">Where the bubble belongs.</param>
    /// <param name="before">Where it went until now; it stays there while no place is clearly nearer, so that it does not jump about.</param>
    private Vector2 findRoom(Vector2 home, Vector2 before)
    {
        bool isSeen = m_room.isOnScreen(getBubble(home));
        if (isFree(home, isSeen))
            return Vector2.Zero;

        foreach (Vector2 way in s_ways)
        {
            if (isGood(way))
                return before.Length() < way.Length() + (BubbleSize * 0.5f) && isGood(before) ? before : way;
        }

        return before;

        bool isGood(Vector2 way) => isFree(home + way, isSeen) && !isOverOther(home, way);
    }

    private bool isFree(Vector2 place, bool isSeen)
    {
        foreach (Vector2 taken in m_places)
        {
            if (Vector2.DistanceSquared(taken, place) < BubbleSize * BubbleSize)
                return false;
        }

        return !isSeen || m_room.isFree(getBubble(place));
    }

    /// <summary>A bubble that has left its horse would be taken for that of another one there.</summary>
    private bool isOverOther(Vector2 home, Vector2 way)
    {
        float reach = MathF.Min(BubbleSize, way.Length() * 0.5f);
        foreach (UIHorseEventIcon other in m_icons)
        {
            if (other.IsAlive() && Vector2.Distance(other.Rect().AnchoredPosition, home + way) < reach)
                return true;
        }

        return false;
    }

    private static Rect getBubble(Vector2 place) => new(place.X - (BubbleSize * 0.5f), place.Y + BubbleHeight - (BubbleSize * 0.5f), BubbleSize, BubbleSize);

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
