using Engine.Rendering;

namespace Fernhoof;

/// <summary>Who the games service says the player is. The address of the picture is empty when there is none.</summary>
public sealed record GamesPlayer(string Id, string Name, string ImageUrl, Texture? Image = null);

/// <summary>The platform's sign-in. Each call answers once, on a later frame.</summary>
public interface IGamesService
{
    /// <summary>Null until a sign-in has succeeded.</summary>
    GamesPlayer? player { get; }

    /// <summary>Answers the reason when it failed; null means success.</summary>
    void authenticate(Action<string?> done);

    /// <summary>A code with which the league service can check the player, for one use; null when there is none.</summary>
    void requestServerAuth(Action<string?> done);

    void showLeaderboard();

    void showAchievements();
}
