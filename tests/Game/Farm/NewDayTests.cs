using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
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

    [Test]
    public void eachWeekBringsItsPresent()
    {
        using var visit = new FarmVisit();
        SocialHelper.instance.initialize();
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: false, (_, _) => visit.server.requestLeagueLogin());
        visit.server.requestLogin();
        visit.host.Run(1f);
        visit.enter();
        for (int week = 0; week < 2; week++)
        {
            // The gifts of the day come first.
            for (visit.host.Run(3f); !visit.host.CanTouch("Present"); visit.host.Run(2f))
                visit.click("Close");
            visit.click("Present");
            long gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
            visit.click("Center", seconds: 3f);
            Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.GreaterThan(gems));
            Assert.That(visit.host.CanTouch("Present"), Is.False);
            visit.clock.Advance(TimeSpan.FromDays(7));
        }
    }
}
