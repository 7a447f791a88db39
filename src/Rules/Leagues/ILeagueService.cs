using Fernhoof.Horses;

namespace Fernhoof.Leagues;

/// <summary>What the rules need of the league service: its schedule, and somewhere to publish results.</summary>
public interface ILeagueService
{
    /// <summary>Null while the schedule of that league is unknown.</summary>
    LeagueData? findLeagueData(eLeague league);

    /// <summary>Turns a time of the schedule into the player's local time.</summary>
    DateTime convertTime(long milliseconds);

    /// <summary>Calls <paramref name="done"/> exactly once, whether or not the result could be published.</summary>
    void publishLeagueResult(eLeague league, int gold, LocalMyHorse horse, Action done);

    /// <summary>Adds to the board of a continent; nobody waits for it.</summary>
    void publishWorldResult(eContinental continent, int gold);
}

/// <summary>The league service that the game has put in; without one there are no leagues.</summary>
public static class LeagueService
{
    public static ILeagueService current { get; set; } = new NoLeagueService();

    private sealed class NoLeagueService : ILeagueService
    {
        public LeagueData? findLeagueData(eLeague league) => null;

        public DateTime convertTime(long milliseconds) => DateTime.UnixEpoch.AddMilliseconds(milliseconds);

        public void publishLeagueResult(eLeague league, int gold, LocalMyHorse horse, Action done) => done();

        public void publishWorldResult(eContinental continent, int gold)
        {
        }
    }
}
