using System.Text.RegularExpressions;
using MurvexHelper;

namespace Fernhoof.Tests.Game.rules;

/// <summary>During play several databases hold one and the same record; the store holds a copy for each of them.</summary>
public partial class RestartTests
{
    private static readonly Func<RulesGame, C2S>[] m_session =
    [
        _ => new C2S_refreshMission(),
        game => new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal },
        game => new C2S_RaceStart { raceId = 101, myHorseUuid = game.horse.uuid, eMode = eRaceMode.Normal },
        game => new C2S_ReceiveRaceResultReward { raceId = 101, myHorseRanking = 1, horseUuid = game.horse.uuid, eMode = eRaceMode.Normal },
        game => new C2S_ProgressMission { missionType = eMission.AnyRace },
        game => new C2S_CompleteMainMission { missionId = game.db<UserDB>(eDB.User).getPossibleCompleteMissions()[0] },
    ];

    [Test]
    public void aSessionEndsAlikeWhenTheGameIsRestartedAfterEveryRequest() =>
        Assert.That(play(isRestarting: true), Is.EqualTo(play(isRestarting: false)));

    private static string play(bool isRestarting)
    {
        using var game = RulesGame.started(seed: 3);
        foreach (var request in m_session)
        {
            game.clock.Advance(TimeSpan.FromMinutes(10));
            if (isRestarting)
                game.restart();
            C2S c2s = request(game);
            Assert.That(game.ask<S2C>(c2s), Is.Not.Null, $"{c2s}: {game.lastError}");
        }

        if (isRestarting)
            game.restart();
        var seen = new Dictionary<string, int>();
        return Uuid().Replace(game.snapshot(), match =>
        {
            seen.TryAdd(match.Value, seen.Count);
            return $"#{seen[match.Value]}";
        });
    }

    // Every run makes new ones; what they connect is the same.
    [GeneratedRegex("[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}")]
    private static partial Regex Uuid();
}
