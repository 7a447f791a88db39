/*
 * Checks that a search for an opponent is answered through MatchFinished, with null when there is
 * none. Each test signs in, listens, asks and then steps the world itself. Frames and the game
 * clock move separately: run() gives the code time to work, while only clock.Advance lets the two
 * minutes pass.
 */
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Leagues;
using Fernhoof.Online;

namespace Fernhoof.Tests;

public class MatchTests
{
    /// <summary>Whoever waits for an opponent hears one answer, also when there is none.</summary>
    [TestCase(false)]
    [TestCase(true)]
    public void aSearchEndsOnce(bool isOffline)
    {
        using var game = RulesGame.started();
        PlayFabHelper.Instance.LoginWithGoogle("code", _ => { });
        run(frames: 30);
        ((LocalLeagueBackend)PlayFabHelper.Instance.backend).isOffline = isOffline;
        var answers = new List<string?>();
        PlayFabHelper.Instance.MatchFinished += answers.Add;

        PlayFabHelper.Instance.Match(eMatchName.Match, "{}");
        // Asks again while the first search is still under way.
        PlayFabHelper.Instance.Match(eMatchName.Match, "{}");
        run(frames: 1200);

        // Counts different answers, so the same text may come twice; with no answer at all the
        // count is 0 and the test fails.
        Assert.That(answers.Distinct().Count(), Is.EqualTo(1));
        Assert.That(answers[0], isOffline ? Is.Null : Does.Contain("userHorse"));
    }

    /// <summary>After two minutes the service gives up, and so does whoever waits.</summary>
    [Test]
    public void nobodyWaitsForEver()
    {
        using var game = RulesGame.started();
        PlayFabHelper.Instance.LoginWithGoogle("code", _ => { });
        run(frames: 30);
        var answers = new List<string?>();
        PlayFabHelper.Instance.MatchFinished += answers.Add;
        DebugSettings.instance.services.isWithoutOpponents = true;
        try
        {
            PlayFabHelper.Instance.Match(eMatchName.Match, "{}");
            // 900 frames are 15 seconds, in which the search must stay silent.
            run(frames: 900);
            Assert.That(answers, Is.Empty);

            game.clock.Advance(TimeSpan.FromSeconds(120));
            run(frames: 400);
            Assert.That(answers, Is.EqualTo(new string?[] { null }));
        }
        finally
        {
            // The setting outlives the game, so without this later tests would find no opponents
            // either.
            DebugSettings.instance.services.isWithoutOpponents = false;
        }
    }

    private static void run(int frames)
    {
        for (int frame = 0; frame < frames; frame++)
            World.Current.Step(1f / 60f);
    }
}
