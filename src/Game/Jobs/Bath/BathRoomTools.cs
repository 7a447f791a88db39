/*
 * Holds the sponge and the spray, each loaded at its own mark for one step and put away when that
 * step ends.
 */
namespace Fernhoof.Jobs;

/// <summary>Sponge and water.</summary>
public class BathRoomTools : PartTimeJobTools
{
    public SceneObject m_waterSprayPosition = null!;
    public SceneObject m_spongePosition = null!;

    private Sponge? m_sponge;
    private WaterSpray? m_waterSpray;

    public Sponge? sponge => m_sponge;

    public WaterSpray? waterSpray => m_waterSpray;

    public void loadSponge() => m_sponge = loadTool<Sponge>(eResource.Sponge, m_spongePosition);

    public void loadWaterSpray() => m_waterSpray = loadTool<WaterSpray>(eResource.WaterSpray, m_waterSprayPosition);

    /// <summary>
    /// The callback takes the field by reference when it runs, so it acts on the tool held then.
    /// </summary>
    public void destroySponge() => putAway(m_sponge, () => destroyTool(ref m_sponge));

    public void destroyWaterSpray() => putAway(m_waterSpray, () => destroyTool(ref m_waterSpray));
}
