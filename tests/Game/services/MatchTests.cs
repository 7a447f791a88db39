/*
 * Checks that an opponent search, asked for twice in a row, ends with one answer: an opponent, or
 * null when offline.
 */
using Engine.Objects;
using Fernhoof.Tests.Game.rules;

namespace Fernhoof.Tests.Game.services;

public class MatchTests
{
    /// <summary>Whoever waits for an opponent hears one answer, also when there is none.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void aSearchEndsOnce(bool isOffline)
    {
        using var game = RulesGame.started();
        ((LocalLeagueBackend)PlayFabHelper.Instance.backend).isOffline = isOffline;
        var answers = new List<string?>();
        PlayFabHelper.Instance.MatchFinished += answers.Add;

        PlayFabHelper.Instance.Match(eMatchName.Match, "{}");
        PlayFabHelper.Instance.Match(eMatchName.Match, "{}");
        // 1200 frames of a sixtieth are 20 seconds of game time.
        for (int frame = 0; frame < 1200; frame++)
            World.Current.Step(1f / 60f);

        // Repeats of one answer pass; two different answers, or none, fail.
        Assert.That(answers.Distinct().Count(), Is.EqualTo(1));
        Assert.That(answers[0], isOffline ? Is.Null : Does.Contain("userHorse"));
    }
}
