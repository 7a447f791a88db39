using System.Globalization;
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>The simulated players of the league service inside the game. The same name always is the same player.</summary>
public static class LeagueRivals
{
    /// <summary>The board of all that a player's horses have won.</summary>
    public const string BestPlayers = nameof(BestPlayers);

    private const int RivalCount = 40;

    /// <summary>
    /// The best rival wins a league's race, or the richest one of a continent, so many times a day. Who runs four races a day and
    /// comes in third on average then ends in the middle of the board.
    /// </summary>
    private const int WinsOfTheBest = 6;

    /// <summary>
    /// And the richest one of all so many times a day of his career, which began some days before the player's. Who plays 45
    /// minutes a day is among the first ten after three months.
    /// </summary>
    private const int CareerWins = 12;
    private const int HeadStart = 12;

    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>The rivals' scores after a share of the season, from 0 to 1. Not in order.</summary>
    public static List<PlayerLeaderboardEntry> createBoard(string name, int season, float progress)
    {
        var profiles = Tables.getTable<MultiBotProfileTable>(eTable.MultiBotProfileTable).rows;
        var random = new RandomSource(hash(name) ^ season);
        var order = Enumerable.Range(0, profiles.Count).ToList();
        random.Shuffle(order);

        float topScore = findTopScore(name);
        var board = new List<PlayerLeaderboardEntry>();
        foreach (int index in order.Take(RivalCount))
        {
            var profile = profiles[index];

            // Some start early, some late, so that the order changes through the season.
            float start = 0.5f * MathF.Pow(random.Range(0f, 1f), 2f);
            float target = topScore * MathF.Pow(random.Range(0.1f, 1f), 2f);
            float done = Math.Clamp((progress - start) / (1f - start), 0f, 1f);
            board.Add(new PlayerLeaderboardEntry
            {
                PlayFabId = string.Create(CultureInfo.InvariantCulture, $"rival{profile.id}"),
                DisplayName = profile.name,
                StatValue = (int)(target * done / 10f) * 10,
                Profile = new PlayerProfile { AvatarUrl = profile.avatarName, Locations = [profile.country] },
            });
        }

        return board;
    }

    /// <summary>From 0, the last of a league, to 1, its leader. What a rival won last season counts until this one has told who leads.</summary>
    public static float findStanding(string playerId, string board)
    {
        int season = LeagueSeasons.getCurrent(board);
        float progress = LeagueSeasons.getProgress(board, season);
        Dictionary<string, int> last = createBoard(board, season - 1, 1f).ToDictionary(static entry => entry.PlayFabId, static entry => entry.StatValue);
        List<PlayerLeaderboardEntry> order = [.. createBoard(board, season, progress)
            .OrderBy(entry => entry.StatValue + ((1f - progress) * last.GetValueOrDefault(entry.PlayFabId)))];
        return order.FindIndex(entry => entry.PlayFabId == playerId) / (order.Count - 1f);
    }

    /// <summary>Whether one of them has this name.</summary>
    public static bool isTaken(string name) =>
        Tables.getTable<MultiBotProfileTable>(eTable.MultiBotProfileTable).rows.Any(profile => profile.name == name);

    /// <summary>All boards count prize money, and late races bring much more.</summary>
    private static float findTopScore(string name)
    {
        if (name == BestPlayers)
            return findRichest(static _ => true) * (float)CareerWins * (HeadStart + LocalLeagueBackend.countDays());

        int purse = Enum.TryParse(name, out eLeague league)
            ? LeagueSeasons.findRace(league)?.rewardGold ?? 0
            : findRichest(row => ((eContinental?)Tables.getRow<TournamentRow>(eTable.Tournament, row.tournamentId)?.worldId).ToString() == name);
        return purse * (float)WinsOfTheBest * LeagueSeasons.getDays(name);
    }

    private static int findRichest(Func<RaceRow, bool> isMeant) => Tables.getRowList<RaceRow>(eTable.Race)
        .Where(row => row.mode == eRaceMode.Normal && isMeant(row)).Select(static row => row.rewardGold).DefaultIfEmpty().Max();

    /// <summary>Unlike the built-in one the same in every session.</summary>
    public static int hash(string text) => text.Aggregate(17, (sum, letter) => unchecked(sum * 31 + letter));
}
