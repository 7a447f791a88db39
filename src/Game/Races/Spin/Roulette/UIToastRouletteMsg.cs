using System.Collections;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Shows the number that the wheel has stopped at, for a moment.</summary>
public partial class UIToastRouletteMsg : PoolObject
{
    /// <summary>Share of the fade a second.</summary>
    public float m_animationSpeed = 1f;

    /// <summary>Seconds that it is fully visible.</summary>
    public float m_middleDelay = 1f;

    private Label m_txtNumber = null!;
    private Image m_imgNumber = null!;
    private CanvasGroup? m_canvasGroup;

    public static UIToastRouletteMsg? create(SceneObject parent, int number)
    {
        if (GameResourceHelper.spawn<UIToastRouletteMsg>(eResource.UIToastRouletteMsg) is not { } toast)
            return null;

        UIHelper.setParent(parent, toast, SetParentOption.notFullAndReset());
        toast.setMsg(number, 0f);
        return toast;
    }

    public void setMsg(int number, float delay)
    {
        m_txtNumber.Text = StringHelper.getCommaInt(number);
        m_imgNumber.Sprite = GameResourceHelper.getInstance().getCapSprite(number);
        setAlpha(0f, false);
        StartRoutine(coShow(delay));
    }

    protected override void OnWake()
    {
        m_canvasGroup = GetComponent<CanvasGroup>();
        if (Logx.isActive)
            Logx.assert(m_canvasGroup is not null, "m_canvasGroup is null");
    }

    /// <summary>Its routine ends when the window is hidden, and nothing would take it away later.</summary>
    protected override void OnDisabled() => Owner.Destroy();

    private IEnumerator coShow(float delay)
    {
        yield return Wait.Seconds(delay);
        yield return CoroutineHelper.coChangeValue(0f, 1f, m_animationSpeed, setAlpha, isScaledTime: false);
        yield return Wait.RealSeconds(m_middleDelay);
        yield return CoroutineHelper.coChangeValue(1f, 0f, m_animationSpeed, setAlpha, isScaledTime: false);
        Dispose();
    }

    private void setAlpha(float alpha, bool isEnd)
    {
        if (m_canvasGroup is not null)
            m_canvasGroup.Alpha = alpha;
    }
}
