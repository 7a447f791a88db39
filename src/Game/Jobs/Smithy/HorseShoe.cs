/*
 * Carries a shoe through its steps at the hoof. A worn shoe gets its nails and model, and once the
 * last nail is pulled it drops and the scene goes on to RemoveSoil. A new shoe is carried by the
 * player until its model touches the hoof and calls snap; on arrival the scene goes on to
 * Hammering, where nails are loaded and the last one driven leads to Success. The steps follow one
 * another through posted SetWorldSceneCaseMsg messages.
 */
using System.Collections;
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>A horseshoe: the worn one whose nails are pulled, and the new one that the player puts on and nails down.</summary>
public partial class HorseShoe : PickingObject
{
    private const float BeforeDrop = 0.5f;
    /// <summary>
    /// Longer than the Drop clip of 0.9 s, so the scene changes after the fall has ended.
    /// </summary>
    private const float DropTime = 1f;
    private const float SuccessTime = 1f;

    public List<NailHole> m_nailHoles = [];
    public StateAnimator m_animator = null!;

    /// <summary>What looks like a shoe goes in here.</summary>
    public SceneObject m_modelParent = null!;

    private SceneObject? m_model;
    /// <summary>
    /// Set by beginAddHorseShoeCase; snap relies on it and must not run earlier.
    /// </summary>
    private SceneObject? m_snapHorseShowPosition;

    public enum eMotion
    {
        Idle = 0,
        Drop = 1,
    }

    /// <summary>Share of the nails that are done with.</summary>
    public float nailProgress => m_nailHoles.Count(static hole => hole.nail is { isDone: true }) / (float)m_nailHoles.Count;

    public void beginRemoveHorseShoeCase()
    {
        // The worn shoe stays on the hoof while its nails are pulled, so it can't be picked up.
        m_isActivePicking = false;
        loadNails(eResource.DirtyHorseShoeNailModel, HorseShoeNail.eMotion.Idle);
        loadModel(eResource.DirtyHorseShoeModel);
    }

    public void loadNails(eResource modelResource, HorseShoeNail.eMotion motion)
    {
        for (int i = 0; i < m_nailHoles.Count; i++)
        {
            NailHole hole = m_nailHoles[i];
            hole.nail = GameResourceHelper.spawn<HorseShoeNail>(eResource.HorseShoeNail);
            if (hole.nail is null)
                continue;

            GraphicHelper.setParent(hole.gameObject, hole.nail.Owner);
            // The hole's index becomes the nail's number, unique within the shoe; the tool
            // colliders use it to take each nail once.
            hole.nail.initialize(this, i, modelResource, motion);
        }
    }

    public SceneObject? loadModel(eResource resource)
    {
        // The old look goes first, so a shoe never shows two models at once.
        destroyModel();
        m_model = GameResourceHelper.spawn<ShoeingModel>(resource)?.Owner;
        if (m_model is not null)
            GraphicHelper.setParent(m_modelParent, m_model);
        return m_model;
    }

    public void destroyModel()
    {
        // A model that was already destroyed elsewhere is only forgotten.
        if (m_model.IsAlive())
            m_model.Destroy();
        m_model = null;
    }

    public void playMotion(eMotion motion) => m_animator.Play(motion.ToString());

    /// <param name="snapPosition">Where it belongs on the hoof.</param>
    public void beginAddHorseShoeCase(SceneObject snapPosition)
    {
        m_isActivePicking = true;
        m_snapHorseShowPosition = snapPosition;
        // The model needs this shoe in order to call snap when it touches the catcher.
        loadModel(eResource.NewHorseShoeModel)?.GetComponent<NewHorseShoeModel>()?.initialize(this);
    }

    public void endAddHorseShoeCase() => letGo();

    public void beginHammeringCase() => loadNails(eResource.NewHorseShoeNailModel, HorseShoeNail.eMotion.PushIdle);

    public void checkAllNailPulledOut()
    {
        // Each pulled nail asks this. With five of six out it is false, so the sixth starts the
        // drop; a hole without a nail counts as not done.
        if (m_nailHoles.TrueForAll(static hole => hole.nail is { isPulledOut: true }))
            StartRoutine(coDrop());
    }

    public void checkAllNailPush()
    {
        if (m_nailHoles.TrueForAll(static hole => hole.nail is { isPush: true }))
            StartRoutine(coSuccess());
    }

    /// <summary>Near enough: it slips into its place by itself.</summary>
    public void snap()
    {
        // Let go first, so that the player's hand and the move don't both steer the shoe.
        letGo();
        // The message waits for the arrival, so the nails are loaded into a shoe that is already
        // in its place.
        new LerpMove
        {
            startPosition = Transform.Position,
            destPosition = m_snapHorseShowPosition!.Transform.Position,
            moveObject = Owner,
            speed = GameSettings.instance.partTimeJob.newHorseShoe.snapSpeed,
            arriveCallback = static () =>
            {
                GameSoundHelper.post(eSfxId.Job_Shoe_set);
                GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eSmithyCase.Hammering));
            },
        }.move();
    }

    /// <summary>
    /// Skips holes without a nail, and gives null when no nail is waiting.
    /// </summary>
    public Vector3? findWaitingNail() => m_nailHoles.Find(static hole => hole.nail is { isDone: false })?.gameObject.Transform.Position;

    private IEnumerator coDrop()
    {
        yield return Wait.Seconds(BeforeDrop);
        playMotion(eMotion.Drop);
        yield return Wait.Seconds(DropTime);
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eSmithyCase.RemoveSoil));
    }

    private static IEnumerator coSuccess()
    {
        yield return Wait.Seconds(SuccessTime);
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eSmithyCase.Success));
    }

    /// <summary>
    /// Pairs a fixed place on the shoe with its nail, which is null until loadNails has run or when
    /// the spawn fails.
    /// </summary>
    public class NailHole
    {
        public SceneObject gameObject = null!;
        public HorseShoeNail? nail;
    }
}
