/*
 * Reads back the number of the player's league cheer bet. It finds the bet through
 * ProtocolBetLeague.findBet, so reading and setting work on the same bet.
 */
using Fernhoof.Items;
using Fernhoof.Leagues;

namespace Fernhoof.Unused;

public class C2S_BetGetBetNumbertLeague : C2S
{
    public int betNumber;

    public C2S_BetGetBetNumbertLeague() => m_pid = (int)eProtocol.BetGetBetNumbertLeague;
}

public class S2C_BetGetBetNumbertLeague : S2C
{
    public int betNumber;
}

public class ProtocolGetBetNumberLeague : GameProtocol<C2S_BetGetBetNumbertLeague, S2C_BetGetBetNumbertLeague>
{
    protected override S2C_BetGetBetNumbertLeague answer(C2S_BetGetBetNumbertLeague request)
    {
        // This is more than a read: findBet adds the cheer item and its bet when the item is
        // missing.
        var bet = ProtocolBetLeague.findBet(getDB<ItemDB>(eDB.Item), getDB<LeagueDB>(eDB.League).leagues);
        return bet is null
            ? refuse(eProtocolError.FailedFindItem)
            : new S2C_BetGetBetNumbertLeague { betNumber = bet.betNumber };
    }
}
