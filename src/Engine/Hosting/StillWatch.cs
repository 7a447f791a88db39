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

    private ScreenCapture? _next;
    private Texture? _last;
    private int _frames;
    private bool _isStill;

    /// <summary>Ask once a frame.</summary>
    public bool IsStill()
    {
        if (_next?.Result is { } picture)
        {
            _isStill = _last is not null && AreAlike(_last, picture);
            _last = picture;
            _next = null;
        }
        if (_frames >= MostFrames || (_frames >= FewestFrames && _isStill))
            return true;
        if (_frames++ % FramesBetween == 0)
            _next = ScreenCapture.Request();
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
