using Engine.Rendering;

namespace Engine.Hosting;

/// <summary>
/// Keeps the game fluid on machines without a graphics card: while most frames come late, the 3D picture is drawn with fewer
/// pixels. The interface stays sharp, and the highest quality is never touched.
/// </summary>
internal sealed class FrameGovernor
{
    private const float Late = 1f / 27f;
    private const int Window = 80;
    private const float Step = 0.15f;
    private const float Least = 0.6f;

    private int m_frames;
    private int m_late;

    public void Watch(float frameSeconds)
    {
        if (RenderSettings.Quality == RenderQuality.High)
        {
            RenderSettings.ResolutionScale = 1f;
            return;
        }
        m_frames++;
        // A single long frame is a load, not a slow machine.
        m_late += frameSeconds > Late ? 1 : 0;
        if (m_frames < Window)
            return;
        if (m_late > Window * 2 / 3)
            RenderSettings.ResolutionScale = MathF.Max(RenderSettings.ResolutionScale - Step, Least);
        (m_frames, m_late) = (0, 0);
    }

    /// <summary>Another scene may be lighter.</summary>
    public void Reset()
    {
        RenderSettings.ResolutionScale = 1f;
        (m_frames, m_late) = (0, 0);
    }
}
