/*
 * Spawns the models that screens and the farm show: buildings, boxes, props, farm horses, foals
 * and race horses. The public methods choose a look and a parent, either the caller's, a spot on
 * the stage that belongs to a profile mode, or none for drawing into a picture. They end in a few
 * private creators, which spawn the entity, put it in position through place and then dress or
 * animate it. A missing horse or a failed spawn gives null, so callers must check the result. A
 * replaced house is run by a coroutine that hides the interface meanwhile.
 */
using System.Collections;
using System.Numerics;
using Engine.Navigation;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

// Puts buildings on the farm, and horses and things on the stages of the screens.
public partial class FarmHorseController
{
    /// <summary>
    /// Hangs the building at its parent's origin and returns null if the resource cannot be made.
    /// It removes nothing, so two calls leave two buildings in one place; createBuildingFirst
    /// clears beforehand.
    /// </summary>
    public Props? createBuildingCommon(SceneObject parent, int resourceId)
    {
        var building = GameResourceHelper.getInstance().instantate<Props>(resourceId);
        if (building is null)
            return null;

        building.Owner.SetParent(parent, keepWorld: false);
        building.Transform.LocalPosition = Vector3.Zero;
        return building;
    }

    /// <summary>In the place of what stood there.</summary>
    public Props? createBuildingFirst(SceneObject parent, int resourceId)
    {
        // Clearing comes before the spawn, so if that fails the place stays empty.
        clear(parent);
        return createBuildingCommon(parent, resourceId);
    }

    /// <summary>Puts up the new house while the interface is away, for the player to see.</summary>
    public void createBuilding(eFarmHouse buildType, int resourceId)
    {
        // Other kinds of house, and a farm without that place, are passed over without a word.
        if (buildType is eFarmHouse.HorseHouse or eFarmHouse.Trainning && FarmHelper.instance.getBuildingPos(toAnchor(buildType)) is { } place)
            StartRoutine(coCreateBuilding(place, resourceId));
    }

    /// <summary>
    /// Puts a box under the parent with its scale reset after the parenting; null if it cannot be
    /// spawned.
    /// </summary>
    public BoxModel? createBoxCommon(SceneObject parent, eResource id, string layer)
    {
        var box = GameResourceHelper.spawn<BoxModel>(id);
        if (box is null)
            return null;

        GraphicHelper.setParent(parent, box.Owner);
        box.resetScale();
        ChangeLayersRecursively(box.Owner, layer);
        return box;
    }

    /// <summary>
    /// The mode picks the stage, and the thing hangs on that stage's house spot, where
    /// deleteModelsOnDummy later looks for it.
    /// </summary>
    public Props? createPropsCommon(eProfileMode mode, eResource id, string layer)
    {
        var props = GameResourceHelper.spawn<Props>(id);
        if (props is null)
            return null;

        GraphicHelper.setParent(FarmHelper.instance.getDummyPos((int)mode).house, props.Owner);
        props.resetScale();
        ChangeLayersRecursively(props.Owner, layer);
        return props;
    }

    /// <summary>
    /// The name has to match a member of eLayer, case included; an unknown one leaves the objects
    /// on the layers they had. TryParse also takes digits, so "5" gives the value 5.
    /// </summary>
    public static void ChangeLayersRecursively(SceneObject top, string layer)
    {
        if (Enum.TryParse(layer, out eLayer found))
            GraphicHelper.setLayer(top, (int)found);
    }

    /// <summary>A copy that is drawn into a picture. Null for a horse that the player does not have.</summary>
    public FarmHorse? createHorseCommonRenderTexture(string horseUuid, Vector3 position, Vector3 scale, string layer)
    {
        // No parent is given, as the copy belongs to no stage. The picture mode is set last, on
        // the finished horse.
        FarmHorse? horse = createCopy(horseUuid, null, position, scale, layer);
        horse?.setRenderTextureMode();
        return horse;
    }

    /// <summary>One that can still be won: a row of the item table.</summary>
    public FarmHorse? createHorseKindRenderTexture(int horseId, Vector3 position, Vector3 scale, string layer)
    {
        FarmHorse? horse = createKind(horseId, null, position, scale, layer);
        horse?.setRenderTextureMode();
        return horse;
    }

    /// <inheritdoc cref="createHorseCommonRenderTexture"/>
    public FarmHorse? createHorseCommon(eProfileMode mode, string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer) =>
        createCopy(horseUuid, parent, position, scale, layer);

    /// <summary>The same on the stage of a screen.</summary>
    public FarmHorse? createHorseProfile(eProfileMode mode, string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer) =>
        createCopy(horseUuid, FarmHelper.instance.getDummyPos((int)mode).horse, position, scale, layer);

    /// <summary>One of a pair: mares and stallions have a place each.</summary>
    public FarmHorse? createHorseMate(eProfileMode mode, string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        // For a horse that findHorse does not know, isMale is false, but createCopy then returns
        // null, so nothing lands in the mare's place.
        UIDummy stage = FarmHelper.instance.getDummyPos((int)mode);
        bool isMale = findHorse(horseUuid)?.gender == eGender.Male;
        return createCopy(horseUuid, isMale ? stage.horseMate : stage.horse, position, scale, layer);
    }

    /// <summary>A visiting stud, in the place of the player's own.</summary>
    public FarmHorse? createStudMate(eProfileMode mode, LocalMyHorse stud, string layer)
    {
        // Built from the stud's item id, because createCopy would need findHorse to know the uuid.
        // The uuid is therefore set by hand afterwards.
        FarmHorse? horse = createKind(stud.id, FarmHelper.instance.getDummyPos((int)mode).horseMate, Vector3.Zero, Vector3.One, layer);
        if (horse is not null)
            horse.horseUuid = stud.uuid;
        return horse;
    }

    public Foal? createFoalCommon(string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        // The horse is looked up before the model is spawned, so an unknown uuid leaves no stray
        // foal in the scene.
        if (findHorse(horseUuid) is not { } owned || createFoalCopy(parent, position, scale, layer) is not { } foal)
            return null;

        foal.wearCoat(owned.id);
        return foal;
    }

    /// <summary>A foal in the coat that its model comes with.</summary>
    public Foal? createFoalCommonRenderTexture(Vector3 position, Vector3 scale, string layer) => createFoalCopy(null, position, scale, layer);

    /// <summary>
    /// A race horse in the coat of one of the player's horses, idling with the delay flag set,
    /// unlike those on a stage.
    /// </summary>
    public RaceHorse? createRaceHorseCommonRenderTexture(string horseUuid, Vector3 position, Vector3 scale, string layer) =>
        findHorse(horseUuid) is { } owned ? createRunner(owned.id, null, position, scale, layer, isDelay: true) : null;

    /// <summary>The same for a runner of the present field.</summary>
    public RaceHorse? createRaceAiHorseCommonRenderTexture(string horseUuid, Vector3 position, Vector3 scale, string layer) =>
        findSelectAiHorseByUuid(horseUuid) is { } runner ? createRunner(runner.lookId, null, position, scale, layer, isDelay: true) : null;

    public RaceHorse? createRaceHorseCommon(
        eProfileMode mode, string horseUuid, Vector3 position, Vector3 scale, SceneObject? parent, string layer) =>
        findHorse(horseUuid) is { } owned ? createRunnerOnStage(mode, owned.id, position, scale, parent, layer) : null;

    /// <summary>
    /// Rivals are found by uuid in the present field and take their coat from lookId, where the
    /// player's horses take it from their item id.
    /// </summary>
    public RaceHorse? createRaceAiHorseCommon(
        eProfileMode mode, string horseUuid, Vector3 position, Vector3 scale, SceneObject? parent, string layer) =>
        findSelectAiHorseByUuid(horseUuid) is { } runner ? createRunnerOnStage(mode, runner.lookId, position, scale, parent, layer) : null;

    /// <summary>
    /// Destroys the first child on the house spot and no further ones, so it fits a stage that
    /// holds one model at a time. The check for missing stages comes first because getDummyPos is
    /// asked next.
    /// </summary>
    public void deleteModelsOnDummy(eProfileMode mode)
    {
        if (!FarmHelper.instance.isNullDummyPos && FarmHelper.instance.getDummyPos((int)mode).house.Children.FirstOrDefault() is { } model)
            ResourceHelper.instance.DestroyObject(model, nameof(eSceneStatus.Lobby));
    }

    public void SetHorseEventHandlerStop() => Receivers.tell<IHorseEvents>(events => events.stop());

    /// <summary>A place on the pasture that the player sees, away from the first horse.</summary>
    public void getHorseFollowEventTargetPosition(Action<bool, Vector3> callback)
    {
        // Needs a region to move in and at least one horse to measure from; otherwise the callback
        // gets false and a zero place. A found place is moved to the nearest point of the
        // navigation grid, or kept as it is when there is no ground or no such point.
        if (World.FindComponent<HorseMoveRegion>() is { } region && FarmEntityHelper.instance.horses.Count > 0)
            region.getHorseFollowEventTargetPosition(FarmEntityHelper.instance.getHorsePosition(isFoal: false), (isFound, place) =>
                callback(isFound, isFound && NavigationGround.Of(World) is { } ground ? ground.Grid.Nearest(place) ?? place : place));
        else
            callback(false, Vector3.Zero);
    }

    public void comebackHorsePosition(Action? arriveCallback) => FarmHelper.instance.comebackHorsePosition(arriveCallback);

    /// <summary>
    /// Numbers the building places: 1 for training, 0 for anything else. createBuilding lets just
    /// the two known kinds through, so 0 means the horse house there.
    /// </summary>
    private static int toAnchor(eFarmHouse kind) => kind == eFarmHouse.Trainning ? 1 : 0;

    private static void clear(SceneObject parent)
    {
        // Walks over a copy of the list, since destroying a child may change the list while it is
        // read.
        foreach (SceneObject child in parent.Children.ToArray())
            child.Destroy();
    }

    /// <summary>
    /// Swaps the house in view of the player. Counted from the start, the interface goes at 0.1
    /// seconds, the old house at 0.5, the new one comes at 1.0, and the interface returns at 2.0.
    /// </summary>
    private IEnumerator coCreateBuilding(SceneObject place, int resourceId)
    {
        yield return Wait.Seconds(0.1f);
        try
        {
            GameMsgHelper.post(new setEnableUI(false));
            GameMsgHelper.post(new ChangeGlovalVolume(VolumePosition.Farm));
            yield return Wait.Seconds(0.4f);
            clear(place);
            yield return Wait.Seconds(0.5f);
            createBuildingCommon(place, resourceId);
            yield return Wait.Seconds(1f);
            GameMsgHelper.post(new ChangeGlovalVolume(VolumePosition.HorseHouse));
        }
        finally
        {
            // In a finally block, so the interface also comes back when a step above throws;
            // without it the player would be left with no controls.
            GameMsgHelper.post(new setEnableUI(true));
        }
    }

    /// <summary>
    /// A farm horse in the coat of an owned one that carries its uuid. Ownership is checked first,
    /// so nothing is spawned for an unknown uuid.
    /// </summary>
    private static FarmHorse? createCopy(string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        if (findHorse(horseUuid) is not { } owned || createKind(owned.id, parent, position, scale, layer) is not { } horse)
            return null;

        horse.horseUuid = horseUuid;
        return horse;
    }

    private static FarmHorse? createKind(int horseId, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        if (GameResourceHelper.spawn<FarmHorse>(eResource.FarmHorse) is not { } horse)
            return null;

        // Set before place, which calls initialize, so the entity already knows at that point that
        // it is not one of the farm's.
        horse.m_isPlayFarm = false;
        place(horse, parent, position, scale, layer);
        horse.wearCoat(horseId);
        return horse;
    }

    /// <summary>
    /// Leaves the coat alone; createFoalCommon puts the owned foal's coat on afterwards.
    /// </summary>
    private static Foal? createFoalCopy(SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        var foal = GameResourceHelper.spawn<Foal>(eResource.Foal);
        if (foal is null)
            return null;

        place(foal, parent, position, scale, layer);
        foal.selectFoalAnimation();
        return foal;
    }

    /// <summary>
    /// Takes the coat from an item id, so it serves the player's horses and rivals alike; isDelay
    /// is handed on to the idle animation.
    /// </summary>
    private static RaceHorse? createRunner(int horseId, SceneObject? parent, Vector3 position, Vector3 scale, string layer, bool isDelay)
    {
        var horse = GameResourceHelper.spawn<RaceHorse>(eResource.RaceHorse);
        if (horse is null)
            return null;

        place(horse, parent, position, scale, layer);
        horse.wearCoat(horseId);
        horse.HorseIdle(isDelay);
        return horse;
    }

    /// <summary>Under an object of the caller's the horse takes that one's place and its own size.</summary>
    private static RaceHorse? createRunnerOnStage(
        eProfileMode mode, int horseId, Vector3 position, Vector3 scale, SceneObject? parent, string layer) => parent is null
            ? createRunner(horseId, FarmHelper.instance.getDummyPos((int)mode).horse, position, scale, layer, isDelay: false)
            : createRunner(horseId, parent, parent.Transform.Position, Vector3.One, layer, isDelay: false);

    /// <summary>
    /// Shared set-up for spawned horses and foals. The order counts: the parent comes first because
    /// position and scale are local to it, and both are set after initialize so that they hold
    /// whatever that did. The given position therefore goes to initialize, while the entity ends at
    /// its parent's origin: (2, 0, 0) still gives local zero. The layer comes last, to reach the
    /// children that exist by then.
    /// </summary>
    private static void place(Entity entity, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        GraphicHelper.setParent(parent, entity.Owner);
        entity.initialize(position);
        entity.Transform.LocalPosition = Vector3.Zero;
        entity.Transform.LocalScale = scale;
        ChangeLayersRecursively(entity.Owner, layer);
    }
}
