/*
 * Turns experience from a request into levels and currencies, and answers with the level before
 * and after, what was paid and the ground building. Of the requested userLevel only exp is used,
 * not its level.
 */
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
        // Initializers run in written order, so gainExp has done its work before nowUserLevel is
        // read. A request without a userLevel adds 0, which gains nothing.
        var s2c = new S2C_SetUserLevel
        {
            prevUserLevel = userDB.gainExp(request.userLevel?.exp ?? 0),
            nowUserLevel = userDB.userLevel,
            farmHorse = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground),
        };
        (s2c.gold, s2c.gem) = LevelReward.pay(getDB<ItemDB>(eDB.Item), s2c.prevUserLevel, s2c.nowUserLevel);
        return s2c;
    }
}
