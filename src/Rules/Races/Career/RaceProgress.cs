/*
 * Books a finished race in the player's career and fills the reply with what it won or opened. It
 * notes whether the next race was open, counts the finish and the penalty points, and calls
 * tryOpen only if that race was closed before. All of this reads and writes the one record held by
 * recordDB, so the order of the steps decides the result.
 */
using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>Writes a finish into the player's career, which may open the next race and the next world.</summary>
public class RaceProgress(RaceRankingRecordDB recordDB)
{
    private static GameTableHelper Tables => GameTableHelper.instance;

    public void record(RaceRow row, TournamentRow tournament, LocalMyHorse horse, int ranking, S2C_ReceiveRaceResultReward s2c)
    {
        var next = row.nextRaceId > 0 ? Tables.getRow<RaceRow>(eTable.Race, row.nextRaceId) : null;
        // Must be read before incRecord, because the new finish can itself open the next race.
        // Without a next race it is true, so tryOpen is skipped.
        bool wasOpen = next is null || isOpen(next);

        recordDB.raceRankingRecord.incRecord(tournament.worldId, row.tournamentId, row.id, ranking);
        recordDB.raceRankingRecord.settWorldCount(tournament.worldId);
        addPenalty(row, horse, ranking);
        // The count already includes this finish, so 1 means the first win; a second win gives 2
        // and is not reported again.
        if (ranking == 1 && next is not null && next.tournamentId != row.tournamentId && recordDB.raceRankingRecord.curRaceRecord.getRankingCount(row.id, 1) == 1)
            (s2c.wonTournamentId, s2c.isWorldWon) = (row.tournamentId, next.isEndOfRoad);
        if (!wasOpen)
            tryOpen(next!, row, tournament, s2c);
    }

    private void tryOpen(RaceRow next, RaceRow row, TournamentRow tournament, S2C_ReceiveRaceResultReward s2c)
    {
        if (Tables.getRow<TournamentRow>(eTable.Tournament, next.tournamentId) is not { } nextTournament)
            return;

        var career = recordDB.raceRankingRecord.curRaceRecord;
        // Asked again now that the finish is counted. With userPlayCount 3 and userMaxPlayCount 2,
        // the third and fourth failures each add penaltySpeed, and later ones add nothing.
        if (!isOpen(next))
        {
            // A player who keeps failing meets slower opponents.
            if (Tables.getRow<RaceAdvantageRow>(eTable.RaceAdvantage, row.id) is { } help)
                career.setAdvantage(row.id, help.userPlayCount, help.userMaxPlayCount, help.penaltySpeed);
            return;
        }

        career.setPassed(row.id);
        career.setAdvantageClear(row.id);
        // The pass is already stored, so a missing or inactive world only keeps the reply from
        // announcing the race.
        if (Tables.getRow<WorldRow>(eTable.WorldTable, nextTournament.worldId) is not { active: true })
            return;

        s2c.newOpenRaceId = next.id;
        s2c.newOpenWorldId = nextTournament.worldId == tournament.worldId ? 0 : nextTournament.worldId;
    }

    private void addPenalty(RaceRow row, LocalMyHorse horse, int ranking)
    {
        float point = Tables.getRow<RaceSettingRow>(eTable.RaceSettings, 1)?.getPenaltyPoint(ranking) ?? 0f;
        if (point > 0f)
            recordDB.addPenaltyPoint(horse.uuid, row.id, point);
    }

    private bool isOpen(RaceRow row) =>
        recordDB.raceRankingRecord.curRaceRecord.isOpen(row.needRankingRaceId, row.needRanking, row.needRankingCount);
}
