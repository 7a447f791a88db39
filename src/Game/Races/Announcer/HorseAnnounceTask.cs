using Engine.Behaviour;

namespace Fernhoof.Races;

/// <summary>What both kinds of announcements share: when they speak, and about which race.</summary>
public abstract class HorseAnnounceTask : ActionTask
{
    protected const int NamedAtTheLine = 4;

    /// <summary>The phase of the race in which it speaks.</summary>
    public eRaceCase m_raceCase;

    public eAnnounceType m_announceType;

    protected bool m_isAlreadyCallback;

    /// <summary>Metres.</summary>
    protected float m_realTrackLength { get; private set; }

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

    /// <summary>The first four as they come over the line.</summary>
    protected static Announcement endLine() => Announcement.of("announce_finish")
        .say(eSfxId.cast_13_1).horse(1).say(eSfxId.cast_13_2).horse(2).horse(3).say(eSfxId.cast_13_3).horse(4).say(eSfxId.cast_13_4);

    private void checkTrackLength() =>
        m_realTrackLength = GameTableHelper.instance.getRow<RaceFurlongDistanceRow>(eTable.RaceFurlongDistance, (int)trackLength)?.getLength()
            ?? scene.realTrackLength;
}
