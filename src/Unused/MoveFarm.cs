/*
 * Moves the player to another farm by storing its id as playId. The farm must exist and be owned,
 * and each failure has its own error.
 */
using Fernhoof.Farm;

namespace Fernhoof.Unused;

public class C2S_MoveFarm : C2S
{
    public int farmId;

    public C2S_MoveFarm() => m_pid = (int)eProtocol.MoveFarm;
}

public class S2C_MoveFarm : S2C;

public class ProtocolMoveFarm : GameProtocol<C2S_MoveFarm, S2C_MoveFarm>
{
    protected override S2C_MoveFarm answer(C2S_MoveFarm request)
    {
        var farmDB = getDB<FarmDB>(eDB.Farm);
        if (farmDB.findFarm(request.farmId) is not { } farm)
            return refuse(eProtocolError.FailedFindFarm);
        if (!farm.isOwn)
            return refuse(eProtocolError.NotOwnFarm);

        // Set only after both checks, so a refused move leaves the player where he was.
        farmDB.playId = request.farmId;
        return new S2C_MoveFarm();
    }
}
