namespace Fernhoof;

/// <summary>Two things in one window: a click rolls the shown one out and the other in.</summary>
public class UIRollingObject : Component
{
    /// <summary>Seconds of a roll.</summary>
    public float m_rollingTime = 0.2f;

    /// <summary>Clips what is in it: the two things.</summary>
    public SceneObject m_mask = null!;

    /// <summary>Its three children mark where a thing leaves to, is shown, and waits.</summary>
    public SceneObject m_position = null!;

    private int m_activeObjectIndex;
    private bool m_isRolling;

    public void onClick() => rolling();

    public void rolling()
    {
        if (m_isRolling)
            return;

        m_isRolling = true;
        SceneObject leaving = m_mask.Children[m_activeObjectIndex];
        SceneObject coming = m_mask.Children[getOtherObjectIndex(m_activeObjectIndex)];
        coming.SetActive(true);
        leaving.Animate().MoveTo(getPlace(0), m_rollingTime, Ease.Linear);
        coming.Animate().MoveTo(getPlace(1), m_rollingTime, Ease.Linear).Finally(() =>
        {
            m_isRolling = false;
            immediatelyRolling(getOtherObjectIndex(m_activeObjectIndex));
        });
    }

    public void immediatelyRolling(int objectIndex)
    {
        m_activeObjectIndex = objectIndex;
        place(m_mask.Children[objectIndex], isShown: true);
        place(m_mask.Children[getOtherObjectIndex(objectIndex)], isShown: false);
    }

    protected override void OnStart() => immediatelyRolling(0);

    private static int getOtherObjectIndex(int objectIndex) => objectIndex == 0 ? 1 : 0;

    private System.Numerics.Vector2 getPlace(int index) => m_position.Children[index].Rect().AnchoredPosition;

    private void place(SceneObject thing, bool isShown)
    {
        thing.SetActive(isShown);
        thing.Rect().AnchoredPosition = getPlace(isShown ? 1 : 2);
    }
}
