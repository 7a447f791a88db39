using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>What both kinds of announcements share: when they speak, and about which race.</summary>
public abstract class HorseAnnounceTask : ActionTask
{
    /// <summary>The phase of the race in which it speaks.</summary>
    public eRaceCase m_raceCase;

    public eAnnounceType m_announceType;

    /// <summary>Its mark as a part of the track: 3 for a third.</summary>
    public float m_divide = 1f;

    /// <summary>Its mark as metres before the finish; 0 takes <see cref="m_divide"/>.</summary>
    public float m_distanceCheck;

    /// <summary>Remembers what was said; the same for the whole race.</summary>
    public RaceTalk m_talk = new();

    protected bool m_isAlreadyCallback;

    /// <summary>Metres.</summary>
    protected float m_realTrackLength { get; private set; }

    /// <summary>Metres from the leader to the mark; below 0 when he has passed it.</summary>
    protected float wayToMark => m_realTrackLength - markToGo - RaceHorseHelper.instance.getRankFirstTrackLength();

    /// <summary>Metres from the mark to the finish.</summary>
    protected float markToGo => m_distanceCheck != 0f ? m_distanceCheck : m_realTrackLength - (m_realTrackLength / m_divide);

    protected static RaceScene scene => WorldScene.instance<RaceScene>()!;

    protected static int raceCase => WorldScene.instance<RaceScene>()?.getCurState() ?? -1;

    protected static eTrackLength trackLength => scene.data.trackLength;

    protected RaceVoice voice { get; private set; } = null!;

    protected override void OnWake() => voice = Owner.GetComponent<RaceVoice>()!;

    protected override void OnStart()
    {
        initParams();
        // The race is set up by now; it was not when the tree woke.
        if (m_realTrackLength == 0f)
            checkTrackLength();
    }

    protected virtual void initParams() => m_isAlreadyCallback = false;

    private void checkTrackLength() =>
        m_realTrackLength = GameTableHelper.instance.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)trackLength)?.getLength()
            ?? scene.realTrackLength;
}
