using Fernhoof.Horses;

namespace Fernhoof.Care;

/// <summary>A small event of one kind that comes again and again: when it may come next.</summary>
public class HorseEvent
{
    /// <summary>Ticks; until then this kind stays away.</summary>
    public long coolTime { get; set; }

    public HorseHeartLightningEventRow? row { get; set; }

    public virtual bool isSatisfy(LocalMyHorse horse) => false;

    /// <param name="measurementTime">Ticks from which the wait counts.</param>
    public virtual bool isTimePassed(long measurementTime) =>
        row is not null && (Clock.Current.Now.Ticks - measurementTime) / TimeSpan.TicksPerSecond > row.coolTime;
}

/// <summary>An event that needs nothing but its time.</summary>
public abstract class HorseTimedEvent : HorseEvent
{
    public override bool isSatisfy(LocalMyHorse horse) => isTimePassed(0);
}

public class HorseRaceEvent : HorseTimedEvent;

public class HorseTraningEvent : HorseTimedEvent;

public class HorsePlayEvent : HorseTimedEvent;

public class HorseTakePictureEvent : HorseTimedEvent;

public class HorseMiniGameEvent : HorseTimedEvent;

/// <summary>The horse asks for one certain feed.</summary>
public class HorseFeedEvent
{
    public int feedId { get; set; }
}
