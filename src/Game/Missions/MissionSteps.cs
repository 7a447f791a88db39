using System.Numerics;
using Fernhoof.Client;
using Fernhoof.Services;
using Fernhoof.Widgets;
using static Fernhoof.Client.AnswerSteps;

namespace Fernhoof.Missions;

/// <summary>Tells missions what the player did, and pays for them.</summary>
public static class MissionSteps
{
    extension(FarmHorseController farm)
    {
        /// <summary>Lets the missions know of buildings that were there before them.</summary>
        public void requestRefreshMission()
        {
            if (ask<S2C_refreshMission>(new C2S_refreshMission()) is null)
                return;

            server.requestProgressMission(eMission.BuildUpgarde, isShowToast: false);
            server.requestProgressMission(eMission.BuildExpansion, isShowToast: false);
        }

        /// <summary>Pays a mission; each reward comes out of its icon. None when it is refused.</summary>
        public S2C_CompleteMainMission? requestCompleteMainMission(int missionId, IReadOnlyList<SceneObject> iconObjects)
        {
            var request = new C2S_CompleteMainMission { missionId = missionId };
            if (ask<S2C_CompleteMainMission>(request) is not { } answer)
                return null;

            for (int i = 0; i < answer.rewardItems.Count; i++)
                showReward(answer.rewardItems[i], answer.rewardItemGetCounts.ElementAtOrDefault(i), iconObjects.ElementAtOrDefault(i));

            server.countDeed(request, answer);
            if (answer.missionEvent == eMissionEvent.New)
                GameSoundHelper.post(eSfxId.SF_Mission_new);
            else if (answer.missionEvent == eMissionEvent.PossibleComplete)
                toast("system_mission_end");

            tell(eMessageUI.Refresh, null, eResource.UIMissionWindow);
            GameMsgHelper.post(new RefreshMission());
            refreshBadges(eNotification.Mission, eNotification.Quest);
            server.requestProgressMission(eMission.BuildUpgarde);
            server.requestProgressMission(eMission.BuildExpansion);
            server.requestProgressMission(eMission.GetHorse);
            FirebaseAnalytics.logIdEvent(eAnalystics.Mission_Id_complete, missionId);
            GameHelper.checkShowReview(missionId);
            return answer;
        }
    }

    extension(GameServer server)
    {
        /// <summary>Tells missions what the player did, and the player when one is done.</summary>
        public void requestProgressMission(eMission missinType, int value1 = 0, int value2 = 0, bool isShowToast = true)
        {
            var s2c = server.request<S2C_ProgressMission>(new C2S_ProgressMission { missionType = missinType, value1 = value1, value2 = value2 });
            if (s2c is not { isSuccess: true })
                return;

            if (s2c.missionEvent == eMissionEvent.PossibleComplete)
                MissionHand.end(missinType);
            if (isShowToast && s2c.missionEvent == eMissionEvent.PossibleComplete)
                GameMsgHelper.post(new ToastMsg(StringHelper.get("system_mission_end"), true));

            refreshBadges(eNotification.Mission, eNotification.Quest);
            GameMsgHelper.post(new RefreshMission());
        }

        public void requestGetUserLevel(Action<int> callback)
        {
            if (server.request<S2C_GetUserLevel>(new C2S_GetUserLevel()) is { isSuccess: true } s2c)
                callback(s2c.nowUserLevel.level);
        }

        /// <summary>At the last level there is no experience to be promised.</summary>
        public bool canGainExp()
        {
            int level = 0;
            server.requestGetUserLevel(now => level = now);
            return UserLevelRules.findNeed(level) > 0;
        }
    }

    extension(GameHelper)
    {
        /// <summary>A good moment to ask for a review: after this mission, if there is a place for it.</summary>
        public static void checkShowReview(int missionId)
        {
            if (SystemHelper.getMarketUrl(Engine.Hosting.AppInfo.Identifier).Length > 0
                && GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.reviewGetRewardsMissionId == missionId)
                GameUIHelper.getInstance().openReviewMsgBox();
        }
    }

    /// <summary>Keeps a reward, and shows it where it came from.</summary>
    private static void showReward(LocalBaseItem item, int count, SceneObject? icon)
    {
        addOnce(item);
        if (item.parentsType == (int)eItem.Currency && item.childType is (int)eCurrency.Gold or (int)eCurrency.Gem)
            showCurrency(GameHelper.getMainCurrencyValueId((eCurrency)item.childType), item, icon);
        else
            UIGetUpItemEventObject.create(icon?.Transform.Position ?? Vector3.Zero, item.id, count);
    }
}
