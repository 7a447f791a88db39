namespace Fernhoof.Online;

/// <summary>The queues in which players are paired.</summary>
public enum eMatchName
{
    Match = 0,
    Indi = 1,
}

/// <summary>How the search for another player stands. Without a match it goes on, unless it was given up.</summary>
public sealed record MatchTicket(bool IsCanceled, string MatchId);

/// <summary>A player in a match, and what he told of himself.</summary>
public sealed record MatchMember(string EntityId, string? Attributes);
