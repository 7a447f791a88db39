using System.Collections;

namespace Fernhoof.Widgets;

/// <summary>Shows its object for a while, then lets it fade away.</summary>
public class UISelfInactiveObject : Component
{
    /// <summary>Seconds that it is fully shown.</summary>
    public float m_activeTime = 2f;

    /// <summary>Share of the fade a second.</summary>
    public float m_inactiveSpeed = 2f;

    private CanvasGroup? group => GetComponent<CanvasGroup>();

    public void setActive()
    {
        StopAllRoutines();
        setCanvasAlpha(1f);
        Owner.SetActive(true);
        StartRoutine(coLeave());
    }

    public void setCanvasAlpha(float alpha)
    {
        if (group is { } faded)
            faded.Alpha = alpha;
    }

    private IEnumerator coLeave()
    {
        yield return Wait.Seconds(m_activeTime);
        if (group is not null)
            yield return CoroutineHelper.coChangeValue(1f, 0f, m_inactiveSpeed, (alpha, _) => setCanvasAlpha(alpha));
        Owner.SetActive(false);
    }
}
