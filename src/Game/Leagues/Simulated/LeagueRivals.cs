using System.Globalization;
using Fernhoof.Items;
using Fernhoof.Online;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>The simulated players of the league service inside the game. The same name always is the same player.</summary>
public static class LeagueRivals
{
    /// <summary>The board of all that a player's horses have won.</summary>
    public const string BestPlayers = nameof(BestPlayers);

    private const int RivalCount = 40;
    private const int TopScoreOfContinents = 60000;

    /// <summary>Of a whole career.</summary>
    private const int TopScoreOfPlayers = 5_000_000;

    /// <summary>
    /// The best rival wins a race so many times a day. Who runs four races a day and comes in third on average then ends in
    /// the middle of the board.
    /// </summary>
    private const int WinsOfTheBest = 6;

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

    /// <summary>Whether one of them has this name.</summary>
    public static bool isTaken(string name) =>
        Tables.getTable<MultiBotProfileTable>(eTable.MultiBotProfileTable).rows.Any(profile => profile.name == name);

    /// <summary>The horse and tack with which a rival runs. None for anybody else.</summary>
    public static PlayerData? createHorse(string playerId, string leagueKey)
    {
        if (!playerId.StartsWith("rival", StringComparison.Ordinal))
            return null;

        var random = new RandomSource(hash(playerId + leagueKey));
        int league = leagueKey[^1] - '0';
        int grade = Math.Clamp(league * 2 - random.Range(0, 2), (int)eHorseGrade.C, (int)eHorseGrade.SSS);
        int level = random.Range(1, 4) + league;
        return new PlayerData
        {
            i = pick(eItem.Horse, null, grade),
            b = grade,
            p = random.Range((int)ePreferencePosition.One, (int)ePreferencePosition.Four + 1),
            t = random.Range((int)ePreferenceTrack.Grass, (int)ePreferenceTrack.Road + 1),
            h = pick(eItem.Equip, (int)eEquip.Head, league),
            d = pick(eItem.Equip, (int)eEquip.Saddle, league),
            k = pick(eItem.Equip, (int)eEquip.Knee, league),
            o = pick(eItem.Equip, (int)eEquip.Shoes, league),
            j = pick(eItem.Npc, (int)eNpc.Jockey, league),
            z = level,
            x = level,
            c = level,
            v = level,
        };

        int pick(eItem kind, int? childType, int itemGrade)
        {
            var rows = Tables.getTable<ItemTable>(eTable.Item).rows
                .Where(row => row.parentsType == (int)kind && (childType is null || row.childType == childType) && row.grade == itemGrade)
                .ToList();
            return rows.Count == 0 ? 0 : rows[random.Range(0, rows.Count)].id;
        }
    }

    /// <summary>Leagues count prize money, and a race of the higher ones brings much more.</summary>
    private static float findTopScore(string name) => Enum.TryParse(name, out eLeague league) && LeagueSeasons.findRace(league) is { } race
        ? race.rewardGold * WinsOfTheBest * LeagueSeasons.getDays(name)
        : name == BestPlayers ? TopScoreOfPlayers : TopScoreOfContinents;

    /// <summary>Unlike the built-in one the same in every session.</summary>
    private static int hash(string text) => text.Aggregate(17, (sum, letter) => unchecked(sum * 31 + letter));
}
