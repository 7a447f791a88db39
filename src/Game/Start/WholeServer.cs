/*
 * Joins the game's rules to the general server. The two init overrides run the base step, then let
 * GameRules add its own part; initProtocols also fills shared hooks for analytics, leagues and
 * timed things. After that, countDeed turns requests and their answers into experience and season
 * points, and the time callbacks pass items on to the TimedThing found for them.
 */
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Player;
using Fernhoof.Races;
using Fernhoof.Season;
using Fernhoof.Services;
using Fernhoof.Shop;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>The server with all topics of the game.</summary>
public class WholeServer : GameServer
{
    public GameRules rules { get; }

    /// <summary>
    /// A base constructor runs before this body, when rules is still null, so initDBs and
    /// initProtocols may be called only after it.
    /// </summary>
    public WholeServer() => rules = new GameRules(this);

    public static new WholeServer getInstance() => getInstance<WholeServer>()!;

    /// <summary>Requests that nobody answers; no screen sends them.</summary>
    public List<eProtocol> getUnhandled() => rules.getUnhandled();

    public override void initDBs()
    {
        base.initDBs();
        rules.addDBs();
    }

    public override void initProtocols()
    {
        base.initProtocols();
        rules.addProtocols();
        // These are plain assignments to shared members, so a further call replaces the earlier
        // values instead of adding to them.
        GameEvents.reached = FirebaseAnalytics.logIdEvent;
        GameEvents.born = FirebaseAnalytics.logBirthCategoryEvent;
        LeagueService.current = new OnlineLeagueService();
        PlayFabHelper.createBackend = static () => new LocalLeagueBackend();
        PlayFabHelper.signedIn = LeagueCalendar.readAll;
        TimedThing.all = [new TimedHorseShop(), new TimedHorse(), new TimedIncome(), new TimedChest(), new TimedSpin(), new TimedTicketMaker(), new TimedLeague(), new TimedBundle()];
        rules.add<ProtocolSetInventoryIndi>(eProtocol.SetInventoryIndi);
        rules.add<ProtocolGetLeaderBoard>(eProtocol.GetLeaderBoard);
        rules.add<ProtocolGetLeagueOpen>(eProtocol.GetLeagueOpen);
        rules.add<ProtocolLeagueLogin>(eProtocol.LeagueLogin);
        rules.add<ProtocolChangeProfile>(eProtocol.ChangeProfile);
        rules.add<ProtocolGetLeagueTime>(eProtocol.GetLeagueTime);
        rules.add<ProtocolGetPresent>(eProtocol.GetPresent);
    }

    public override string pidToStr(int pid) => GameRules.pidToStr(pid);

    public override void countDeed(C2S request, S2C answer)
    {
        // Experience needs the farm's controller and a value above 0; the season points below need
        // only a point that isn't null.
        if (!FarmHorseController.isNullInstance() && PlayerSteps.findExp(request, answer) is > 0 and var exp)
            FarmHorseController.getInstance().requestSetUserLevel(exp);
        if (SeasonSteps.findPoint(request, answer) is { } point)
        {
            this.requestAddSeasonPassPoint(point, static pass =>
            {
                // Runs as the request's callback, so the window is told of the pass that came
                // back, not of the one before.
                AnswerSteps.tell(eMessageUI.AddSeasonPassPoint, pass, eResource.UISeasonPassWindow);
                AnswerSteps.refreshBadges(eNotification.SeasonPass);
            });
        }
    }

    public override void timeIsUp(LocalBaseItem item)
    {
        // Without a farm controller the event is dropped, and an item that has no TimedThing is
        // passed over.
        if (!FarmHorseController.isNullInstance())
            TimedThing.find(item)?.timeIsUp(item);
    }

    public override void timePasses(LocalBaseItem item, eItemEvent itemEvent)
    {
        // The same two conditions as in timeIsUp, but the event's kind goes along.
        if (!FarmHorseController.isNullInstance())
            TimedThing.find(item)?.passed(item, itemEvent);
    }

    protected override bool isWorthSaving(int pid) => GameRules.isWorthSaving(pid);

    /// <summary>The farm was saved on the way to the race, and nothing changes in it from the first ring until the horses are home.</summary>
    protected override bool isHurried =>
        WorldScene.instance<RaceScene>() is { } race && (race.isRun || race.getCurState() == (int)eRaceCase.CountDown);
}
