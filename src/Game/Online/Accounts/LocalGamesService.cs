namespace Fernhoof;

/// <summary>The player as this computer knows him. There is nothing to sign in to, so it always succeeds.</summary>
public sealed class LocalGamesService : IGamesService
{
    /// <summary>The player may have chosen another name than the one of his account.</summary>
    public const string NameKey = "PlayerName";

    private const int LongestName = 20;

    /// <summary>Accounts that tell nothing of who plays.</summary>
    private static readonly HashSet<string> s_namesOfNobody = new(["root", "admin", "administrator", "user"], StringComparer.OrdinalIgnoreCase);

    public GamesPlayer? player { get; private set; }

    public void activate(bool isLogging)
    {
    }

    public void authenticate(Action<string?> done) => World.Current.NextFrame(() =>
    {
        string name = PreferenceStore.Current.GetString(NameKey, Environment.UserName).Trim();
        if (name.Length == 0 || s_namesOfNobody.Contains(name))
            name = StringHelper.get("player_default_name");
        player = new GamesPlayer("player", name.Length > LongestName ? name[..LongestName] : name, "");
        done(null);
    });

    public void requestServerAuth(Action<string?> done) => World.Current.NextFrame(() => done(Guid.NewGuid().ToString("N")));

    public void showLeaderboard() => tellPlace();

    public void showAchievements() => tellPlace();

    public void reportProgress(string achievementId, double progress, Action<bool> done) => refuse(done);

    public void reportScore(long score, string board, Action<bool> done) => refuse(done);

    // Boards and missions are part of the game itself.
    private static void tellPlace() => GameMsgHelper.post(new ToastMsg(StringHelper.get("label_rivals_simulated"), isPositive: true));

    private static void refuse(Action<bool> done) => World.Current.NextFrame(() => done(false));
}
