using System.Numerics;
using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>A runner at the moment from which the finish is shown again.</summary>
public class HorseMemento
{
    public Vector3 position { get; set; }
    public Quaternion rotation { get; set; } = Quaternion.Identity;

    /// <summary>The way of one step.</summary>
    public Vector3 offset { get; set; }

    public RunState run { get; set; }
    public float curGallopSpeed { get; set; }
    public eHorseAnimation HorseAnimation { get; set; } = eHorseAnimation.RaceIdle;

    /// <summary>Seconds into its clip.</summary>
    public float lastAniPosition { get; set; }
}
