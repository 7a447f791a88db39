/*
 * Checks how results open further races and worlds, and which race the player is led to next. Each
 * test starts a game of its own, writes places straight into its ranking record without running a
 * race, and then asks GameHelper. Results pile up in that record, so the order of the calls
 * matters.
 */
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class OpenRacesTests
{
    [Test]
    public void racesAndWorldsOpenOneAfterTheOther()
    {
        using var game = RulesGame.started();
        List<RaceRow> races = [.. GameTableHelper.instance.getRowList<RaceRow>(eTable.Race)];
        var countries = GameTableHelper.instance.getTable<TournamentTable>(eTable.Tournament);
        RaceRow first = races[0];
        Assert.That(GameHelper.findHighestOpenRace(first.tournamentId, eRaceMode.Normal, useDefault: false), Is.EqualTo(first.id));
        // -1 means that no race of that country is open yet.
        Assert.That(GameHelper.findHighestOpenRace(countries.rows[1].id, eRaceMode.Normal, useDefault: false), Is.EqualTo(-1));
        Assert.That(GameHelper.findHighestOpenWorld(), Is.EqualTo(1));

        LocalRaceRankingRecord record = game.db<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord;
        foreach (RaceRow race in races.Where(race => race.raceType == (int)eRaceMode.Normal && countries.findWorldByTourId(race.tournamentId)?.worldId == 1))
        {
            // Nine wins in each normal race of world 1 are enough to open world 2.
            for (int win = 0; win < 9; win++)
                record.incRecord(1, race.tournamentId, race.id, 1);
        }

        Assert.That(GameHelper.findHighestOpenWorld(), Is.EqualTo(2));
        Assert.That(GameHelper.findHighestOpenRace(eRaceMode.Normal, useDefault: false), Is.GreaterThan(first.id));
    }

    /// <summary>The farm's button leads on, until the new race has been tried.</summary>
    [Test]
    public void theRoadGoesOnWithTheNewRace()
    {
        using var game = RulesGame.started();
        LocalRaceRankingRecord record = game.db<RaceRankingRecordDB>(eDB.RaceRankingRecord).raceRankingRecord;
        // A sixth place leads back to the same race, a win on to the next. Winning 101 again,
        // after 102 has been tried, no longer leads on.
        Assert.That(finish(101, 6), Is.EqualTo(101));
        Assert.That(finish(101, 1), Is.EqualTo(102));
        Assert.That(finish(102, 6), Is.EqualTo(102));
        Assert.That(finish(101, 1), Is.EqualTo(101), "the player's own choice");
        Assert.That(finish(1505, 1), Is.EqualTo(1505), "the end of the road is no race");

        int finish(int raceId, int place)
        {
            // The id of a race starts with its tournament: 1505 / 100 is 15.
            record.incRecord(1, raceId / 100, raceId, place);
            return GameHelper.findRaceToRun(record.curRaceRecord);
        }
    }
}
