using System.Collections;

namespace MurvexHelper;

/// <summary>
/// The loading screen. It covers the old scene, outlives the change (its object needs a <see cref="DontDestroyObject"/>)
/// and takes itself away. Its fades run on itself: a scene that leaves ends everything on the shared routine host.
/// </summary>
public class UISceneLoader : Component
{
    public Label? m_title;
    public Image? m_progressBar;
    public CanvasGroup? m_canvasGroup;

    /// <summary>Share of the fade each second when the screen leaves; 0 for no fade.</summary>
    public float m_fadeInSpeed = 1f;

    /// <summary>The same when it comes.</summary>
    public float m_fadeOutSpeed = 1f;

    /// <summary>Seconds that it stays at least, so that it does not flash by.</summary>
    public float m_minShowTime;

    private static int m_shownCount;

    private double m_startShowTime;

    /// <summary>A loading screen is there; the back key rests.</summary>
    public static bool IsLoading => m_shownCount > 0;

    /// <summary>Builds the loading screen at a resource path; null when there is none.</summary>
    public static UISceneLoader? create(string path)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(path), "Invalid UISceneLoader.create paramter, path is null or empty");

        SceneObject? loaderGameObject = Templates.Build(path);
        if (Logx.isActive)
            Logx.assert(loaderGameObject is not null, "Failed UISceneLoader create(), loaderGameObject is null");
        if (loaderGameObject is null)
            return null;

        UISceneLoader? loaderInstance = World.Current.Add(loaderGameObject).GetComponent<UISceneLoader>();
        if (Logx.isActive)
            Logx.assert(loaderInstance is not null, "Failed UISceneLoader create(), loaderInstance is null");
        return loaderInstance;
    }

    /// <summary>Covers the screen, then calls back.</summary>
    public void fadeOut(Action callback)
    {
        if (Logx.isActive)
            Logx.assert(callback is not null, "Invalid fadeOut parameter, callback is null");

        setProgress(0f);
        setTitle("");
        m_startShowTime = Time.UnscaledElapsed;
        StartRoutine(coFade(0f, 1f, m_fadeOutSpeed, callback!));
    }

    /// <summary>Uncovers the screen and goes away.</summary>
    public virtual void fadeIn()
    {
        float rest = m_minShowTime - (float)(Time.UnscaledElapsed - m_startShowTime);
        StartRoutine(coFadeIn(rest));
    }

    public virtual void destroy() => Owner.Destroy();

    public void setProgress(float p)
    {
        if (m_progressBar is not null)
            m_progressBar.FillAmount = p;
    }

    public void setTitle(string title)
    {
        if (m_title is not null)
            m_title.Text = title;
    }

    protected override void OnWake() => m_shownCount++;

    protected override void OnDestroyed() => m_shownCount--;

    private IEnumerator coFadeIn(float rest)
    {
        if (rest > 0f)
            yield return Wait.RealSeconds(rest);
        yield return coFade(1f, 0f, m_fadeInSpeed, destroy);
    }

    private IEnumerator coFade(float start, float dest, float speed, Action callback)
    {
        if (speed > 0f)
            yield return CoroutineHelper.coChangeValue(start, dest, speed, setAlpha, isScaledTime: false);
        callback();
    }

    private void setAlpha(float alpha, bool isEnd)
    {
        if (m_canvasGroup is not null)
            m_canvasGroup.Alpha = alpha;
    }
}
