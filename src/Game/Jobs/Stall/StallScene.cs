/*
 * Runs one of two jobs in the same stall, chosen by the data the scene was loaded with: care for a
 * newborn foal, or fresh straw. The chosen side is switched on and set up, then the state machine
 * starts at the given case. From there the cases call the begin, update and end methods, which
 * mostly pass the work to the side's data component.
 */
using System.Numerics;
using Fernhoof.Scenes;

namespace Fernhoof.Jobs;

/// <summary>A stall from inside. A foal is born here, or the player changes the straw.</summary>
public partial class StallScene : GameScene, IJobPlace
{
    public StallSceneFoalData m_foalData = null!;
    public StallSceneHayData m_hayData = null!;

    /// <summary>
    /// One care value from 0 to 1 covers two steps, feeding the first half and stroking the second:
    /// 0.25 is half of feeding, 0.75 half of stroking. Nothing is clamped, so 0.6 during feeding
    /// gives 1.2.
    /// </summary>
    public float stepProgress => (eStallCase)getCurState() switch
    {
        eStallCase.HayReady => m_hayData.progress,
        eStallCase.FoalFeeding => 2f * careProgress,
        eStallCase.FoalStroke => (2f * careProgress) - 1f,
        _ => 1f,
    };

    public PickingObject? tool => getCurState() == (int)eStallCase.HayReady ? m_hayData.rake : null;

    public Vector3? workPlace => getCurState() == (int)eStallCase.HayReady ? m_hayData.findDirtyHay() : null;

    /// <summary>The player looks after a newborn foal, and may stop whenever he likes.</summary>
    public bool isFoalCare => (eStallCase)getCurState() is >= eStallCase.FoalFeeding and <= eStallCase.FoalStroke;

    private static float careProgress => UIScene.instance<UIStallScene>()?.careProgress ?? 0f;

    public override void initialize()
    {
        base.initialize();

        // Without a word of what it is for there is always straw to change.
        StallSceneLoadData load = SceneHelper.instance.loadData as StallSceneLoadData ?? new StallSceneLoadData { defaultCase = eStallCase.DefaultHay };
        m_foalData.Owner.SetActive(false);
        m_hayData.Owner.SetActive(false);
        // Only FoalNaming opens the foal's side; every other start case gets the straw.
        if (load.defaultCase != eStallCase.FoalNaming)
        {
            m_hayData.Owner.SetActive(true);
            m_hayData.initCameraPosition();
        }
        else
        {
            m_foalData.Owner.SetActive(true);
            m_foalData.initialize(load.matingHorseUuid);
        }

        // Must follow the choice of side, since the first case works on what was set up above.
        initStateMachine<StallStateMachine>((int)load.defaultCase);
    }

    public void beginFoalStandingCase() => m_foalData.beginFoalStandingCase(this);

    public void beginFoalFeedingCase()
    {
        m_foalData.loadFeedingBottle();
        m_foalData.setCameraPosition(m_foalData.m_feedingCameraPosition);
    }

    /// <summary>
    /// Does nothing without a bottle, which is loaded when feeding begins and destroyed when it
    /// ends.
    /// </summary>
    public void updateFoalFeedingCase() => m_foalData.feedingBottle?.update();

    public void endFoalFeedingCase() => m_foalData.destroyFeedingBottle();

    public void beginFoalSleepCase() => m_foalData.beginFoalSleepCase(this);

    public void beginFoalStrokeCase() => m_foalData.beginFoalStrokeCase();

    public void endFoalStrokeCase() => m_foalData.m_foal.endBodyStroke();

    public void beginFoalLevelUpCase() => m_foalData.requestBorn();

    public void beginHayReadyCase() => m_hayData.beginHayReadyCase();
}
