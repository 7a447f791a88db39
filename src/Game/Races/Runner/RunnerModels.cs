/*
 * Spawns a race horse model for a screen, wearing the coat of a horse that is looked up by its
 * uuid. The extension methods differ in where they search, among the owned horses or the runners
 * of the present field, and in whether the model goes to bare coordinates or onto a stage. Both
 * ways end in createRunner, and a uuid that is not found gives null before anything is spawned.
 */
using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Puts race horses on the stages of the screens.</summary>
public static class RunnerModels
{
    extension(FarmHorseController farm)
    {
        public RaceHorse? createRaceHorseCommonRenderTexture(string horseUuid, Vector3 position, Vector3 scale, string layer) =>
            ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } owned ? createRunner(owned.id, null, position, scale, layer, isDelay: true) : null;

        /// <summary>The same for a runner of the present field.</summary>
        public RaceHorse? createRaceAiHorseCommonRenderTexture(string horseUuid, Vector3 position, Vector3 scale, string layer) =>
            farm.findSelectAiHorseByUuid(horseUuid) is { } runner ? createRunner(runner.lookId, null, position, scale, layer, isDelay: true) : null;

        // Position and scale count only while parent is null. With a parent, a scale of 2 still
        // ends as Vector3.One, and the horse stands at the parent's own position.
        public RaceHorse? createRaceHorseCommon(
            eProfileMode mode, string horseUuid, Vector3 position, Vector3 scale, SceneObject? parent, string layer) =>
            ItemHelper.instance.findSelectHorseByUuid(horseUuid) is { } owned ? createRunnerOnStage(mode, owned.id, position, scale, parent, layer) : null;

        // The coat follows the runner's lookId here, where an owned horse goes by its id.
        public RaceHorse? createRaceAiHorseCommon(
            eProfileMode mode, string horseUuid, Vector3 position, Vector3 scale, SceneObject? parent, string layer) =>
            farm.findSelectAiHorseByUuid(horseUuid) is { } runner ? createRunnerOnStage(mode, runner.lookId, position, scale, parent, layer) : null;
    }

    private static RaceHorse? createRunner(int horseId, SceneObject? parent, Vector3 position, Vector3 scale, string layer, bool isDelay)
    {
        var horse = GameResourceHelper.spawn<RaceHorse>(eResource.RaceHorse);
        // A failed spawn reaches the caller as null, the same answer as for an unknown uuid.
        if (horse is null)
            return null;

        StageModels.place(horse, parent, position, scale, layer);
        horse.wearCoat(horseId);
        horse.HorseIdle(isDelay);
        return horse;
    }

    /// <summary>Under an object of the caller's the horse takes that one's place and its own size.</summary>
    private static RaceHorse? createRunnerOnStage(
        eProfileMode mode, int horseId, Vector3 position, Vector3 scale, SceneObject? parent, string layer) => parent is null
            ? createRunner(horseId, FarmHelper.instance.getDummyPos((int)mode).horse, position, scale, layer, isDelay: false)
            : createRunner(horseId, parent, parent.Transform.Position, Vector3.One, layer, isDelay: false);
}
