/*
 * Plays the simulated player over whole days, once for a month to see that the game moves forward
 * without refusals, and twice for four days to compare a game restarted after its requests with
 * one left running. The two final snapshots must match as text.
 */
using System.Text.RegularExpressions;

namespace Fernhoof.Tests;

public partial class PlayedMonthTests
{
    [Test]
    public void aMonthBringsFoalsChaptersAndNoRefusal()
    {
        using var game = RulesGame.started();
        var month = new PlayedMonth(game, isRestarting: false);

        month.play(days: 30);

        Assert.Multiple(() =>
        {
            Assert.That(month.refusals, Is.Empty);
            Assert.That(month.foals, Is.GreaterThan(0));
            Assert.That(month.chapter, Is.GreaterThan(1));
            Assert.That(game.gold, Is.GreaterThan(0));
        });
    }

    /// <summary>Records that several databases share must not drift apart when they are read back.</summary>
    [Test]
    public void quittingAfterEveryStepChangesNothing()
    {
        Assert.That(play(isRestarting: true), Is.EqualTo(play(isRestarting: false)));

        static string play(bool isRestarting)
        {
            using var game = RulesGame.started();
            new PlayedMonth(game, isRestarting).play(days: 4);
            var names = new Dictionary<string, string>();
            // Uuids differ between runs, so each is replaced by its order of first appearance. The
            // first becomes id0 wherever it occurs, the next new one id1, which still shows when a
            // reference points to the wrong record.
            return Uuid().Replace(game.snapshot(), match =>
            {
                names.TryAdd(match.Value, $"id{names.Count}");
                return names[match.Value];
            });
        }
    }

    [GeneratedRegex("[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}")]
    private static partial Regex Uuid();
}
