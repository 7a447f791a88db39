using Engine.Rendering;

namespace Fernhoof.Online;

/// <summary>Who the games service says the player is. The address of the picture is empty when there is none.</summary>
public sealed record GamesPlayer(string Id, string Name, string ImageUrl, Texture? Image = null);

/// <summary>The platform's sign-in. Each call answers once, on a later frame.</summary>
public interface IGamesService
{
    /// <summary>Must come before everything else. When logging, the service writes its own steps to the log.</summary>
    void activate(bool isLogging);

    /// <summary>Null until a sign-in has succeeded.</summary>
    GamesPlayer? player { get; }

    /// <summary>Answers the reason when it failed; null means success.</summary>
    void authenticate(Action<string?> done);

    /// <summary>A code with which the league service can check the player, for one use; null when there is none.</summary>
    void requestServerAuth(Action<string?> done);

    void showLeaderboard();

    void showAchievements();

    /// <summary>Answers whether it was taken. Progress is in per cent.</summary>
    void reportProgress(string achievementId, double progress, Action<bool> done);

    /// <inheritdoc cref="reportProgress"/>
    void reportScore(long score, string board, Action<bool> done);
}
