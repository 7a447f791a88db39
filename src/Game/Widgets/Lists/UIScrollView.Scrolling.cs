using System.Collections;
using System.Numerics;

namespace Fernhoof.Widgets;

// Bringing entries into view. Each waits for the end of the frame first, when new entries have their places.
public partial class UIScrollView
{
    private const float GlideTime = 0.3f;
    private const float Arrived = 0.001f;

    private Routine? m_coHorizontalNormalize;

    /// <summary>Puts an entry at the top, or moves the content on by its distance from the first one.</summary>
    public void snapToVertical(int itemIndex, bool isImmediately)
    {
        if (isValid(itemIndex))
            StartRoutine(coAtEndOfFrame(() => snap(itemIndex, isImmediately)));
    }

    /// <summary>Glides by the entry's distance from the first one, at most to the end of the list.</summary>
    public void snapToVerticalSmooth(int itemIndex, float fTime, Action? cb = null)
    {
        if (isValid(itemIndex))
            StartRoutine(coSnapToVertical(itemIndex, fTime, cb));
    }

    /// <summary>Puts an entry at the top.</summary>
    public void setVerticalNomalize(int itemIndex)
    {
        if (findRowHeight(itemIndex) is not { } height)
            return;

        float hidden = scrollRect.Hidden.Y;
        scrollRect.StopMoving();
        scrollRect.VerticalPosition = hidden <= 0f ? 1f : 1f - Math.Clamp(height * itemIndex / hidden, 0f, 1f);
    }

    /// <summary>Moves the content up by so many entries from where it is.</summary>
    public void scrollToVertical(int itemIndex)
    {
        if (findRowHeight(itemIndex) is { } height)
            contentLocalPosition = new(contentLocalPosition.X, contentLocalPosition.Y + (height * itemIndex), 0f);
    }

    public void snapToHorizontal(int itemIndex, bool isImmediately, Action? doneCallback = null)
    {
        if (isValid(itemIndex))
            StartRoutine(coAtEndOfFrame(() => setHorizontalNomalize(itemIndex, isImmediately, doneCallback)));
    }

    /// <summary>Brings an entry to the left, at once or in a glide. A newer glide ends an older one, whose callback is not called.</summary>
    public void setHorizontalNomalize(int itemIndex, bool isImmediately, Action? doneCallback = null)
    {
        float target = calcItemHorizontalNormalize(itemIndex);
        m_coHorizontalNormalize?.Stop();
        m_coHorizontalNormalize = null;
        scrollRect.StopMoving();
        if (isImmediately)
        {
            scrollRect.HorizontalPosition = target;
            doneCallback?.Invoke();
        }
        else
        {
            m_coHorizontalNormalize = StartRoutine(coHorizontalGlide(target, doneCallback));
        }
    }

    /// <summary>Where the list is scrolled to when this entry is at the left; 0 when everything fits.</summary>
    public float calcItemHorizontalNormalize(int itemIndex)
    {
        float hidden = getScrolledContentSizeDelta().X;
        if (hidden <= 0f || !isValid(itemIndex))
            return 0f;

        float way = m_items[itemIndex].Transform.LocalPosition.X - m_items[0].Transform.LocalPosition.X;
        return Math.Clamp(MathF.Abs(way) / hidden, 0f, 1f);
    }

    public Rect getViewPortRect() => scrollRect.View.Rect;

    /// <summary>How far the list can be scrolled.</summary>
    public Vector2 getScrolledContentSizeDelta() => scrollRect.Hidden;

    public void scrollToBottom(float scrollTime) => StartRoutine(coScrollTo(0f, scrollTime));

    public void scrollToTop(float scrollTime) => StartRoutine(coScrollTo(1f, scrollTime));

    /// <summary>How many cells fit side by side; 0 when the list is no grid.</summary>
    public int getGridLayoutItemWidthCount() => m_content.GetComponent<GridLayout>() is { } grid
        ? (int)(scrollRect.Content.Width / (grid.CellSize.X + grid.Spacing.X))
        : 0;

    /// <summary>Leaves so much room at both ends that the first entry can be in the middle.</summary>
    public void firstItemToCenterFromPadding()
    {
        if (m_content.GetComponent<HorizontalLayout>() is not { } layout || itemCount == 0)
            return;

        int margin = (int)((getViewPortRect().Width - m_items[0].Rect().Width) * 0.5f);
        layout.Padding = layout.Padding with { Left = margin, Right = margin };
    }

    private void snap(int itemIndex, bool isImmediately)
    {
        if (isImmediately)
            setVerticalNomalize(itemIndex);
        else
            scrollToVertical(itemIndex);
    }

    /// <summary>An entry's height with the gap below it; null for a list that is not arranged downwards.</summary>
    private float? findRowHeight(int itemIndex)
    {
        if (!isValid(itemIndex))
            return null;

        float? spacing = m_content.GetComponent<VerticalLayout>()?.Spacing ?? m_content.GetComponent<GridLayout>()?.Spacing.Y;
        return spacing + m_items[itemIndex].Rect().Height;
    }

    private static IEnumerator coAtEndOfFrame(Action action)
    {
        yield return Wait.EndOfFrame;
        action();
    }

    private IEnumerator coSnapToVertical(int itemIndex, float fTime, Action? cb)
    {
        yield return Wait.EndOfFrame;
        if (findRowHeight(itemIndex) is { } height)
        {
            float start = contentLocalPosition.Y;
            float way = height * itemIndex;
            for (float elapsed = 0f; elapsed < fTime;)
            {
                elapsed += Time.UnscaledDelta;
                contentLocalPosition = new(contentLocalPosition.X, start + (way * Math.Clamp(elapsed / fTime, 0f, 1f)), 0f);
                if (scrollRect.VerticalPosition is <= 0f or >= 1f)
                {
                    // An end of the list: not beyond it.
                    scrollRect.VerticalPosition = scrollRect.VerticalPosition;
                    break;
                }

                yield return null;
            }
        }

        cb?.Invoke();
    }

    private IEnumerator coHorizontalGlide(float target, Action? doneCallback)
    {
        float velocity = 0f;
        while (MathF.Abs(scrollRect.HorizontalPosition - target) > Arrived)
        {
            scrollRect.HorizontalPosition = Smoothing.Damp(scrollRect.HorizontalPosition, target, ref velocity, GlideTime, Time.UnscaledDelta);
            yield return null;
        }

        m_coHorizontalNormalize = null;
        doneCallback?.Invoke();
    }

    private IEnumerator coScrollTo(float target, float scrollTime)
    {
        if (Logx.isActive)
            Logx.assert(scrollTime > 0f, "invalid scroll time {0}", scrollTime);
        yield return Wait.EndOfFrame;
        float start = scrollRect.VerticalPosition;
        for (float passed = 0f; scrollRect.VerticalPosition != target;)
        {
            passed += Time.UnscaledDelta;
            float share = scrollTime > 0f ? Math.Clamp(passed / scrollTime, 0f, 1f) : 1f;
            scrollRect.VerticalPosition = start + ((target - start) * share);
            if (share >= 1f)
                break;
            yield return null;
        }
    }
}
