namespace Fernhoof.Races;

/// <summary>All that changes in the run of a horse. A restart makes a new one; the replay of the finish begins with a copy.</summary>
public struct RunState()
{
    public eHorseStatus HorseStatus = eHorseStatus.Normal;
    public eSpeedTimeStatus SpeedStatus = eSpeedTimeStatus.Stop;
    public int furlongDistanceIndex;

    /// <summary>Metres a second. All other speeds are tenths of that.</summary>
    public float speed;
    public float controlSpeed;
    public float maxSpeed;
    public float curEnduranceSpeed;

    /// <summary>The curve along which the control speed rises: where it began, its slope, and how far it has come.</summary>
    public float speed0;
    public float accel;
    public float elapsedTime;

    /// <summary>Seconds of the phase in which the horse still gains speed.</summary>
    public float accelElapsedTime;
    public float maxAccelTime;

    /// <summary>Factor of the whole speed.</summary>
    public float enduranceOffset = 1f;

    /// <summary>What an injury takes from the next target; it grows.</summary>
    public float injuryOffset = 2f;
    public bool isBalanceAdvantageOver;
}
