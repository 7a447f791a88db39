namespace Fernhoof.Base;

/// <summary>Kinds of races. Rows of the race table are normal or league races; spin races have a table of their own.</summary>
public enum eRaceMode
{
    /// <summary>A race of the road through the countries.</summary>
    Normal = 1,

    /// <summary>Against the horses of other players, for a ticket and points.</summary>
    League = 2,

    /// <summary>The player bets on a horse of the field.</summary>
    Spin = 3,

    /// <summary>A league race against the best, for nothing but the honour. Only requests name it: while it is run the race is a league race, and RaceCourse.isLeagueCheer tells them apart.</summary>
    LeagueCheer = 4,
}
