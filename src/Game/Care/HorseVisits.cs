using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Care;

/// <summary>Reads the horses from the server, and looks after the one that the player has chosen.</summary>
public static class HorseVisits
{
    extension(FarmHorseController farm)
    {
        public void FarmHorseRefresh() => farm.requestGetHorsesAllRefresh(null);

        /// <summary>Reads the horses anew; everything else that the screens know stays.</summary>
        public void requestGetHorsesAllRefresh(Action? cbReturn)
        {
            if (ask<S2C_GetHorseList>(new C2S_GetHorseList()) is not { } answer)
                return;

            string chosenBefore = farm.curHorseUuid;
            ItemHelper.instance.refresh(farm.sort(answer));
            GameCoolTimeHelper.getInstance().requestGetHorseCoolTime();
            if (farm.curHorseUuid != chosenBefore)
            {
                farm.turnToCurrentHorse();
                tell(eMessageUI.HorseStatus, chosenBefore, eResource.UIFarmMainMiddle);
            }

            cbReturn?.Invoke();
        }

        /// <summary>What the one before wished for, or suffers from, is no matter of the horse that is chosen now.</summary>
        private void turnToCurrentHorse()
        {
            if (!HorseEventHandler.isNullInstance())
            {
                if (GameHelper.isInjuryOrDiseaseEvent(HorseEventHandler.instance.horseEvent))
                    GameMsgHelper.post(new SetHorseInjuryOrDiseaseEventMsg(false));
                HorseEventHandler.instance.stop();
            }

            FarmHorseController.refreshPasture();
            farm.requestGetCurrentHorse();
        }

        /// <summary>The horse that the player has chosen, and its foal.</summary>
        public void requestGetCurrentHorse()
        {
            if (ask<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { } answer)
                return;

            farm.checkHorseInjuryOrDisease(answer.horse);
            if (answer.foal is { } foal)
                farm.createFoal(foal);
            else if (!FarmEntityHelper.isNullInstance())
                FarmEntityHelper.instance.destroyFoal();
        }

        /// <summary>An injury lasts over visits, until it is cured.</summary>
        public void checkHorseInjuryOrDisease(LocalMyHorse? horse)
        {
            if (horse is not null && GameHelper.isInjuryOrDiseaseEvent(horse.itemEvent) && !HorseEventHandler.isNullInstance())
                HorseEventHandler.instance.setHorseInjuryOrDiseaseEvent(horse.itemEvent);
        }

        /// <summary>Takes over what belongs to a list of horses, and answers them from the best one down.</summary>
        public IEnumerable<LocalMyHorse> sort(S2C_GetHorseList answer)
        {
            farm.sortingType = LocalMyHorses.eSorting.Grade;
            farm.horseCount = answer.horses.count;
            farm.slotCount = answer.slotCount;
            farm.curHorseUuid = answer.curHorseUuid;
            return answer.horses.getHorses().Concat(answer.offers.getHorses()).OrderByDescending(horse => horse.grade);
        }
    }
}
