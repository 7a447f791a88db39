/*
 * Scene sources that each show one race window over the farm stage. FarmStage.Show gets a callback
 * that fills the player's career where the window needs it and then calls open. Map and Pvp go
 * through ShowWithAccount, which puts the social helper in front of the stage's objects, because
 * signIn works through SocialHelper.instance. The state of the look options chooses the career,
 * the sign-in or the country.
 */
using Engine.Scenes;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Home;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Look.Scenes;

/// <summary>The world and its countries. States: "far" has won many races, "ranked" knows riders of each continent, a number is a country.</summary>
public static class Worlds
{
    [SceneSource("window/world")]
    [States("ranked")]
    public static IEnumerable<SceneObject> Map() => ShowWithAccount(static () =>
    {
        Prepare();
        if (Stage.Has("ranked"))
            signIn(show);
        else
            show();
        static void show() => open(new UIRaceWorldMapWindowData(), eResource.UIRaceWorldMapWindow);
    });

    [SceneSource("window/tournaments")]
    public static IEnumerable<SceneObject> Tournaments() => FarmStage.Show(static () => open(new UIGameWindowData(), eResource.UIRaceTournamentWindow));

    [SceneSource("window/country-races")]
    [States("far")]
    public static IEnumerable<SceneObject> Races() => FarmStage.Show(static () =>
    {
        Prepare();
        // The last part of the state between commas is the country: "far,3" opens 3, while "far"
        // alone or an empty state is no number and opens 1.
        open(new UIRaceTrackLengthWindowData { tournamentId = int.TryParse(LookOptions.Current.State.Split(',')[^1], out int country) ? country : 1 }, eResource.UIRaceTrackLengthWindow);
    });

    [SceneSource("window/pvp")]
    public static IEnumerable<SceneObject> Pvp() =>
        ShowWithAccount(static () => signIn(static () => open(new UIGameWindowData(), eResource.UIRaceTournamentPvpWindow)));

    private static IEnumerable<SceneObject> ShowWithAccount(Action then) =>
        FarmStage.Show(then).Prepend(new SceneObject("Social") { Components = [new GameSocialHelper { service = new LocalGamesService() }] });

    /// <summary>The boards of the continents are read a moment later.</summary>
    private static void signIn(Action done)
    {
        SocialHelper.instance.initialize();
        // The outcome of the login is ignored: the league login is sent from its callback either
        // way, and done runs half a second after the reply to that.
        SocialHelper.instance.login(eSocialMedia.Google, isDownloadProfile: false, (_, _) => GameServer.getInstance().requestCallback<S2C_LeagueLogin>(
            new C2S_LeagueLogin { mediaType = eSocialMedia.Google }, _ => UIHelper.instance.After(0.5f, done)));
    }

    private static void open(UIGameWindowData data, eResource window)
    {
        data.resourceId = window;
        data.posLayer = eUIPos.MiddleTop;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(data);
    }

    private static void Prepare()
    {
        RaceRecord career = GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord.curRaceRecord;
        FarmHorseController.getInstance().raceRecord = career;
        if (Stage.Has("far"))
        {
            // Of the normal races, those with an id below 904 get five first places each, one for
            // every pass of the inner loop.
            foreach (RaceRow row in GameTableHelper.instance.getTable<RaceTable>(eTable.Race).rows.Where(static row => row is { mode: eRaceMode.Normal, id: < 904 }))
            {
                var won = new Fernhoof.Races.Race(row.id);
                for (int i = 0; i < 5; i++)
                    won.findRankingAndCreate(1).incCount();
                career.raceList.Add(won);
            }

            for (int world = 1; world <= 3; world++)
                career.worldList.Add(new RaceRecord.World { worIdId = world });
        }
    }
}
