namespace Fernhoof.Leagues;

/// <summary>The schedule of one league, as the league service publishes it.</summary>
public class LeagueData
{
    /// <summary>The league, an <see cref="eLeague"/> value.</summary>
    public int l;

    /// <summary>1 while the season runs.</summary>
    public int o;

    /// <summary>When the season ends, or the next one starts: milliseconds since 1970, UTC.</summary>
    public long t;

    /// <summary>The race that the league runs.</summary>
    public int r;

    /// <summary>The board version of the last season.</summary>
    public int v;
}

/// <summary>Switches all leagues on or off.</summary>
public class LeagueControl
{
    /// <summary>1: on.</summary>
    public int o;
}
