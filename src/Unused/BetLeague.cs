/*
 * Stores the number of the player's league cheer bet and sends it back. The static findBet finds
 * or creates the bet, and ProtocolGetBetNumberLeague uses it too.
 */
using Fernhoof.Items;
using Fernhoof.Leagues;

namespace Fernhoof.Unused;

public class C2S_BetLeague : C2S
{
    public int betNumber;

    public C2S_BetLeague() => m_pid = (int)eProtocol.BetLeague;
}

public class S2C_BetLeague : S2C
{
    public int betNumber;
}

public class ProtocolBetLeague : GameProtocol<C2S_BetLeague, S2C_BetLeague>
{
    protected override S2C_BetLeague answer(C2S_BetLeague request)
    {
        if (findBet(getDB<ItemDB>(eDB.Item), getDB<LeagueDB>(eDB.League).leagues) is not { } bet)
            return refuse(eProtocolError.FailedFindItem);

        bet.betNumber = request.betNumber;
        return new S2C_BetLeague { betNumber = bet.betNumber };
    }

    /// <summary>The player's cheer bet; it comes into being with the cheer item.</summary>
    public static LocalLeagueBet? findBet(ItemDB itemDB, LocalLeagues leagues)
    {
        // The item alone decides whether a bet is created, so item and bet must be added together.
        // If the item exists without a League3 bet, nothing is created and the search below
        // decides the result.
        if (itemDB.findById((int)eFreeItem.leagueCheer) is null)
        {
            var bet = new LocalLeagueBet();
            bet.setItem(itemDB.add((int)eItem.Free, 1, (int)eFreeItem.leagueCheer, 1, 0), (int)eLeague.League3);
            leagues.AddBet(bet);
        }

        return leagues.findBet(eLeague.League3);
    }
}
