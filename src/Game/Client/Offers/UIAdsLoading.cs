using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>The icon of a button that offers a break for a reward: it turns round while no break is on offer.</summary>
public class UIAdsLoading : Component
{
    private const float CheckTime = 2f;

    /// <summary>Degrees a second.</summary>
    public float m_animationSpeed = 100f;

    /// <summary>Turns whatever is on offer, to see how it looks.</summary>
    public bool m_isTest;

    private Image? m_icon;
    private Sprite? m_oriSprite;
    private Routine? m_coUpdate;
    private Routine? m_coLoading;

    /// <summary>The break that is on offer is looked for now, and every two seconds.</summary>
    public void startUpdate() => m_coUpdate ??= StartRoutine(coUpdate());

    public void stopUpdate()
    {
        m_coUpdate?.Stop();
        m_coUpdate = null;
    }

    public void startLoading()
    {
        if (m_coLoading is not null)
            return;

        setLoadingIcon();
        m_coLoading = StartRoutine(coLoading());
    }

    public void stopLoading()
    {
        if (m_coLoading is null)
            return;

        m_coLoading.Stop();
        m_coLoading = null;
        restoreIcon();
    }

    protected override void OnWake()
    {
        m_icon = GetComponent<Image>();
        m_oriSprite = m_icon?.Sprite;
    }

    protected override void OnEnabled() => startUpdate();

    protected override void OnDisabled()
    {
        stopUpdate();
        stopLoading();
    }

    private void setLoadingIcon() => setIcon(GameResourceHelper.getInstance().getSprite(eResource.icon_loading_circle));

    private void restoreIcon() => setIcon(m_oriSprite);

    private void setIcon(Sprite? sprite)
    {
        if (m_icon is not null)
            m_icon.Sprite = sprite;
        Transform.LocalEuler = default;
    }

    private IEnumerator coUpdate()
    {
        while (true)
        {
            bool isShowing = !GameAdHelper.isNullInstance() && GameAdHelper.instance.isShowing;
            if (!isShowing && isReady() && !m_isTest)
                stopLoading();
            else if (!isShowing)
                startLoading();
            yield return Wait.RealSeconds(CheckTime);
        }
    }

    private static bool isReady() => !GameAdHelper.isNullInstance() && GameAdHelper.instance.isLoaded(eAdFormat.Reward);

    private IEnumerator coLoading()
    {
        for (float angle = 360f; ; angle -= Time.UnscaledDelta * m_animationSpeed)
        {
            if (angle < 0f)
                angle += 360f;
            Transform.LocalEuler = new(0f, 0f, angle);
            yield return null;
        }
    }
}
