using Engine.Rendering;

namespace Engine.Hosting;

/// <summary>Looks at the screen twice a second until it hardly changes any more: all is loaded, opened and counted up.</summary>
internal sealed class StillWatch
{
    private const int FramesBetween = 30;

    // What comes a moment after the scene, such as an answer that opens a window, must have had its chance.
    private const int FewestFrames = 60;

    // Crowds and races never rest.
    private const int MostFrames = 240;

    // Every so many pixels are compared, and this share of them may change: breathing horses, a twinkling star.
    private const int Stride = 7;
    private const float Allowed = 0.01f;
    private const int Visible = 24;

    private ScreenCapture? m_next;
    private Texture? m_last;
    private int m_frames;
    private bool m_isStill;

    /// <summary>Ask once a frame.</summary>
    public bool IsStill()
    {
        if (m_next?.Result is { } picture)
        {
            m_isStill = m_last is not null && AreAlike(m_last, picture);
            m_last = picture;
            m_next = null;
        }
        if (m_frames >= MostFrames || (m_frames >= FewestFrames && m_isStill))
            return true;
        if (m_frames++ % FramesBetween == 0)
            m_next = ScreenCapture.Request();
        return false;
    }

    private static bool AreAlike(Texture one, Texture other)
    {
        if ((one.Width, one.Height) != (other.Width, other.Height))
            return false;
        byte[] before = one.Pixels, after = other.Pixels;
        int changed = 0;
        for (int i = 0; i + 2 < after.Length; i += 4 * Stride)
        {
            if (Math.Abs(after[i] - before[i]) + Math.Abs(after[i + 1] - before[i + 1]) + Math.Abs(after[i + 2] - before[i + 2]) > Visible)
                changed++;
        }
        return changed <= after.Length / (4 * Stride) * Allowed;
    }
}
