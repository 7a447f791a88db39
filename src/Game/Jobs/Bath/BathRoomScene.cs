/*
 * Runs the bath: the cases of the state machine call the begin and end methods, and these load and
 * remove what each step needs. The foam made for rubbing stays for the rinse, so washing relies on
 * the rub case having run. The properties answer for the current case by asking tools and bubbles;
 * outside Rub and Washing there is no tool and no place to work.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Horses;
using Fernhoof.Scenes;

namespace Fernhoof.Jobs;

/// <summary>A horse is washed: soaped all over, then rinsed.</summary>
public partial class BathRoomScene : GameScene, IJobPlace
{
    public BathRoomTools m_tools = null!;
    public WashingDirtyDecals m_dirtyDecals = null!;
    public WashingBubbles m_bubbles = null!;

    /// <summary>Where the player's horse stands.</summary>
    public SceneObject m_horsePosition = null!;

    /// <summary>The glitter of a clean coat.</summary>
    public ParticleSystem m_shine = null!;

    /// <summary>
    /// The mean over the bubbles: with eight of them, two done and six untouched give 0.25. Other
    /// cases count as finished.
    /// </summary>
    public float stepProgress => getCurState() switch
    {
        (int)eBathRoomCase.Rub => m_bubbles.getProgress(WashingBubble.eScratch.Rub),
        (int)eBathRoomCase.Washing => m_bubbles.getProgress(WashingBubble.eScratch.Washing),
        _ => 1f,
    };

    public PickingObject? tool => getCurState() switch
    {
        (int)eBathRoomCase.Rub => m_tools.sponge,
        (int)eBathRoomCase.Washing => m_tools.waterSpray,
        _ => null,
    };

    public Vector3? workPlace => getCurState() switch
    {
        (int)eBathRoomCase.Rub => m_bubbles.findNext(WashingBubble.eScratch.Rub),
        (int)eBathRoomCase.Washing => m_bubbles.findNext(WashingBubble.eScratch.Washing),
        _ => null,
    };

    public override void initialize()
    {
        base.initialize();
        m_tools.initialize();
        // Comes after the tools are ready, because the rub case it starts with loads the sponge
        // from them.
        initStateMachine<BathRoomStateMachine>((int)eBathRoomCase.Rub);
    }

    public void beginRubCase()
    {
        JobHorse.create(m_horsePosition, eHorseAnimation.Idle);
        m_tools.loadSponge();
        m_bubbles.beginRubCase();
        m_dirtyDecals.beginRubCase();
    }

    public void endRubCase()
    {
        m_tools.destroySponge();
        m_dirtyDecals.endRubCase();
    }

    public void beginWashingCase() => m_tools.loadWaterSpray();

    public void endWashingCase()
    {
        m_tools.destroyWaterSpray();
        m_shine.Play();
    }
}
