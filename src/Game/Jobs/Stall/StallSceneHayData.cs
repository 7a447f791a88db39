/*
 * Sets up the raking of the stall and keeps count of it. beginHayReadyCase places the horse, the
 * rake and one dirty heap for each position; the spawned heaps go into m_hays, on which progress,
 * checkAllChange and findDirtyHay all rest. Once every heap there is changed, checkAllChange posts
 * the HaySuccess case.
 */
using System.Numerics;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The straw that has to be changed, and the rake for it.</summary>
public class StallSceneHayData : Component
{
    public SceneObject m_initCameraPosition = null!;
    public SceneObject m_toolPosition = null!;

    /// <summary>One for each heap.</summary>
    public List<SceneObject> m_hayPositions = [];

    /// <summary>What the rake slides on.</summary>
    public Collider m_stallFloorCollider = null!;

    /// <summary>Where the player's horse looks on.</summary>
    public SceneObject? m_horsePosition;

    private readonly List<Hay> m_hays = [];
    private Rake? m_rake;

    public Rake? rake => m_rake;

    /// <summary>
    /// The mean over the heaps: 1, 1, 0.5 and 0 give 0.625. The test for an empty list is needed
    /// because Average throws on one.
    /// </summary>
    public float progress => m_hays.Count == 0 ? 0f : m_hays.Average(static hay => hay.progress);

    public void initCameraPosition()
    {
        if (Camera.Main is { } camera)
            GraphicHelper.setParent(m_initCameraPosition, camera.Owner);
    }

    public void beginHayReadyCase()
    {
        if (m_horsePosition is not null)
            JobHorse.create(m_horsePosition, eHorseAnimation.Idle);
        loadRake();
        loadHays();
    }

    public void loadRake()
    {
        m_rake = GameResourceHelper.spawn<Rake>(eResource.Rake);
        if (m_rake is null)
            return;

        GraphicHelper.setParent(m_toolPosition, m_rake.Owner);
        m_rake.initialize(m_stallFloorCollider);
    }

    public void loadHays()
    {
        foreach (SceneObject position in m_hayPositions)
        {
            // A heap that cannot be spawned is left out of m_hays, so it neither lowers the
            // progress nor holds up the end.
            if (GameResourceHelper.spawn<Hay>(eResource.Hay) is not { } hay)
                continue;

            GraphicHelper.setParent(position, hay.Owner);
            hay.initialize(this, isClean: false);
            m_hays.Add(hay);
        }
    }

    public void checkAllChange()
    {
        if (m_hays.TrueForAll(static hay => hay.isChanged))
            GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eStallCase.HaySuccess));
    }

    /// <summary>
    /// The first unchanged heap in the order of loading; null when none is left.
    /// </summary>
    public Vector3? findDirtyHay() => m_hays.Find(static hay => !hay.isChanged)?.Transform.Position;
}
