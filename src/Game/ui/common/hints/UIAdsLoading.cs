/*
 * Swaps a button's icon for a turning circle while no rewarded ad is loaded. A routine started on
 * enabling checks every two seconds and switches the loading state, which OnUpdate reads to turn
 * the icon; disabling puts the first picture back.
 */
using System.Collections;

namespace Fernhoof;

/// <summary>The icon of a button that offers a break for a reward: it turns round while no break is on offer.</summary>
public class UIAdsLoading : Component
{
    private const float CheckTime = 2f;

    /// <summary>Degrees a second.</summary>
    public float m_animationSpeed = 100f;

    private Sprite? m_oriSprite;
    private bool m_isLoading;

    private Image m_icon => GetComponent<Image>() ?? throw new InvalidOperationException($"{this} stands beside no image.");

    public void startLoading()
    {
        // Repeated checks with the same result change nothing.
        if (m_isLoading)
            return;

        m_isLoading = true;
        m_icon.Sprite = GameResourceHelper.getInstance().getSprite(eResource.icon_loading_circle);
    }

    public void stopLoading()
    {
        if (!m_isLoading)
            return;

        m_isLoading = false;
        m_icon.Sprite = m_oriSprite;
        Transform.LocalEuler = default;
    }

    /// <summary>
    /// The picture must be kept before the first startLoading replaces it.
    /// </summary>
    protected override void OnWake() => m_oriSprite = m_icon.Sprite;

    protected override void OnEnabled() => StartRoutine(coCheck());

    protected override void OnDisabled() => stopLoading();

    protected override void OnUpdate()
    {
        // At 100 degrees a second, 9 seconds give -900, which the remainder brings to -180.
        if (m_isLoading)
            Transform.LocalEuler = new(0f, 0f, (float)(-Time.UnscaledElapsed * m_animationSpeed % 360.0));
    }

    private IEnumerator coCheck()
    {
        while (true)
        {
            // While an ad is showing the icon stays as it is; without a helper it counts as
            // loading.
            if (GameAdHelper.isNullInstance() || !GameAdHelper.instance.isShowing)
                setLoading(GameAdHelper.isNullInstance() || !GameAdHelper.instance.isLoaded(eAdFormat.Reward));
            yield return Wait.RealSeconds(CheckTime);
        }
    }

    private void setLoading(bool isLoading)
    {
        if (isLoading)
            startLoading();
        else
            stopLoading();
    }
}
