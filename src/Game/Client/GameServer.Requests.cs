/*
 * Wraps questions to the server so that callers get a plain value, a bool or a callback. Those
 * built on request have the answer before they return and turn a refusal into false, 0, null or no
 * callback, except requestLogin and requestGetEquip, which return the answer itself. Those built
 * on requestCallback hand the answer on when it comes, some picking one value out of it first.
 * requestLogin notes the date in m_day, and isNewDay compares that with the clock.
 */
using Fernhoof.Breeding;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Rewards;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Requests that several screens make, in one call each. A refused one has shown its box already.</summary>
public partial class GameServer
{
    /// <summary>
    /// The date of the last accepted login; default until there is one, so isNewDay stays false
    /// before it.
    /// </summary>
    private DateTime m_day;

    /// <summary>The date has changed since the day was begun.</summary>
    public bool isNewDay => m_day != default && m_day != Clock.Current.Now.Date;

    /// <summary>Begins the day: gifts, calls, work and the season are renewed when their time has come.</summary>
    public S2C_Login requestLogin()
    {
        var s2c = request<S2C_Login>(new C2S_Login());
        // A refused login leaves m_day as it was and goes back to the caller, who has to look at
        // isSuccess.
        if (s2c is not { isSuccess: true })
            return s2c;

        // Only the date is kept: after a login at 23:50, isNewDay turns true at 00:00.
        m_day = Clock.Current.Now.Date;
        PlayMoney.addForToday();
        if (s2c.isNextDayLogin)
            requestAddSeasonPassPoint(eSeasonPassPoint.LoginGame, null);
        return s2c;
    }

    public bool requestIsEnough(eItem itemType, int itemId, int itemCount) =>
        request<S2C_IsEnoughItem>(new C2S_IsEnoughItem { itemType = itemType, itemId = itemId, itemCount = itemCount })
            is { isSuccess: true, isEnough: true };

    public void requestGetHorseShopResetUserLevel(Action<int> callback) =>
        requestCallback<S2C_GetHorseShopResetUserLevel>(new C2S_GetHorseShopResetUserLevel(), s2c => callback(s2c.userLevel));

    public void requestGetUserLevel(Action<int> callback)
    {
        // The callback runs before this method returns, or not at all when the request is refused.
        if (request<S2C_GetUserLevel>(new C2S_GetUserLevel()) is { isSuccess: true } s2c)
            callback(s2c.nowUserLevel.level);
    }

    public void requestGetIsShowCorvantaSteam(Action<bool> callback) =>
        requestCallback<S2C_GetIsShowCorvantaSteam>(new C2S_GetIsShowCorvantaSteam(), s2c => callback(s2c.isShowCorvantaSteam));

    public void requestSetIsShowCorvantaSteam() => requestCallback<S2C_SetIsShowCorvantaSteam>(new C2S_SetIsShowCorvantaSteam(), null);

    /// <summary>
    /// 0 also stands for a refused request, so the caller can't tell that from a horse without a
    /// penalty.
    /// </summary>
    public float requestGetPenaltyPoint(string horseUuid, int raceId) =>
        request<S2C_GetPenaltyPoint>(new C2S_GetPenaltyPoint { horseUuid = horseUuid, raceId = raceId })
            is { isSuccess: true } s2c
            ? s2c.penaltyPoint
            : 0f;

    public S2C_GetCurItem requestGetEquip(eRaceMode eMode) => request<S2C_GetCurItem>(new C2S_GetCurItem { eMode = eMode });

    public void requestGetGameSettingValue(GameSettingDB.eGameSetting valueType, Action<S2C_GetGameSettingValue> callback) =>
        requestCallback(new C2S_GetGameSettingValue { valueType = valueType }, callback);

    public void requestIncGameSettingValue(GameSettingDB.eGameSetting valueType) =>
        requestCallback<S2C_IncGameSettingValue>(new C2S_IncGameSettingValue { valueType = valueType }, null);

    public LocalItemCollection? requestGetItemCollection() =>
        request<S2C_GetItemCollection>(new C2S_GetItemCollection()) is { isSuccess: true } s2c ? s2c.itemCollection : null;

    public void requestGetLoginRewardStatus(Action<S2C_GetLoginRewardStatus>? callback) =>
        requestCallback(new C2S_GetLoginRewardStatus(), callback);

    /// <summary>Calls back only while a season runs.</summary>
    public void requestAddSeasonPassPoint(eSeasonPassPoint pointType, Action<S2C_AddSeasonPassPoint>? callback) =>
        requestCallback<S2C_AddSeasonPassPoint>(new C2S_AddSeasonPassPoint { pointType = pointType }, s2c =>
        {
            // With a seasonId of 0 the callback is left out, so nothing that must happen may wait
            // for it.
            if (s2c.seasonId > 0)
                callback?.Invoke(s2c);
        });

    /// <summary>Tells, beside the answer, whether any quest reward can be taken now.</summary>
    public void checkExistQuestReward(Action<S2C_GetQuestStatus, bool>? callback) =>
        requestCallback<S2C_GetQuestStatus>(new C2S_GetQuestStatus(), s2c => callback?.Invoke(s2c, existQuestReward(s2c)));

    /// <inheritdoc cref="MatingCost.calc"/>
    public static void calcMatingCost(LocalMyHorse myHorse, LocalMyHorse studHorse, eStudHorse studHorseType, int studHorseId,
        out int gold, out int gem) => MatingCost.calc(myHorse, studHorse, studHorseType, studHorseId, out gold, out gem);

    /// <summary>Whether the current horse is fit enough to be mated; tells the player what it lacks.</summary>
    public bool isEnableMating()
    {
        if (request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()) is not { isSuccess: true } s2c)
            return false;
        LocalMyHorse horse = s2c.horse;
        // The need depends on the horse's kind and grade; without a row it is 0.
        int needed = GameTableHelper.instance.getTable<MatingConditionTable>(eTable.MatingCondition).find(horse.kindId, horse.grade)?.condition ?? 0;
        // Reaching the need is enough: at a need of 60, a condition of 60 passes and 59 brings up
        // the box.
        if (horse.stat.condition >= needed)
            return true;
        showBox(StringHelper.get("common_information"), StringHelper.get("mating_needs_condition", needed), null);
        return false;
    }

    private static bool existQuestReward(S2C_GetQuestStatus s2c)
    {
        // A daily reward counts when there is a current one and its waiting time is over;
        // otherwise the missions and then the box are tried.
        if (s2c.dailyRewards.getCurReward() is not null && !TimeHelper.isCoolTime(s2c.dailyRewards.coolTime))
            return true;
        if (s2c.dailyMissions.checkAnyMissionPossibleComplete())
            return true;

        // The box pays from needBoxExp on: 100 of 100 counts, 99 doesn't. A box without a row has
        // no reward.
        var row = GameTableHelper.instance.getRow<MissionBoxRow>(eTable.MissionBoxTable, s2c.questRewardBox.rowId);
        return row is not null && s2c.questRewardBox.curExp >= row.needBoxExp;
    }
}
