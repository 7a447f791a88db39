/*
 * Answers each request inside the call itself, so a test needs no waiting for this service and
 * steers the sign-in through error alone.
 */
using Fernhoof.Online;

namespace Fernhoof.Tests;

/// <summary>A games service with one player, whose picture is on the web.</summary>
internal sealed class OnePlayer : IGamesService
{
    private int m_codes;

    /// <summary>
    /// Handed on as it is by authenticate: null lets the player in, a text refuses him.
    /// </summary>
    public string? error { get; set; }

    public GamesPlayer? player { get; } = new("1", "Kim", "https://example.org/new.png");

    public void activate(bool isLogging) { }

    public void authenticate(Action<string?> done) => done(error);

    /// <summary>
    /// Counts up before writing, so the codes run "code 1", "code 2" and show which sign-in one
    /// came from.
    /// </summary>
    public void requestServerAuth(Action<string?> done) => done($"code {++m_codes}");

    public void showLeaderboard() { }

    public void showAchievements() { }

    public void reportProgress(string achievementId, double progress, Action<bool> done) => done(false);

    public void reportScore(long score, string board, Action<bool> done) => done(false);
}
