/*
 * Exchanges the daily mission at one place, on terms that depend on the request's type. The
 * handler first checks the place, the settings, the gems and the condition of the type, then lets
 * reset draw a new mission. Gems and free refreshes are taken only after that has worked, so
 * neither a refusal nor a failed draw costs the player anything.
 */
using Fernhoof.Items;

namespace Fernhoof.Missions;

/// <summary>What a player gives to have a daily mission exchanged.</summary>
public enum eRefreshDailyMission
{
    CoolTimeHasPassed = 0,
    Free = 1,
    ShowAd = 2,
    RenewCash = 3,
    GenerateCash = 4,
}

public class C2S_RefreshDailyMission : C2S
{
    public int dailyMissionIndex;
    public eRefreshDailyMission type;

    public C2S_RefreshDailyMission() => m_pid = (int)eProtocol.RefreshDailyMission;
}

public class S2C_RefreshDailyMission : S2C
{
    public LocalDailyMission dailyMission = null!;
    /// <summary>
    /// Set only when gems were paid; null otherwise.
    /// </summary>
    public LocalBaseItem? gem;
}

/// <summary>Exchanges a daily mission for another one.</summary>
public class ProtocolRefreshDailyMission : GameProtocol<C2S_RefreshDailyMission, S2C_RefreshDailyMission>
{
    protected override S2C_RefreshDailyMission answer(C2S_RefreshDailyMission request)
    {
        var missionDB = getDB<DailyMissionDB>(eDB.DailyMission);
        var itemDB = getDB<ItemDB>(eDB.Item);
        if (missionDB.missions.getMission(request.dailyMissionIndex) is not { } mission)
            return refuse(eProtocolError.InvalidRequest);
        if (getRow<MissionSettingRow>(eTable.MissionSettingTable, 1) is not { } setting)
            return refuse(eProtocolError.FailedFindRow);

        // Only the two cash types have a price. The others get 0, so they pass on to the
        // conditions of their own type below.
        int price = request.type switch
        {
            eRefreshDailyMission.RenewCash => setting.dailyMissionRenewPrice,
            eRefreshDailyMission.GenerateCash => setting.dailyMissionGeneratePrice,
            _ => 0,
        };
        // This only tests whether the gems suffice; pay takes them at the end, once a new mission
        // is there.
        var shortage = itemDB.checkPrice(eCurrency.Gem, price);
        if (shortage != eProtocolError.None)
            return refuse(shortage);
        if (request.type == eRefreshDailyMission.Free && missionDB.lastDailyFreeRefreshCount <= 0)
            return refuse(eProtocolError.NotEnoughDailyMissionRefreshFreeCount);
        // Only this type is held back by the cool time; a mission that is not waiting has 0 there.
        if (request.type == eRefreshDailyMission.CoolTimeHasPassed && TimeHelper.isCoolTime(mission.coolTime))
            return refuse(eProtocolError.IsCoolTime);

        // A place for which no other mission is left stays as it is, and costs nothing.
        var renewed = missionDB.missions.reset(request.dailyMissionIndex, getDB<UserDB>(eDB.User).userLevel.level);
        // getMission has already ruled out a bad index, so null here means that no row could be
        // drawn. The answer then carries no mission, and dailyMission is null despite its declared
        // type.
        if (renewed is null)
            return new S2C_RefreshDailyMission();

        if (request.type == eRefreshDailyMission.Free)
            missionDB.lastDailyFreeRefreshCount--;

        return new S2C_RefreshDailyMission
        {
            dailyMission = renewed,
            gem = price > 0 ? itemDB.pay(eCurrency.Gem, price) : null,
        };
    }
}
