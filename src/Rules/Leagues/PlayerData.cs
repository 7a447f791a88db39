namespace Fernhoof.Leagues;

/// <summary>A player's league horse, as other players' games read it. The short names are the published format.</summary>
public class PlayerData
{
    /// <summary>Horse item id.</summary>
    public int i;

    /// <summary>Speed, acceleration, gallop, endurance and balance.</summary>
    public double s, a, g, e, l;

    /// <summary>Preferred position.</summary>
    public int p;

    /// <summary>Preferred track.</summary>
    public int t;

    /// <summary>Item ids of head gear, saddle, knee gear, jockey and shoes; 0: none.</summary>
    public int h, d, k, j, o;

    /// <summary>Levels of head gear, saddle, knee gear and jockey.</summary>
    public int z, x, c, v;

    /// <summary>Horse grade.</summary>
    public int b;
}
