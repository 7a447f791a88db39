using System.Collections;

namespace Fernhoof.Widgets;

/// <summary>A short notice that appears, stays a moment and leaves. Others under the same parent wait their turn.</summary>
public partial class UIToastMsg : PoolObject
{
    // The next notice appears when the one before has been there for so long.
    private const float TurnTime = 2f;

    /// <summary>Share of the fade a second.</summary>
    public float m_animationSpeed = 1f;

    /// <summary>Seconds that it is fully visible.</summary>
    public float m_middleDelay = 1f;

    private const float Widest = 760f;
    private const float Narrowest = 260f;
    private const float Lowest = 84f;
    private const float Highest = 260f;
    private const float Margins = 56f;

    private Label m_msg = null!;
    private CanvasGroup m_canvasGroup = null!;
    private string m_strMsg = "";

    // Seconds until the next one may appear.
    private float m_turnLeft;

    /// <summary>Null when the text is on screen or waits for its turn already, or there is no toast to be had.</summary>
    public static T? create<T>(SceneObject parent, string msg)
        where T : UIToastMsg
    {
        UIToastMsg[] before = [.. parent.Children.Select(static child => child.GetComponent<UIToastMsg>()).OfType<UIToastMsg>().Where(static toast => toast.IsAlive())];
        if (Array.Exists(before, shown => shown.m_strMsg == msg) || GameResourceHelper.spawn<T>(eResource.UIToastMsg) is not { } toast)
            return null;

        UIHelper.setParent(parent, toast, SetParentOption.notFullAndReset());
        toast.setMsg(msg, before.Select(static shown => shown.m_turnLeft).Append(0f).Max());
        return toast;
    }

    public void setMsg(string msg, float delay)
    {
        m_strMsg = msg;
        m_msg.Text = msg;
        // As large as its text, to hide no more than it must.
        float width = Math.Clamp(m_msg.MeasureText(msg).X + Margins, Narrowest, Widest);
        float height = Math.Clamp(m_msg.MeasureText(msg, width - Margins).Y + Margins, Lowest, Highest);
        m_msg.Owner.Parent!.Rect().SizeDelta = new(width, height);
        m_canvasGroup.Alpha = 0f;
        m_turnLeft = delay + TurnTime;
        startToast(delay);
    }

    public void startToast(float delay)
    {
        if (this.IsAlive())
            StartRoutine(coShow(delay));
    }

    protected override void OnUpdate() => m_turnLeft -= Time.Delta;

    /// <summary>Its routine ends when the screen is hidden, and nothing would take it away later.</summary>
    protected override void OnDisabled() => Owner.Destroy();

    private IEnumerator coShow(float delay)
    {
        yield return Wait.Seconds(delay);
        yield return CoroutineHelper.coChangeValue(m_canvasGroup.Alpha, 1f, m_animationSpeed, setAlpha, isScaledTime: false);
        yield return Wait.Seconds(m_middleDelay);
        yield return CoroutineHelper.coChangeValue(m_canvasGroup.Alpha, 0f, m_animationSpeed, setAlpha, isScaledTime: false);
        Dispose();
    }

    private void setAlpha(float alpha, bool isEnd) => m_canvasGroup.Alpha = alpha;
}
