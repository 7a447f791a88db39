using System.Numerics;

namespace Fernhoof.Jobs;

/// <summary>A splash of mud. The sponge wipes it away.</summary>
public class WashingDirtyDecal : ScratchObject
{
    /// <summary>Metres still to go.</summary>
    public float m_totalScratchValue = 1f;

    /// <summary>The mud that is seen.</summary>
    public SceneObject m_model = null!;

    private float m_oriTotalScratchValue;
    private Vector3 m_oriModelScale;

    public void initialize()
    {
        m_oriTotalScratchValue = m_totalScratchValue;
        m_oriModelScale = m_model.Transform.LocalScale;
    }

    public override void scratch(float scratchValue)
    {
        m_totalScratchValue = MathF.Max(m_totalScratchValue - scratchValue, 0f);
        m_model.Transform.LocalScale = m_totalScratchValue / m_oriTotalScratchValue * m_oriModelScale;
    }
}
