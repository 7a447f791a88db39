/*
 * Slides between two objects that share one masked place. OnWake collects the two objects and the
 * three marks, and OnStart then puts object 0 in view, so the lists are filled before they are
 * used. A click goes to rolling, which animates both objects and ends in immediatelyRolling, where
 * the new state is settled. The marks are used by index: 0 to leave to, 1 to be shown at, 2 to
 * wait at.
 */
namespace Fernhoof.Unused;

/// <summary>Two things in one window: a click rolls the shown one out and the other in.</summary>
public class UIRollingObject : Component
{
    /// <summary>Seconds of a roll.</summary>
    public float m_rollingTime = 0.2f;

    /// <summary>Clips what is in it: the two things.</summary>
    public SceneObject m_mask = null!;

    /// <summary>Its three children mark where a thing leaves to, is shown, and waits.</summary>
    public SceneObject m_position = null!;

    private readonly List<SceneObject> m_positions = [];
    private readonly List<SceneObject> m_objects = [];
    private int m_activeObjectIndex;
    private bool m_isRolling;

    public void onClick() => rolling();

    public void rolling()
    {
        // A click during a roll is dropped, because a second roll would start from objects that
        // are still on their way.
        if (m_isRolling)
            return;

        m_isRolling = true;
        // With object 0 shown, next is 1: object 0 slides from mark 1 to mark 0 while object 1
        // slides from mark 2 to mark 1. At the end object 0 is hidden and put at mark 2, ready to
        // come in again.
        int next = getOtherObjectIndex(m_activeObjectIndex);
        // The waiting object is inactive, so it must be switched on before it can be seen moving.
        m_objects[next].SetActive(true);
        m_objects[m_activeObjectIndex].Animate().MoveTo(getPlace(0), m_rollingTime, Ease.Linear);
        m_objects[next].Animate().MoveTo(getPlace(1), m_rollingTime, Ease.Linear).Finally(() =>
        {
            m_isRolling = false;
            immediatelyRolling(next);
        });
    }

    /// <summary>
    /// Settles the state without animation. The index must be 0 or 1, as there are two objects.
    /// </summary>
    public void immediatelyRolling(int objectIndex)
    {
        m_activeObjectIndex = objectIndex;
        place(m_objects[objectIndex], isShown: true);
        place(m_objects[getOtherObjectIndex(objectIndex)], isShown: false);
    }

    protected override void OnWake()
    {
        checkMask();
        getChilds(m_mask, m_objects, 2);
        getChilds(m_position, m_positions, 3);
    }

    protected override void OnStart() => immediatelyRolling(0);

    private static int getOtherObjectIndex(int objectIndex) => objectIndex == 0 ? 1 : 0;

    private static void getChilds(SceneObject parent, List<SceneObject> list, int checkCount)
    {
        // Emptied first, so that collecting again does not list a child twice.
        list.Clear();
        list.AddRange(parent.Children);
        if (Logx.isActive)
            Logx.assert(list.Count == checkCount, "Invalid rolling child count");
    }

    private void checkMask()
    {
        if (Logx.isActive)
            Logx.assert(m_mask.GetComponent<RectMask>() is not null, "Failed find RectMask2D component");
    }

    private System.Numerics.Vector2 getPlace(int index) => m_positions[index].Rect().AnchoredPosition;

    private void place(SceneObject thing, bool isShown)
    {
        thing.SetActive(isShown);
        thing.Rect().AnchoredPosition = getPlace(isShown ? 1 : 2);
    }
}
