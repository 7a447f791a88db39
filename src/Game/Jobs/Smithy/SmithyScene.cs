/*
 * Holds the one hoof and the tools, and tells for the current state how far the work is, which
 * tool does it and where. The scene spawns the hoof, readies the tools and then starts the state
 * machine, whose cases call back into the begin and end methods. Those methods exist only for
 * steps that concern the hoof; for the others the cases go to m_tools directly.
 */
using System.Numerics;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>A horse gets new shoes: one hoof, seen as the smith sees it.</summary>
public partial class SmithyScene : GameScene, IJobPlace
{
    /// <summary>Where the hoof is held.</summary>
    public SceneObject m_horseFootPosition = null!;

    public SmithyTools m_tools = null!;

    private HorseFoot m_horseFoot = null!;

    /// <summary>
    /// A shoe that is not there counts as finished, 1. Putting on the shoe has no measure and stays
    /// at 0 until the state changes.
    /// </summary>
    public float stepProgress => (eSmithyCase)getCurState() switch
    {
        eSmithyCase.RemoveHorseShoe => m_horseFoot.dirtyHorseShoe?.nailProgress ?? 1f,
        eSmithyCase.RemoveSoil => m_horseFoot.m_dirtyHorseHoof.progress,
        eSmithyCase.Trim => m_horseFoot.m_roughHorseHoof.progress,
        eSmithyCase.AddHorseShoe => 0f,
        eSmithyCase.Hammering => m_tools.newHorseShoe?.nailProgress ?? 1f,
        _ => 1f,
    };

    public PickingObject? tool => m_tools.findTool((eSmithyCase)getCurState());

    /// <summary>
    /// Nails and soil are searched for anew at each call, so the place moves on with the work; the
    /// shoe's place is fixed.
    /// </summary>
    public Vector3? workPlace => (eSmithyCase)getCurState() switch
    {
        eSmithyCase.RemoveHorseShoe => m_horseFoot.dirtyHorseShoe?.findWaitingNail(),
        eSmithyCase.RemoveSoil => m_horseFoot.m_dirtyHorseHoof.findSoil(),
        eSmithyCase.Trim or eSmithyCase.AddHorseShoe => m_horseFoot.horseShoePosition.Transform.Position,
        eSmithyCase.Hammering => m_tools.newHorseShoe?.findWaitingNail(),
        _ => null,
    };

    public override void initialize()
    {
        base.initialize();
        loadHorseFoot();
        m_tools.initialize();
        // Comes last, as the first case needs both the hoof and the tools.
        initStateMachine<SmithyStateMachine>((int)eSmithyCase.RemoveHorseShoe);
    }

    public void loadHorseFoot()
    {
        m_horseFoot = GameResourceHelper.spawn<HorseFoot>(eResource.HorseFoot)!;
        GraphicHelper.setParent(m_horseFootPosition, m_horseFoot.Owner);
        m_horseFoot.initialize();
    }

    public void beginRemoveHorseShoeCase()
    {
        m_horseFoot.beginRemoveHorseShoeCase();
        m_tools.beginRemoveHorseShoeCase();
    }

    public void endRemoveHorseShoeCase()
    {
        m_horseFoot.endRemoveHorseShoeCase();
        m_tools.endRemoveHorseShoeCase();
    }

    public void beginAddHorseShoeCase() => m_tools.beginAddHorseShoeCase(m_horseFoot.horseShoePosition);

    public void endAddHorseShoeCase() => m_tools.endAddHorseShoeCase();
}
