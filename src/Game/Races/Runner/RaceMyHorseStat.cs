using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>A runner's abilities in this race, and the gauge that its gallops are drawn from.</summary>
public class RaceMyHorseStat : RaceHorseStat
{
    public const float FullGauge = 100f;

    /// <summary>0 to 100; what fills by itself may end a little above.</summary>
    public float gallopGauge { get; set; }

    public void setStat(RaceHorseStat stat)
    {
        copyStat(stat);
        gallopGauge = 0f;
    }

    /// <summary>Adds what a tap earned, up to the full gauge.</summary>
    public void charge(float add) => gallopGauge = Math.Min(gallopGauge + add, FullGauge);
}
