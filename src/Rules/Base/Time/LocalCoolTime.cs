namespace Fernhoof.Base;

/// <summary>A saved timer. The pair of <see cref="id"/> and <see cref="type"/> is unique.</summary>
public class LocalCoolTime
{
    /// <summary>Uuid of the item or horse it belongs to.</summary>
    public string id = "";

    /// <summary>An <see cref="eItemEvent"/> value; 0 for the game's own reset timers.</summary>
    public int type;

    /// <summary>End as ticks of the game clock; 0 means that it does not run.</summary>
    public long coolTime;
}
