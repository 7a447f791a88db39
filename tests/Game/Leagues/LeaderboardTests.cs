/*
 * Fills a league's scroll view with two rivals and the player, and checks that the player gets a
 * row only when his position lies within the first twenty.
 */
using Engine.Canvas;
using Fernhoof.Leagues;
using Fernhoof.Online;

namespace Fernhoof.Tests;

public class LeaderboardTests : HorseFixture
{
    // Nobody is signed in, so the player's id is empty.
    [TestCase(PlayerLeaderboardEntry.NoPosition, 2, Description = "no score yet")]
    [TestCase(19, 3, Description = "the last place that is shown")]
    [TestCase(20, 2, Description = "has a row of his own elsewhere")]
    public void thePlayerIsListedAmongTheFirstTwenty(int position, int rows)
    {
        UILeagueScrollView list = UILeagueScrollView.build("List", new RectTransform { SizeDelta = new(400f, 400f) });
        Host.World.Add(list.Owner);
        PlayerLeaderboardEntry[] page = [entry("a", 0), entry("b", 1), entry("", position)];
        list.initialize(new UILeagueScrollView.Data { leaderboardResult = [.. page] });
        // Filling the list a second time must replace the rows; if they were appended, 3 would
        // become 6.
        list.initialize(new UILeagueScrollView.Data { leaderboardResult = [.. page] });

        Assert.That(list.itemCount, Is.EqualTo(rows));
        // Positions count from 0 and ranks from 1, so position 19 is rank 20. With only two rows
        // the player has no board in the list, and the rank is null.
        Assert.That(list.getMyBoard("")?.rank, Is.EqualTo(rows == 3 ? 20 : null));
    }

    private static PlayerLeaderboardEntry entry(string id, int position) => new() { PlayFabId = id, DisplayName = id, Position = position, StatValue = 10 };
}
