using Fernhoof.Client;
using Fernhoof.Leagues;
using Fernhoof.Online;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>
/// The player as this computer knows him. There is nothing to sign in to, so it always succeeds. It keeps what it is told of
/// him, and shows it in windows of its own.
/// </summary>
public sealed class LocalGamesService : IGamesService
{
    /// <summary>Accounts that tell nothing of who plays.</summary>
    private static readonly HashSet<string> s_namesOfNobody = new(["root", "admin", "administrator", "user"], StringComparer.OrdinalIgnoreCase);

    private bool m_isKnown;

    /// <summary>He may call himself by another name, and the game's own name for him follows the language.</summary>
    public GamesPlayer? player => m_isKnown ? new GamesPlayer("player", findName(), "") : null;

    /// <summary>Read each time: a copy of the farm brings others.</summary>
    private static GamesRecords records => GamesRecords.load();

    public void activate(bool isLogging)
    {
    }

    public void authenticate(Action<string?> done) => World.Current.NextFrame(() =>
    {
        m_isKnown = true;
        done(null);
    });

    public void requestServerAuth(Action<string?> done) => World.Current.NextFrame(() => done(Guid.NewGuid().ToString("N")));

    public void showLeaderboard() => open(eResource.UIBestPlayersWindow, new UIBestPlayersWindowData { players = rank() });

    /// <summary>What was done since the farm was entered counts too.</summary>
    public void showAchievements()
    {
        if (!FarmHorseController.isNullInstance())
            GamesReport.send(FarmHorseController.getInstance().raceRecord);
        open(eResource.UIAchievementsWindow, new UIAchievementsWindowData { achievements = records.achievements });
    }

    public void reportProgress(string achievementId, double progress, Action<bool> done)
    {
        records.setProgress(achievementId, progress);
        World.Current.NextFrame(() => done(true));
    }

    public void reportScore(long score, string board, Action<bool> done)
    {
        records.setScore(board, score);
        World.Current.NextFrame(() => done(true));
    }

    private static string findName()
    {
        string name = PreferenceStore.Current.GetString(PlayerPrefsKey.PlayerName, Environment.UserName).Trim();
        return name.Length == 0 || s_namesOfNobody.Contains(name) ? StringHelper.get("player_default_name") : name;
    }

    private static void open(eResource window, UIGameWindowData data)
    {
        (data.resourceId, data.posLayer, data.isInactiveCurrent) = (window, eUIPos.Top, false);
        GameUIHelper.getInstance().openGameWindow<UIWindow>(data);
    }

    /// <summary>The player among those that the game plays, as they are at the end of their careers.</summary>
    private List<PlayerLeaderboardEntry> rank()
    {
        PlayFabHelper online = PlayFabHelper.Instance;
        List<PlayerLeaderboardEntry> players = LeagueRivals.createBoard(LeagueRivals.BestPlayers, season: 0, progress: 1f);
        players.Add(new PlayerLeaderboardEntry
        {
            PlayFabId = LocalLeagueBackend.PlayerId,
            DisplayName = online.FacebookUserName,
            StatValue = (int)Math.Min(records.scores.Find(static score => score.board == LeagueRivals.BestPlayers)?.value ?? 0, int.MaxValue),
            Profile = new PlayerProfile { AvatarUrl = online.myAvatarUrl, Locations = [online.myLocation] },
        });
        players = [.. players.OrderByDescending(static entry => entry.StatValue)];
        for (int i = 0; i < players.Count; i++)
            players[i].Position = i;
        return players;
    }
}
