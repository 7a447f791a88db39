/*
 * Shows league windows and league races after a real sign-in against the game server object, at a
 * chosen moment of the season. Each scene goes through Enter, which fixes the clock, builds the
 * farm stage and, once that opens, signs in, applies the states, signs in again and calls the
 * scene's action with the league's race. Windows take the shorter way through Show, which ignores
 * the race. The order matters, because the server's answers depend on the clock and the scores at
 * the time of asking.
 */
using Engine.Scenes;
using Engine.Timing;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>
/// The leagues, signed in. States: a number is a league; "scored" has won races this season, "over" won them in the last
/// one, "closed" comes between two seasons, "none" has no ticket.
/// </summary>
public static class Leagues
{
    /// <summary>
    /// League 3 is tested before 2, and anything else means league 1. This is read again at each
    /// use.
    /// </summary>
    private static eLeague League => Stage.Has("3") ? eLeague.League3 : Stage.Has("2") ? eLeague.League2 : eLeague.League1;

    [SceneSource("league/window")]
    [States("scored", "over", "closed", "none", "3")]
    public static IEnumerable<SceneObject> Window() => Show(() => new UILeagueWindowWindowData { resourceId = eResource.UILeagueWindow, leagueType = League });

    [SceneSource("league/last-season")]
    [States("over")]
    public static IEnumerable<SceneObject> LastSeason() => Show(() => new UILeaguePrevRankWindowData { resourceId = eResource.UILeaguePrevRankWindow, leagueType = League });

    [SceneSource("league/prizes")]
    public static IEnumerable<SceneObject> Prizes() => Show(() => new UILeagueRewardWindowData { resourceId = eResource.UILeagueRewardWindow, leagueType = League });

    /// <summary>
    /// The ticket is found by way of the table: the row for the league names an item, and the
    /// player's own copy of that item supplies the uuid. Both must exist.
    /// </summary>
    [SceneSource("league/ticket")]
    [States("none")]
    public static IEnumerable<SceneObject> Ticket() => Show(() => new UIItemBuyWindowWindowData
    {
        resourceId = eResource.UIItemBuyWindow,
        uuid = ItemHelper.instance.getItem(GameTableHelper.instance.getTable<LeagueTicketTable>(eTable.LeagueTicketTable).findRowByKind(League)!.makerItem_Id)!.uuid,
    });

    [SceneSource("league/race-start")]
    public static IEnumerable<SceneObject> RaceStart() => Enter(static race => FarmHorseController.getInstance().requestRaceEnter(race, eRaceMode.League, League));

    [SceneSource("league/all")]
    public static IEnumerable<SceneObject> All() => Show(static () => new UILeagueSelectWindowData { resourceId = eResource.UILeagueSelectWindow });

    /// <summary>
    /// The players are requested first, and the race is entered only in the callback, when they
    /// have arrived.
    /// </summary>
    [SceneSource("league/honour")]
    public static IEnumerable<SceneObject> Honour() => Enter(static race => FarmHorseController.getInstance().requestGetLeaguePlayers(
        race, 10, (int)eLeaderBoardMode.CheerField, () => FarmHorseController.getInstance().requestRaceEnter(race, eRaceMode.LeagueCheer, League)));

    /// <summary>
    /// Takes a function and not finished data, so that lookups such as the ticket's run after the
    /// sign-in and not while the scene is being built.
    /// </summary>
    private static IEnumerable<SceneObject> Show(Func<UIGameWindowData> data) => Enter(_ => GameUIHelper.getInstance().openGameWindow<UIWindow>(data()));

    /// <summary>Signs in first: without that there are no leagues.</summary>
    private static IEnumerable<SceneObject> Enter(Action<int> arrived)
    {
        // A Wednesday in the middle of a season of the first league.
        var clock = new ManualClock(new DateTime(2026, 5, 6, 15, 0, 0, DateTimeKind.Local));
        // Set before any part of the stage is made, so that nothing starts by the computer's own
        // time.
        Clock.Current = clock;
        yield return new SceneObject("Scenes") { Components = [new GameSceneHelper()] };
        foreach (SceneObject part in FarmStage.Show(() => enter(clock, arrived)))
            yield return part;
    }

    /// <summary>
    /// The first sign-in provides the league data that the states need; the second fetches it again
    /// after scores or clock have changed.
    /// </summary>
    private static void enter(ManualClock clock, Action<int> arrived) => signIn(() =>
    {
        // The score is sent before the clock moves, so for "over" it belongs to the season that is
        // then left behind.
        if (Stage.Has("scored") || Stage.Has("over"))
            PlayFabHelper.Instance.UpdateStat(League.ToString(), 12500, null, null);
        // From Wednesday 6 May, league 1 moves 3 days to Saturday 9 May; the others move 7 days to
        // Wednesday 13 May.
        if (Stage.Has("over"))
            clock.Advance(TimeSpan.FromDays(League == eLeague.League1 ? 3 : 7));
        // Ten minutes past the league's time t, converted to the game's time first.
        if (Stage.Has("closed"))
            clock.Set(PlayFabHelper.Instance.convertTimeForMurvex(PlayFabHelper.Instance.findLeagueData(League)!.t).AddMinutes(10));
        if (Stage.Has("none"))
            ItemHelper.instance.getItem((int)eItem.LeagueTicket, (int)League)!.count = 0;
        // Looks the league up again, so that r comes from the second sign-in.
        signIn(() => arrived(PlayFabHelper.Instance.findLeagueData(League)!.r));
    });

    /// <summary>
    /// Signs in and replaces the league items with those the server holds now. Removing the old
    /// ones first keeps the second call from doubling them, and an absent answer counts as an empty
    /// list. done runs last, once items and cool times have been renewed.
    /// </summary>
    private static void signIn(Action done) => GameServer.getInstance().requestCallback<S2C_LeagueLogin>(new C2S_LeagueLogin { mediaType = eSocialMedia.Google }, _ =>
    {
        // As on entering the farm.
        foreach (LocalBaseItem league in ItemHelper.instance.getItems((int)eItem.League))
            ItemHelper.instance.remove(league);
        ItemHelper.instance.addRange(GameServer.getInstance().request<S2C_GetMultiItemList>(new C2S_GetMultiItemList { parentsIds = [(int)eItem.League] })?.items ?? []);
        GameCoolTimeHelper.getInstance().initialize();
        GameCoolTimeHelper.getInstance().requestGetHorseCoolTime();
        done();
    });
}
