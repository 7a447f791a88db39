using System.Numerics;
using Fernhoof.Client;

namespace Fernhoof.Races;

// Where the runner is on the track, and how far it has come.
public partial class RaceHorse
{
    private const float StartMidLength = Define.TRACK_SECTION_M_LENGTH;
    private const float StartLength = Define.TRACK_SECTION_S_LENGTH;
    private const float LastStretch = Define.TRACK_SECTION_G1_LENGTH;

    private Stadium m_stadium = null!;
    private Vector3 m_position;
    private Vector3 m_forward = Vector3.UnitZ;
    private float m_savedAbsRaceLength;

    /// <summary>Tells <see cref="courseLength"/> in whole metres.</summary>
    public event Action<int>? absRaceLengthChanged;
    public event Action<float, float>? horsePositionChanged;

    /// <summary>Metres run since the start, along the middle of the track. The marks of the race go by them.</summary>
    public float absRaceLength { get; private set; }

    /// <summary>
    /// Metres of the course behind it, counted from the first stall. This tells who leads, and how far it still is: the outer
    /// stalls stand further ahead.
    /// </summary>
    public float courseLength { get; private set; }

    public eTrackSection trackSection { get; private set; }
    public eTrackInOut trackInOut { get; private set; }
    public eTrackPosition trackPosition { get; private set; }

    /// <summary>Distance from the centre of the turn, or from the axis, when the section began.</summary>
    public float trackSectionRadius { get; private set; }

    /// <summary>The world position; in a race it changes here, not at the transform.</summary>
    public Vector3 position
    {
        get => m_position;
        private set => Transform.Position = m_position = value;
    }

    public Vector3 forward => m_forward;

    public bool isOnHomeStraight => m_forward.X > 0.99f;

    /// <summary>The inner side of every turn.</summary>
    public Vector3 left => new(-m_forward.Z, 0f, m_forward.X);

    public Vector3 getGoalDummyPosition() => m_horseModel?.goalDummyPosition ?? m_position;

    public void registAbsRaceLengthEvent(Action<int> callback) => absRaceLengthChanged += callback;

    public void registHorsePositionEvent(Action<float, float> callback) => horsePositionChanged += callback;

    /// <summary>Turns the runner to a direction on the ground.</summary>
    public void face(Vector3 direction)
    {
        float length = direction.Length();
        if (length < 1e-5f)
            return;

        m_forward = direction / length;
        Transform.LocalRotation = Rotations.FromEuler(0f, MathHelper.radianToDgree(MathF.Atan2(m_forward.X, m_forward.Z)), 0f);
    }

    /// <summary>The centre around which the runner has to turn now, and the marker that runners keep to.</summary>
    public bool findCorner(out Vector3 center, out Vector3 marker)
    {
        bool isCorner = m_stadium.findCorner(trackSection, out center, out marker);
        return isCorner && trackPosition != eTrackPosition.Start;
    }

    /// <summary>Takes from the way of this step what would lead through the rail.</summary>
    public void checkTrackBound()
    {
        Vector3 way = m_horseCollider.runOffset;
        m_horseCollider.runOffset = m_stadium.keepOnTrack(m_position + way, Width * 0.5f) - m_position;
    }

    private void standAt(SceneObject start)
    {
        position = start.Transform.Position;
        face(start.Transform.Forward);
        appear();
        trackPosition = eTrackPosition.Start;
        trackSection = m_stadium.findInitTrackSection(position);
        trackInOut = m_stadium.findStartTrackInOut();
        m_savedAbsRaceLength = 0f;
        absRaceLength = 0f;
        setCourseLength(Vector3.Dot(m_position - m_stadium.getStartHorsePosition(0).Transform.Position, m_forward));
    }

    private void checkTrack(Vector3 oldPosition)
    {
        checkTrackSection();
        checkAbsRaceLength(oldPosition);
        setCourseLength(courseLength + findAdvance(oldPosition));
        checkTrackPosition();
        horsePositionChanged?.Invoke(m_position.X, m_position.Z);
    }

    private void checkTrackSection()
    {
        eTrackSection section = m_stadium.findTrackSection(m_position, absRaceLength, trackSection, trackPosition);
        if (section == trackSection)
            return;

        trackSection = section;
        m_savedAbsRaceLength = absRaceLength;
        trackSectionRadius = m_stadium.getTrackSectionRadius(m_position, section);

        // A turn ends a little before or after the half circle; the straights run exactly along x.
        if (section is eTrackSection.C2 or eTrackSection.C4)
            face(Vector3.UnitX * MathF.Sign(m_forward.X));
    }

    private void checkAbsRaceLength(Vector3 oldPosition)
    {
        if (!findCorner(out Vector3 center, out _))
        {
            absRaceLength += MathF.Abs(m_position.X - oldPosition.X);
            return;
        }

        // All runners are measured on the same line, whichever lane they run in.
        Vector3 from = m_position - center;
        float ahead = trackSection == eTrackSection.C1 ? -from.Z : from.Z;
        float angle = MathF.Atan2(MathF.Abs(from.X), ahead);
        absRaceLength = m_savedAbsRaceLength + (m_stadium.getTrackRadius(trackInOut) * angle);
    }

    /// <summary>Metres of a step along the middle of the track; a way aside brings nobody nearer to the goal.</summary>
    private float findAdvance(Vector3 oldPosition)
    {
        if (!findCorner(out Vector3 center, out _))
            return (m_position.X - oldPosition.X) * MathF.Sign(m_forward.X);

        Vector3 from = oldPosition - center, to = m_position - center;
        return m_stadium.getTrackRadius(trackInOut) * MathF.Atan2((from.X * to.Z) - (from.Z * to.X), (from.X * to.X) + (from.Z * to.Z));
    }

    private void setCourseLength(float length)
    {
        bool isChanged = (int)length != (int)courseLength || absRaceLength == 0f;
        courseLength = length;
        if (isChanged)
            absRaceLengthChanged?.Invoke((int)length);
    }

    /// <summary>The stands rise; who watches rides along the rail to the finish.</summary>
    private static void beginLastStretch()
    {
        RaceSounds.play(eSfxId.Race_Final_crowd);
        if (RaceHorseHelper.instance.raceControlMode == eGameWatchType.Auto)
            GameMsgHelper.post(new setRaceCameraChange(eMode.Cast, null));
    }

    private void checkTrackPosition()
    {
        switch (trackPosition)
        {
            case eTrackPosition.Start when absRaceLength > StartMidLength:
                trackPosition = eTrackPosition.StartMid;
                setHorseAuto();
                break;
            case eTrackPosition.StartMid when absRaceLength > StartLength:
                trackPosition = eTrackPosition.Middle;
                break;
            case eTrackPosition.Middle when m_stadium.realTrackLength - absRaceLength <= LastStretch:
                trackPosition = eTrackPosition.Last;
                GameMsgHelper.post(new setEndSlowEnable(true));
                if (isMyHorse)
                    beginLastStretch();
                break;
            case eTrackPosition.Last when m_stadium.isGoal(getGoalDummyPosition(), trackSection):
                trackPosition = eTrackPosition.Goal;
                turnOnFinishLights();
                RaceHorseHelper.instance.addFinalRanking(horseNumber);
                m_instinct.rest();
                break;
        }
    }
}
