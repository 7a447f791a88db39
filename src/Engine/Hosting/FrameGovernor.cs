using Engine.Rendering;

namespace Engine.Hosting;

/// <summary>
/// Keeps the game fluid on machines without a graphics card: while most pictures of the world take too long they are drawn more
/// simply, step by step, and finer again when there is time. The highest quality is never touched.
/// </summary>
public sealed class FrameGovernor
{
    private const float Late = 1f / 27f;
    private const float Early = 1f / 55f;
    private const int Window = 60;

    /// <summary>Windows of early pictures before a finer step is tried. Each try that fails doubles it.</summary>
    private const int Patience = 3;
    private const int MostPatience = 180;

    private int _pictures;
    private int _late;
    private int _early;
    private int _earlyWindows;
    private int _patience = Patience;
    private bool _isTrying;

    /// <param name="seconds">That a picture of the world took.</param>
    /// <param name="displayRate">Pictures a second of the display that it waited for; 0 when it waited for none.</param>
    public void Watch(double seconds, double displayRate = 0.0)
    {
        if (RenderSettings.Quality == RenderQuality.High)
        {
            Reset();
            return;
        }
        _pictures++;
        // A single long one is a load, not a slow machine.
        _late += seconds > Late ? 1 : 0;
        // On a slow display no picture can come sooner than its next one.
        _early += seconds < (displayRate > 0.0 ? Math.Max(Early, 1.1 / displayRate) : Early) ? 1 : 0;
        if (_pictures < Window)
            return;
        if (_late > Window * 2 / 3)
            Simplify();
        else if (_early > Window * 9 / 10)
            Refine();
        else
            _earlyWindows = 0;
        (_pictures, _late, _early) = (0, 0, 0);
    }

    /// <summary>Another scene may be lighter.</summary>
    public void Reset()
    {
        RenderSettings.Relief = 0;
        (_pictures, _late, _early, _earlyWindows, _patience, _isTrying) = (0, 0, 0, 0, Patience, false);
    }

    private void Simplify()
    {
        // It was too much just now: no seesaw.
        if (_isTrying)
            _patience = Math.Min(_patience * 2, MostPatience);
        _isTrying = false;
        _earlyWindows = 0;
        RenderSettings.Relief = Math.Min(RenderSettings.Relief + 1, RenderSettings.MostRelief);
    }

    private void Refine()
    {
        if (RenderSettings.Relief == 0 || ++_earlyWindows < _patience)
            return;
        _earlyWindows = 0;
        _isTrying = true;
        RenderSettings.Relief--;
    }
}
