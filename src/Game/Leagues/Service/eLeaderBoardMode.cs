namespace Fernhoof.Leagues;

/// <summary>What a league screen wants to see of a board; the request's <c>version</c>.</summary>
public enum eLeaderBoardMode
{
    Current = 0,
    LastResult = 1,
    RaceField = 2,
    LastSeason = 3,
    CheerField = 4,
}
