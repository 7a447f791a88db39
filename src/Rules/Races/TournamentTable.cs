/*
 * Holds the countries of the world map, each tied to a world and a stadium. TournamentRow reads
 * one country from its cells, and TournamentTable searches the rows by world, by id or by stadium.
 * Single searches give the first match in table order, or null.
 */
namespace Fernhoof.Races;

/// <summary>A country on the world map.</summary>
public class TournamentRow : TableRow
{
    public int worldId { get; private set; }
    public int nameId { get; private set; }
    public int iconId { get; private set; }
    public int stadiumId { get; private set; }
    public int mapSpriteId { get; private set; }
    public bool active { get; private set; }

    /// <summary>
    /// base.parse reads from the same column first, and each call after it takes the next cell, so
    /// the order here must match the table.
    /// </summary>
    public override void parse(List<string> cells, ref int column)
    {
        base.parse(cells, ref column);

        worldId = toInt(cells, ref column);
        nameId = toInt(cells, ref column);
        iconId = toInt(cells, ref column);
        stadiumId = toInt(cells, ref column);
        mapSpriteId = toInt(cells, ref column);
        active = toBool(cells, ref column);
    }
}

public class TournamentTable : Table<TournamentRow>
{
    /// <summary>
    /// A world may have several countries; the earliest in the table wins.
    /// </summary>
    public TournamentRow? findFirst(int worldId) => rows.FirstOrDefault(row => row.worldId == worldId);

    /// <summary>Null when the world has none.</summary>
    public List<TournamentRow>? findAll(int worldId)
    {
        List<TournamentRow> tournaments = [.. rows.Where(row => row.worldId == worldId)];
        return tournaments.Count > 0 ? tournaments : null;
    }

    /// <summary>
    /// Returns the country with this id, not a WorldRow; its worldId leads on to the world.
    /// </summary>
    public TournamentRow? findWorldByTourId(int tourId) => rows.FirstOrDefault(row => row.id == tourId);

    /// <summary>Whose stadium it is.</summary>
    public TournamentRow? findHost(int stadiumId) => rows.FirstOrDefault(row => row.stadiumId == stadiumId);
}
