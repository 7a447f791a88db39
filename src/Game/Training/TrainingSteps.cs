/*
 * Adds to FarmHorseController the request that applies an ended training. Once the answer comes,
 * the caller's callback runs first, then the profile and selection windows are told, and last the
 * horse gets its cut-scene.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Scenery;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Training;

/// <summary>A training that has ended shows what it brought.</summary>
public static class TrainingSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>Applies a training that has ended.</summary>
        public void requestChangeAbility(string horseUuid, Action<eItemEvent, object?>? cbReturn = null) =>
            farm.askLater<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = horseUuid }, answer =>
            {
                LocalMyHorse horse = answer.localHorse;
                cbReturn?.Invoke(horse.itemEvent, horse.uuid);
                tell(eMessageUI.HorseStatus, horse.uuid, eResource.UIHorseProfileScrollWindow, eResource.UITrainingSelectWindow);
                // The answer's npcUuid is a second subject, told to the selection window only.
                tell(eMessageUI.HorseStatus, answer.npcUuid, eResource.UITrainingSelectWindow);
                farm.setCutScene(horse.uuid, eCutScene.Cut_TrainDone, answer.localTraining);
            });
    }
}
