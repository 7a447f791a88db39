using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Player;

public class C2S_SetUserLevel : C2S
{
    public LevelExp userLevel = null!;

    public C2S_SetUserLevel() => m_pid = (int)eProtocol.SetUserLevel;
}

public class S2C_SetUserLevel : S2C
{
    public LevelExp prevUserLevel = null!;
    public LevelExp nowUserLevel = null!;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
    public LocalBaseItem? farmHorse;
}

/// <summary>Adds the request's experience and pays the reward of a level that it reaches.</summary>
public class ProtocolSetUserLevel : GameProtocol<C2S_SetUserLevel, S2C_SetUserLevel>
{
    protected override S2C_SetUserLevel answer(C2S_SetUserLevel request)
    {
        var userDB = getDB<UserDB>(eDB.User);
        var s2c = new S2C_SetUserLevel
        {
            prevUserLevel = userDB.gainExp(request.userLevel?.exp ?? 0),
            nowUserLevel = userDB.userLevel,
            farmHorse = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground),
        };
        if (s2c.nowUserLevel.level != s2c.prevUserLevel.level && UserLevelRules.findRow(s2c.nowUserLevel.level) is { } row)
            payLevelReward(row.rewardId, s2c);

        return s2c;
    }

    /// <summary>A level pays currencies only.</summary>
    private static void payLevelReward(int bundleId, S2C_SetUserLevel s2c)
    {
        if (bundleId <= 0)
            return;

        var itemDB = getDB<ItemDB>(eDB.Item);
        foreach (var entry in getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(bundleId))
        {
            if (entry.itemId == (int)eCurrency.Gold)
                s2c.gold = itemDB.addCurrency(eCurrency.Gold, entry.itemCount);
            else if (entry.itemId == (int)eCurrency.Gem)
                s2c.gem = itemDB.addCurrency(eCurrency.Gem, entry.itemCount);
        }
    }
}
