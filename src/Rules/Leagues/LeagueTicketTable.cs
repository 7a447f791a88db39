namespace Fernhoof.Leagues;

/// <summary>How a league gets its tickets. The row id is the item id of the league.</summary>
public class LeagueTicketRow : TableRow
{
    public eLeague leagueKind { get; private set; }

    /// <summary>The generator that makes the tickets.</summary>
    public int makerItem_Id { get; private set; }

    /// <summary>The ticket that it makes.</summary>
    public int makingTicket_Id { get; private set; }

    public int default_CountMax { get; private set; }

    /// <summary>Minutes for one ticket.</summary>
    public int default_ChargeTime { get; private set; }

    public int iconId { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        leagueKind = toEnum<eLeague>(cells, ref column);
        makerItem_Id = toInt(cells, ref column);
        makingTicket_Id = toInt(cells, ref column);
        default_CountMax = toInt(cells, ref column);
        default_ChargeTime = toInt(cells, ref column);
        iconId = toInt(cells, ref column);
    }
}

public class LeagueTicketTable : Table<LeagueTicketRow>
{
    public LeagueTicketRow? findRowByKind(eLeague kind) => rows.FirstOrDefault(row => row.leagueKind == kind);

    public LeagueTicketRow? findRowByGenerator(int itemId) => rows.FirstOrDefault(row => row.makerItem_Id == itemId);

    public LeagueTicketRow? findRowByTicket(int itemId) => rows.FirstOrDefault(row => row.makingTicket_Id == itemId);
}
