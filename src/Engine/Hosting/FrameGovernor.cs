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

    private int m_pictures;
    private int m_late;
    private int m_early;
    private int m_earlyWindows;
    private int m_patience = Patience;
    private bool m_isTrying;

    /// <param name="seconds">That a picture of the world took.</param>
    public void Watch(double seconds)
    {
        if (RenderSettings.Quality == RenderQuality.High)
        {
            Reset();
            return;
        }
        m_pictures++;
        // A single long one is a load, not a slow machine.
        m_late += seconds > Late ? 1 : 0;
        m_early += seconds < Early ? 1 : 0;
        if (m_pictures < Window)
            return;
        if (m_late > Window * 2 / 3)
            Simplify();
        else if (m_early > Window * 9 / 10)
            Refine();
        else
            m_earlyWindows = 0;
        (m_pictures, m_late, m_early) = (0, 0, 0);
    }

    /// <summary>Another scene may be lighter.</summary>
    public void Reset()
    {
        RenderSettings.Relief = 0;
        (m_pictures, m_late, m_early, m_earlyWindows, m_patience, m_isTrying) = (0, 0, 0, 0, Patience, false);
    }

    private void Simplify()
    {
        // It was too much just now: no seesaw.
        if (m_isTrying)
            m_patience = Math.Min(m_patience * 2, MostPatience);
        m_isTrying = false;
        m_earlyWindows = 0;
        RenderSettings.Relief = Math.Min(RenderSettings.Relief + 1, RenderSettings.MostRelief);
    }

    private void Refine()
    {
        if (RenderSettings.Relief == 0 || ++m_earlyWindows < m_patience)
            return;
        m_earlyWindows = 0;
        m_isTrying = true;
        RenderSettings.Relief--;
    }
}
