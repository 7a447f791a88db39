using System.Numerics;
using Fernhoof.Client;

namespace Fernhoof.Jobs;

/// <summary>The soil in a hoof. It is clean when the last lump has fallen.</summary>
public class DirtyHorseHoof : Component
{
    public List<HorseHoofSoil> m_soils = [];

    private int m_dropSoilCount;

    public float progress => m_soils.Count(static soil => soil.isDropping) / (float)m_soils.Count;

    public void initialize()
    {
        Owner.SetActive(true);
        m_dropSoilCount = 0;
        foreach (HorseHoofSoil soil in m_soils)
            soil.initialize(this);
    }

    /// <summary>A lump has fallen.</summary>
    public void drop()
    {
        if (++m_dropSoilCount < m_soils.Count)
            return;

        Owner.SetActive(false);
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eSmithyCase.Trim));
    }

    public Vector3? findSoil() => m_soils.Find(static soil => !soil.isDropping)?.Transform.Position;
}
