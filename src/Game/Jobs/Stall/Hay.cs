using System.Numerics;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>A heap of straw. While it is raked the dirty straw sinks, and clean straw comes up in its place.</summary>
public partial class Hay : ScratchObject
{
    public SceneObject m_clean = null!;
    public SceneObject m_dirty = null!;

    /// <summary>As low as a heap can be: below the floor.</summary>
    public SceneObject m_bottomPosition = null!;

    /// <summary>Metres of height for each metre of raking.</summary>
    public float m_scratchValueWeight = 0.1f;

    private bool m_isChanged;
    private StallSceneHayData? m_hayData;

    public bool isChanged => m_isChanged;

    /// <summary>How far the clean straw is up, 0 to 1.</summary>
    public float progress => m_isChanged ? 1f : Math.Clamp(1f - (m_clean.Transform.Position.Y / m_bottomPosition.Transform.Position.Y), 0f, 1f);

    /// <param name="hayData">Hears when the heap is clean; null for one that is only to be seen.</param>
    /// <param name="isClean">It is clean from the start.</param>
    public void initialize(StallSceneHayData? hayData, bool isClean)
    {
        m_clean.SetActive(true);
        m_dirty.SetActive(true);
        m_isChanged = false;
        m_hayData = hayData;
        if (isClean)
        {
            m_clean.Transform.LocalPosition = Vector3.Zero;
            m_dirty.SetActive(false);
        }
        else
        {
            m_dirty.Transform.LocalPosition = Vector3.Zero;
            m_clean.Transform.Position = m_bottomPosition.Transform.Position;
        }
    }

    public override void scratch(float scratchValue)
    {
        if (m_isChanged)
            return;

        Vector3 lift = new(0f, m_scratchValueWeight * scratchValue, 0f);
        m_dirty.Transform.LocalPosition -= lift;
        if (m_dirty.Transform.Position.Y < m_bottomPosition.Transform.Position.Y)
            m_dirty.Transform.Position = m_bottomPosition.Transform.Position;

        m_clean.Transform.LocalPosition += lift;
        if (m_clean.Transform.Position.Y <= 0f)
            return;

        m_isChanged = true;
        m_clean.Transform.LocalPosition = Vector3.Zero;
        GameSoundHelper.post(eSfxId.Job_Straw_done);
        m_hayData?.checkAllChange();
    }
}
