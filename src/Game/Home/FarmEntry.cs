using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Home;

/// <summary>Enters the farm: asks the server for all that the player has, and then lets the farm live.</summary>
public static class FarmEntry
{
    private static readonly eItem[] s_cachedItems =
    [
        eItem.Currency, eItem.Equip, eItem.Feed, eItem.Free, eItem.LeagueTicket, eItem.Growth, eItem.RaceViewTicket,
        eItem.InitMateChanceTicket, eItem.League,
    ];

    extension(FarmHorseController farm)
    {
        /// <summary>Enters the farm: asks the server for all that the player has, and then lets the farm live.</summary>
        public void FarmHorseInit() => farm.requestGetHoresAllFirst();

        public void requestGetHoresAllFirst()
        {
            if (ask<S2C_GetHorseList>(new C2S_GetHorseList()) is not { } answer)
                return;

            FarmHelper.instance.setCutScenePos();
            ItemHelper.instance.Dispose();
            ItemHelper.instance.addRange(farm.sort(answer));
            farm.requestGetFarmList();
        }

        public void requestGetFarmList() => farm.askLater<S2C_GetFarmList>(new C2S_GetFarmList(), answer =>
        {
            ItemHelper.instance.addRange(answer.items);
            farm.requestGetMultiItemList();
            farm.requestGetRaceRankingRecord();
            if (farm.createFarmBuilding(eFarmHouse.HorseHouse) && farm.createFarmBuilding(eFarmHouse.Trainning))
                farm.requestRefreshMission();
        });

        public void requestGetMultiItemList()
        {
            if (ask<S2C_GetMultiItemList>(new C2S_GetMultiItemList { parentsIds = [.. s_cachedItems.Select(kind => (int)kind)] }) is { } answer)
                ItemHelper.instance.addRange(answer.items);
        }

        public void requestGetRaceRankingRecord()
        {
            if (ask<S2C_GetRaceRankingRecord>(new C2S_GetRaceRankingRecord()) is not { } answer)
                return;

            farm.raceRecord = answer.raceRankingRecord.curRaceRecord;
            farm.requestGetUserData();
        }

        public void requestGetUserData()
        {
            if (ask<S2C_GetUserLevel>(new C2S_GetUserLevel()) is not { } answer)
                return;

            farm.userLevel = answer.nowUserLevel;
            GameMsgHelper.post(new SetUserLevelMsg(farm.userLevel));
            // Only new players are reminded, and until now anybody could have been one.
            GameMsgHelper.post(new CheckFarmCoolTimeAlarmMsg());
            GameMsgHelper.post(new SetCurrencyItemFirstMsg());
            farm.createHorse();
            farm.requestGetCurrentHorse();
            GameCoolTimeHelper.getInstance().requestGetHorseCoolTime();
            // The farm's screen may have been there first, and does not know of the timer yet.
            if (ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator) is { } races)
                GameMsgHelper.post(new sendMsgToBottom(eMessageUI.HorseStatus, races.uuid));
            farm.StartRoutine(farm.coCheckLobby());
        }
    }
}
