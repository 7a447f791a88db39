/*
 * Runs the foal's part of the stall: camera, feeding bottle, poses and, at the end, the birth
 * request to LocalServer. initialize has to come first, because it stores the mare's uuid, through
 * which findBaby looks up the foal afresh on each call and by which requestBorn chooses its path.
 * Some of the begin methods also push the StallScene on to its next case. With a mare, the birth
 * ends in the foal house; without one, the new horse is shown and the start scene is loaded.
 */
using System.Collections;
using Engine.Rendering;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Player;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

/// <summary>The foal's side of the stall: it is named, it can be fed and stroked, and then it is one of the player's horses.</summary>
public class StallSceneFoalData : Component
{
    private const float BornShowTime = 5f;
    private const float Pride = 1.2f;

    /// <summary>Places of the camera: at first, to feed and to stroke.</summary>
    public SceneObject m_initCameraPosition = null!;
    public SceneObject m_feedingCameraPosition = null!;
    public SceneObject m_strokeCameraPosition = null!;

    /// <summary>Where the horse is shown that the foal becomes.</summary>
    public SceneObject m_foalPosition = null!;

    public SceneObject m_feedingBottlePosition = null!;

    /// <summary>Only to be seen; always clean.</summary>
    public List<Hay> m_hays = [];

    public Foal m_foal = null!;

    private readonly SmoothRotationMove m_cameraMove = new();
    private FeedingBottle? m_feedingBottle;
    private string m_matingHorseUuid = "";
    private FarmHorse? m_horse;

    public FeedingBottle? feedingBottle => m_feedingBottle.OrNull();

    /// <summary>Empty while the foal has no name yet.</summary>
    public string babyName => findBaby()?.name ?? "";

    /// <param name="matingHorseUuid">The mare; empty for the player's very first horse.</param>
    public void initialize(string matingHorseUuid)
    {
        m_matingHorseUuid = matingHorseUuid;
        m_foal.initialize(m_foal.Transform.Position);
        if (findBaby() is { } baby)
            m_foal.wearCoat(baby.id);
        foreach (Hay hay in m_hays)
            hay.initialize(null, isClean: true);
        initCameraPosition();
    }

    /// <summary>
    /// Hangs the camera on its first place at once, where setCameraPosition lets it glide.
    /// </summary>
    public void initCameraPosition()
    {
        if (Camera.Main is { } camera)
            GraphicHelper.setParent(m_initCameraPosition, camera.Owner);
    }

    /// <summary>The camera glides there.</summary>
    public void setCameraPosition(SceneObject target)
    {
        if (Camera.Main is not { } camera)
            return;

        // The glide starts from wherever the camera is now, so a call in the middle of an earlier
        // glide carries on from there. The one mover is reused, and its old goal is overwritten.
        m_cameraMove.startPosition = camera.Transform.Position;
        m_cameraMove.startRotation = camera.Transform.Rotation;
        m_cameraMove.destPosition = target.Transform.Position;
        m_cameraMove.destRotation = target.Transform.Rotation;
        m_cameraMove.moveObject = camera.Owner;
        m_cameraMove.move();
    }

    public void loadFeedingBottle()
    {
        // The foal's running routine is stopped first, so that it cannot put another animation
        // over the drinking one. The bottle's place is matched to the foal's milk point before the
        // bottle is hung on it.
        m_foal.stopCoroutine();
        m_foal.setAnimation(HorseAnimation.findClipName(eHorseAnimation.FoalEatMilk), false);
        m_foal.copyMilkPointTransform(m_feedingBottlePosition);
        m_feedingBottle = GameResourceHelper.spawn<FeedingBottle>(eResource.FeedingBottle);
        if (m_feedingBottle is not null)
            GraphicHelper.setParent(m_feedingBottlePosition, m_feedingBottle.Owner);
    }

    public void destroyFeedingBottle()
    {
        // Only a living bottle is destroyed, but the field is cleared either way, so a second call
        // does nothing.
        if (m_feedingBottle.IsAlive())
            ResourceHelper.instance.DestroyObject(m_feedingBottle.Owner, nameof(eSceneStatus.Lobby));
        m_feedingBottle = null;
    }

    /// <summary>
    /// FoalStanding is only a passage: nothing is set on the foal, and the scene moves straight on
    /// to FoalFeeding.
    /// </summary>
    public void beginFoalStandingCase(StallScene scene) => scene.setStateMachineCase((int)eStallCase.FoalFeeding);

    public void beginFoalSleepCase(StallScene scene)
    {
        m_foal.stopCoroutine();
        m_foal.setAnimation(HorseAnimation.findClipName(eHorseAnimation.FoalSleep), false);
        // The next case is set at once, without waiting for the sleeping clip to end.
        scene.setStateMachineCase((int)eStallCase.FoalStroke);
    }

    public void beginFoalStrokeCase()
    {
        m_foal.beginBodyStroke();
        setCameraPosition(m_strokeCameraPosition);
    }

    /// <summary>From now on the foal is the player's, under its name.</summary>
    public void requestBorn()
    {
        // Without the stall's UI the name is empty: the mating path then sends no naming request,
        // while the first-horse path sends the empty name.
        string foalName = UIScene.instance<UIStallScene>()?.foalName ?? "";
        if (m_matingHorseUuid.Length == 0)
            requestFirstBorn(foalName);
        else
            requestMatingBorn(foalName);
    }

    public void requestFirstBorn(string foalName)
    {
        // Only a success that also carries a horse leads on. The horse is loaded before the
        // routine starts, since coHorseStanding reads m_horse 0.1 seconds later.
        if (LocalServer.instance.request<S2C_FirstBorn>(new C2S_FirstBorn { foalName = foalName }) is not { isSuccess: true, horse: { } horse })
            return;

        loadHorse(horse);
        StartRoutine(coHorseStanding());
        After(BornShowTime, loadNextScene);
    }

    public void loadHorse(LocalMyHorse horse) => m_horse = JobHorse.create(m_foalPosition, horse.id, eHorseAnimation.Idle);

    public void loadNextScene() => GameSceneHelper.getInstance().loadStartScene(isStartApp: true);

    /// <summary>Whatever the answer is, the player must get out of here again; a refusal has been shown by then.</summary>
    private void requestMatingBorn(string foalName)
    {
        // The order matters, as the birth request is itself one of the conditions: it is sent once
        // a foal is found, and the name only after its success. If the foal is called Luna and the
        // player keeps Luna, only the birth is sent; if he types Stella, a naming request follows.
        if (findBaby() is { } baby
            && LocalServer.instance.request<S2C_MatingBorn>(new C2S_MatingBorn { momUuid = m_matingHorseUuid, babyUuid = baby.uuid }) is { isSuccess: true }
            && foalName.Length > 0 && foalName != baby.name)
        {
            LocalServer.instance.request<S2C_HorseNaming>(new C2S_HorseNaming { horseUuid = baby.uuid, horseName = foalName });
        }

        After(Pride, goToFoals);
    }

    /// <summary>The foal moves in with the others.</summary>
    private void goToFoals() => GameMsgHelper.post(new LoadFarmSceneMsg(eScene.HorseHouse, eMainMenu.HorseHouse, null,
        new GameCutSceneHelper.cutSceneData { m_curCutScene = eCutScene.None, m_curHorseUuid = findBaby()?.uuid ?? "" }, eHorseHouseTab.FoalHouse));

    /// <summary>
    /// Goes from the mare to her foalId and from there to the foal. Null when the mare is not
    /// found, her foalId is empty or the foal itself is not found, so callers have to allow for
    /// that.
    /// </summary>
    private LocalMyHorse? findBaby() =>
        ItemHelper.instance.findSelectHorseByUuid(m_matingHorseUuid) is { foalId.Length: > 0 } mare ? ItemHelper.instance.findSelectHorseByUuid(mare.foalId) : null;

    private IEnumerator coHorseStanding()
    {
        yield return Wait.Seconds(0.1f);
        // JobHorse.create gives null when no horse could be spawned. The routine then ends here,
        // while the timer for the next scene runs on by itself.
        if (m_horse is not { } horse)
            yield break;

        string idle = HorseAnimation.findClipName(eHorseAnimation.Idle);
        horse.setAnimation(idle, false);
        yield return Wait.Seconds(horse.getAnimationLength(idle));
    }
}
