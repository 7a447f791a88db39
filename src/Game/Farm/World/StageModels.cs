/*
 * Spawns horses, foals, boxes and props from game resources and hangs them under a parent, or
 * under none when the caller passes null. The horse methods lead to createKind, which needs just
 * the number of a kind; those that start from a uuid go through createCopy first, to look the
 * horse up among the player's own. Foals take a parallel path through createFoalCopy, and both
 * paths share place for parent, position, scale and layer. Stages come from FarmHelper by profile
 * mode and must exist by then. Creation gives null when a lookup or a spawn fails, so callers have
 * to expect that.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>Puts horses and things on the stages of the screens.</summary>
public static class StageModels
{
    extension(FarmHorseController farm)
    {
        public BoxModel? createBoxCommon(SceneObject parent, eResource id, string layer)
        {
            // Spawning comes first, so a failed spawn returns before the parent is touched.
            var box = GameResourceHelper.spawn<BoxModel>(id);
            if (box is null)
                return null;

            GraphicHelper.setParent(parent, box.Owner);
            box.resetScale();
            FarmHorseController.ChangeLayersRecursively(box.Owner, layer);
            return box;
        }

        public Props? createPropsCommon(eProfileMode mode, eResource id, string layer)
        {
            var props = GameResourceHelper.spawn<Props>(id);
            if (props is null)
                return null;

            // The mode, cast to a number, selects the stage. Props go under its house object, the
            // same one that deleteModelsOnDummy takes its model from.
            GraphicHelper.setParent(FarmHelper.instance.getDummyPos((int)mode).house, props.Owner);
            props.resetScale();
            FarmHorseController.ChangeLayersRecursively(props.Owner, layer);
            return props;
        }

        /// <summary>A copy that is drawn into a picture. Null for a horse that the player does not have.</summary>
        public FarmHorse? createHorseCommonRenderTexture(string horseUuid, Vector3 position, Vector3 scale, string layer)
        {
            // The null parent keeps the copy off the stages. A horse that is not found stays null,
            // and the mode is then not set on it.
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
        public FarmHorse? createHorseCommon(string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer) =>
            createCopy(horseUuid, parent, position, scale, layer);

        /// <summary>The same on the stage of a screen.</summary>
        public FarmHorse? createHorseProfile(eProfileMode mode, string horseUuid, Vector3 position, Vector3 scale, string layer) =>
            createCopy(horseUuid, FarmHelper.instance.getDummyPos((int)mode).horse, position, scale, layer);

        /// <summary>One of a pair: mares and stallions have a place each.</summary>
        public FarmHorse? createHorseMate(eProfileMode mode, string horseUuid, Vector3 position, Vector3 scale, string layer)
        {
            UIDummy stage = FarmHelper.instance.getDummyPos((int)mode);
            // An unknown uuid gives a null gender, which counts as not male and selects the mare's
            // place. Nothing is put there, though: createCopy repeats the lookup, fails as well
            // and returns null.
            bool isMale = ItemHelper.instance.findSelectHorseByUuid(horseUuid)?.gender == eGender.Male;
            return createCopy(horseUuid, isMale ? stage.horseMate : stage.horse, position, scale, layer);
        }

        /// <summary>A visiting stud, in the place of the player's own.</summary>
        public FarmHorse? createStudMate(eProfileMode mode, LocalMyHorse stud, string layer)
        {
            // The stud need not be among the player's horses: its kind is read from the object
            // passed in, with no lookup by uuid. createKind sets no uuid, so it is added
            // afterwards.
            FarmHorse? horse = createKind(stud.id, FarmHelper.instance.getDummyPos((int)mode).horseMate, Vector3.Zero, Vector3.One, layer);
            if (horse is not null)
                horse.horseUuid = stud.uuid;
            return horse;
        }

        public Foal? createFoalCommon(string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
        {
            // The lookup stands left of the "or", so an unknown uuid returns before a foal is
            // spawned, and no unused model is left in the scene.
            if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } owned || createFoalCopy(parent, position, scale, layer) is not { } foal)
                return null;

            // The coat comes from the kind of the horse found by uuid, and replaces the one that
            // createFoalCopy leaves on the model.
            foal.wearCoat(owned.id);
            return foal;
        }

        /// <summary>A foal in the coat that its model comes with.</summary>
        public Foal? createFoalCommonRenderTexture(Vector3 position, Vector3 scale, string layer) => createFoalCopy(null, position, scale, layer);

        public void deleteModelsOnDummy(eProfileMode mode)
        {
            // The null check has to come first, since getDummyPos is called right after it. One
            // call destroys the first child of the house at most; an empty house is left as it is.
            if (!FarmHelper.instance.isNullDummyPos && FarmHelper.instance.getDummyPos((int)mode).house.Children.FirstOrDefault() is { } model)
                ResourceHelper.instance.DestroyObject(model, nameof(eSceneStatus.Lobby));
        }
    }

    private static FarmHorse? createCopy(string horseUuid, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        // As with foals, ownership is settled before anything is spawned. The uuid serves for the
        // lookup and the id found there picks the coat.
        if (ItemHelper.instance.findSelectHorseByUuid(horseUuid) is not { } owned || createKind(owned.id, parent, position, scale, layer) is not { } horse)
            return null;

        horse.horseUuid = horseUuid;
        return horse;
    }

    private static FarmHorse? createKind(int horseId, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        if (GameResourceHelper.spawn<FarmHorse>(eResource.FarmHorse) is not { } horse)
            return null;

        // The flag is lowered before place runs, because place calls initialize, which thus
        // already sees it as false.
        horse.m_isPlayFarm = false;
        place(horse, parent, position, scale, layer);
        // The coat goes on after placing, so a horse is parented, initialized and on its layer by
        // the time it is dressed.
        horse.wearCoat(horseId);
        return horse;
    }

    private static Foal? createFoalCopy(SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        var foal = GameResourceHelper.spawn<Foal>(eResource.Foal);
        if (foal is null)
            return null;

        place(foal, parent, position, scale, layer);
        // The animation is chosen once place has initialized the foal; keep this order when adding
        // steps.
        foal.selectFoalAnimation();
        return foal;
    }

    public static void place(Entity entity, SceneObject? parent, Vector3 position, Vector3 scale, string layer)
    {
        // The parent is set first because the local position and scale below are relative to it.
        // Those two are written after initialize, so they have the last word over anything it does
        // to them.
        GraphicHelper.setParent(parent, entity.Owner);
        entity.initialize(position);
        entity.Transform.LocalPosition = Vector3.Zero;
        entity.Transform.LocalScale = scale;
        FarmHorseController.ChangeLayersRecursively(entity.Owner, layer);
    }
}
