using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;

namespace Fernhoof.Leagues;

/// <summary>
/// The horses of the simulated players, who train as long as the player does: each sends one that is about as good as the one
/// that he raced last. The higher they stand on the board, the better it is, up to the finest gear and jockey.
/// </summary>
public static class RivalHorses
{
    // So many times as likely as the player's horse, before he sits on it, does that of a rival win who stands where it belongs; and
    // so many times as likely does the first of the board win as the last.
    private const float Lead = 16f;
    private const float FromLastToFirst = 80f;

    // Of the board. Who joins in the middle of a season stands at its foot for a dozen races, and should not win them all.
    private const float Foot = 0.5f;

    /// <summary>What the best gear adds to the best horse, as a factor.</summary>
    private const float Equipped = 1.2f;

    private const float Luck = 0.05f;
    private const int BestGear = 4;
    private const int BestLevel = 15;

    private static GameTableHelper Tables => GameTableHelper.instance;

    /// <summary>What a rival has published under the key of a league; none for anybody else.</summary>
    public static PlayerData? create(string playerId, string key)
    {
        string board = key[(key.IndexOf('_', StringComparison.Ordinal) + 1)..];
        if (!playerId.StartsWith("rival", StringComparison.Ordinal) || !Enum.TryParse(board, out eLeague league) || LeagueSeasons.findRace(league) is not { } race)
            return null;

        float standing = LeagueRivals.findStanding(playerId, board);
        var random = new RandomSource(LeagueRivals.hash(playerId + board) ^ LeagueSeasons.getCurrent(board));
        int grade = (int)(standing < 0.5f ? race.needHorseGrades.min : race.needHorseGrades.max);
        int gear = 1 + (int)MathF.Round((BestGear - 1) * standing);
        int level = 1 + (int)MathF.Round((BestLevel - 1) * standing);
        var record = new PlayerData
        {
            i = pick(eItem.Horse, null, grade),
            b = grade,
            p = random.Range((int)ePreferencePosition.One, (int)ePreferencePosition.Four + 1),
            t = random.Range((int)ePreferenceTrack.Grass, (int)ePreferenceTrack.Road + 1),
            h = pick(eItem.Equip, (int)eEquip.Head, gear),
            d = pick(eItem.Equip, (int)eEquip.Saddle, gear),
            k = pick(eItem.Equip, (int)eEquip.Knee, gear),
            o = pick(eItem.Equip, (int)eEquip.Shoes, gear),
            j = pick(eItem.Npc, (int)eNpc.Jockey, gear),
            z = level,
            x = level,
            c = level,
            v = level,
        };

        RaceHorseStat stat = train(findMine(league, race), race, standing);
        (record.s, record.a, record.g, record.e, record.l) = (draw(stat.speed), draw(stat.acceleration), draw(stat.gallop), draw(stat.endurance), draw(stat.balance));
        return record;

        int pick(eItem kind, int? childType, int itemGrade)
        {
            var rows = Tables.getTable<ItemTable>(eTable.Item).rows
                .Where(row => row.parentsType == (int)kind && (childType is null || row.childType == childType) && row.grade == itemGrade)
                .ToList();
            return rows.Count == 0 ? 0 : rows[random.Range(0, rows.Count)].id;
        }

        double draw(float ability) => ability * random.Range(1f - Luck, 1f + Luck);
    }

    /// <summary>
    /// As good as the player's horse, and a step better or worse when the rival stands higher or lower than that horse belongs:
    /// one that is worth it wins more, and whoever climbs the board meets better ones.
    /// </summary>
    private static RaceHorseStat train(RaceHorseStat mine, RaceRow race, float standing)
    {
        HorseGradeRow best = Tables.findHorseGradeRow(race.needHorseGrades.max, eHorseQuality.S)!;
        float share = Math.Min(mine.totalAiStat / ((best.statusMin + best.trainingMax) * Equipped), 1f);
        float belongs = (2.2f + (0.55f * share)) / 3f;
        float odds = Lead * MathF.Pow(FromLastToFirst, Math.Max(standing - belongs, -Foot));
        return mine * MathF.Pow(odds, 1f / RunnerOdds.findPower(race.trackLength));
    }

    /// <summary>
    /// The horse that the player raced last in the league, with all that it would wear now; the first time the best that he could
    /// send, or an untrained one when he has none.
    /// </summary>
    private static RaceHorseStat findMine(eLeague league, RaceRow race)
    {
        LocalMyHorse? mine = PublishedHorses.findRaced(league) ?? LocalServer.instance.getDB<HorseDB>(nameof(eDB.Horse)).find(eHorseBio.Adult)
            .Where(horse => race.isSatisfiedNeedHorseGrade(horse.grade))
            .MaxBy(static horse => HorseStats.getCurrent(horse).calcOdds());
        return mine is not null && PublishedHorses.describe(mine) is { } record
            ? LeagueHorses.readStat(record)
            : Tables.getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).findRow(race.needHorseGrades.min, ePreferencePosition.One)!.maxima;
    }
}
