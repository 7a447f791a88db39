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

    /// <summary>Metres a second.</summary>
    public float speed { get; set; }
    public float controlSpeed { get; set; }
    public float curGallopSpeed { get; set; }
    public float speed0 { get; set; }
    public float elapsedTime { get; set; }
    public int furlongDistanceIndex { get; set; }
    public eHorseStatus HorseStatus { get; set; }
    public eSpeedTimeStatus SpeedStatus { get; set; } = eSpeedTimeStatus.Normal;
    public eHorseAnimation HorseAnimation { get; set; } = eHorseAnimation.RaceIdle;

    /// <summary>Seconds into its clip.</summary>
    public float lastAniPosition { get; set; }
}
