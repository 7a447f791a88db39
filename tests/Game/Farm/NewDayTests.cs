using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Player;
using Fernhoof.Season;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>A game that is left open for days.</summary>
public class NewDayTests
{
    [Test]
    public void theDayBeginsOnceThePlayerIsBackOnThePasture()
    {
        using var visit = new FarmVisit();
        visit.server.requestLogin();
        visit.host.Run(3f);
        var calls = visit.server.getDB<PlayWithDB>(nameof(eDB.PlayWith));
        calls.dailyCallCount = 2;
        var passDB = visit.server.getDB<SeasonPassDB>(nameof(eDB.SeasonPass));
        int season = passDB.seasonId;
        Assert.That(season, Is.Positive);

        visit.click("Missions");
        visit.clock.Advance(TimeSpan.FromDays(100));
        visit.host.Run(3f);
        Assert.That(passDB.seasonId, Is.EqualTo(season), "the player is busy");

        GameUIHelper.getInstance().closeWindow(nameof(eResource.UIMissionWindow));
        visit.host.Run(3f);
        Assert.That(passDB.seasonId, Is.Not.EqualTo(season));
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIQuestWindow) || GameUIHelper.getInstance().isExistWindow(eResource.UILoginRewardWindow));
        Assert.That(calls.dailyCallCount, Is.Zero);
    }
}
