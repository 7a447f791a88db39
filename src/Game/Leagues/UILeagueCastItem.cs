using System.Collections;
using System.Numerics;

namespace Fernhoof.Leagues;

/// <summary>A line of news that runs from the right to the left.</summary>
public class UILeagueCastItem : Component
{
    private const float Start = 400f;
    private const float End = -300f;
    private const float Margin = 10f;
    private const float Gap = 50f;
    private const float LongestWay = 30f;

    public Label m_txtMsg = null!;

    /// <summary>Units a second.</summary>
    public float m_castSpeed;

    private Vector2 m_startPos;
    private Vector2 m_endPos;
    private Routine? m_coFlow;
    private Action? m_cbEnd;
    private Action? m_cbNext;

    private RectTransform m_rtTransform => this.Rect();

    /// <param name="text">The news.</param>
    /// <param name="cbEnd">The line has left.</param>
    /// <param name="cbNext">Behind it there is room for the next one.</param>
    public void startCast(string text, Action? cbEnd, Action? cbNext)
    {
        Owner.SetActive(true);
        (m_cbEnd, m_cbNext) = (cbEnd, cbNext);
        m_txtMsg.Text = text;
        float width = m_txtMsg.PreferredSize.X + Margin;
        m_rtTransform.SizeDelta = new(width, m_rtTransform.SizeDelta.Y);
        float height = m_rtTransform.LocalPosition.Y;
        m_startPos = new(Start, height);
        m_endPos = new(End - width, height);
        m_rtTransform.LocalPosition = new(Start, height, 0f);
        m_coFlow?.Stop();
        m_coFlow = CoroutineHelper.instance.StartRoutine(coCast());
    }

    protected override void OnDestroyed()
    {
        m_coFlow?.Stop();
        m_coFlow = null;
    }

    private IEnumerator coCast()
    {
        float elapsed = 0f;
        bool isNextTold = false;
        while (elapsed < LongestWay)
        {
            float x = m_rtTransform.LocalPosition.X;
            if (!isNextTold && x < m_startPos.X - m_rtTransform.Width - Gap)
            {
                isNextTold = true;
                m_cbNext?.Invoke();
            }

            x -= Time.UnscaledDelta * m_castSpeed;
            m_rtTransform.LocalPosition = new(x, m_startPos.Y, 0f);
            if (x <= m_endPos.X)
                break;

            yield return null;
            elapsed += Time.UnscaledDelta;
        }

        // A line so long that its time ran out must not stop those behind it.
        if (!isNextTold)
            m_cbNext?.Invoke();
        m_cbEnd?.Invoke();
    }
}
