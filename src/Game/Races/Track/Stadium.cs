using System.Numerics;
using Engine.Rendering;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>
/// The oval of a race. Both turns have their centres on the x axis, the straights run along it. Markers of the template
/// give the numbers; runners ask here where they are.
/// </summary>
public partial class Stadium : PoolObject
{
    private const float LastStretch = Define.TRACK_SECTION_G1_LENGTH;

    public SceneObject m_goalPosition = null!;
    public SceneObject m_slowPosition = null!;
    public SceneObject m_slowPosition2 = null!;

    /// <summary>One for each track length.</summary>
    public List<SceneObject> m_starterPositions = [];

    /// <summary>How far from the centre of its turn a runner keeps to the inner side; see <see cref="RaceHorseRun"/>.</summary>
    public SceneObject m_trackSectionC1 = null!;
    public SceneObject m_trackSectionC3 = null!;

    public SceneObject m_leftCenter = null!;
    public SceneObject m_rightCenter = null!;

    /// <summary>Its children hold a camera trigger each, as their second child.</summary>
    public SceneObject? m_cutScene;

    public Radius m_trackRadius = new();
    public Radius m_railRadius = new();

    /// <summary>The last one sees the finish.</summary>
    public List<SceneObject> m_cameraPositions = [];

    public SceneObject? m_goalLine;
    public SceneObject? m_castRailDummy;
    public SceneObject? m_goalCameraRender;

    private readonly List<SceneObject> m_cutSceneObjects = [];
    private RaceGoal? m_goal;
    private RaceStarter? m_starter;
    private eTrackLength m_trackLength = eTrackLength.TL_1000;
    private int m_realTrackLength;
    private Vector3 m_leftCenterPosition;
    private Vector3 m_rightCenterPosition;
    private Vector3 m_trackSectionC1Position;
    private Vector3 m_trackSectionC3Position;
    private float m_goalX;

    public eTrackLength trackLength => m_trackLength;

    /// <summary>Metres.</summary>
    public int realTrackLength => m_realTrackLength;

    public RaceStarter starter => m_starter!;

    public void initialize(eTrackLength trackLength, int realTrackLength)
    {
        m_trackLength = trackLength;
        m_realTrackLength = realTrackLength;
        m_railRadius.measure();
        m_trackRadius.measure();
        m_leftCenterPosition = onGround(m_leftCenter);
        m_rightCenterPosition = onGround(m_rightCenter);
        m_trackSectionC1Position = onGround(m_trackSectionC1);
        m_trackSectionC3Position = onGround(m_trackSectionC3);
        loadGoal();
        loadStarter();
        foreach (SceneObject trigger in m_cutScene?.Children ?? [])
            m_cutSceneObjects.Add(trigger.Children[1]);
    }

    public SceneObject findStarterPosition(eTrackLength trackLength) => m_starterPositions[(int)trackLength - 1];

    public SceneObject findStarterPosition() => findStarterPosition(m_trackLength);

    /// <summary>The stall of the horse with number startIndex + 1.</summary>
    public SceneObject getStartHorsePosition(int startIndex) => starter.getHorsePosition(startIndex);

    public SceneObject findEndPosition() => m_goalPosition;

    public SceneObject findCameraStartPosition() => starter.getCameraPosition();

    public SceneObject? getCameraEndPosition() => m_cameraPositions.LastOrDefault();

    public SceneObject getCameraPositionCut() => starter.getCameraPositionCut();

    public SceneObject? getCastCameraPosition() => m_castRailDummy;

    /// <summary>Where a point lies that nobody ran to.</summary>
    public eTrackSection findInitTrackSection(Vector3 position)
    {
        if (position.X < m_leftCenterPosition.X)
            return eTrackSection.C3;
        if (position.X > m_rightCenterPosition.X)
            return eTrackSection.C1;
        if (position.Z == 0f)
            return eTrackSection.None;
        return position.Z > 0f ? eTrackSection.C2 : eTrackSection.C4;
    }

    public eTrackInOut findStartTrackInOut() => m_trackLength switch
    {
        eTrackLength.TL_1000 or eTrackLength.TL_1200 or eTrackLength.TL_1400 => eTrackInOut.Outer,
        eTrackLength.TL_1800 or eTrackLength.TL_2000 => eTrackInOut.Inner,
        _ => eTrackInOut.None,
    };

    /// <summary>
    /// The section after a step. In the race the last one is <see cref="eTrackSection.G1"/>; a runner past the goal goes on
    /// around the oval while the others still come in.
    /// </summary>
    public eTrackSection findTrackSection(Vector3 position, float absRaceLength, eTrackSection curTrackSection,
        RaceHorse.eTrackPosition trackPos)
    {
        bool isPastGoal = trackPos == RaceHorse.eTrackPosition.Goal
            && WorldScene.instance<RaceScene>()?.getCurState() is (int)eRaceCase.Run or (int)eRaceCase.Finish;
        switch (curTrackSection)
        {
            case eTrackSection.C1 when position.Z > 0f && position.X < m_rightCenterPosition.X:
                return eTrackSection.C2;
            case eTrackSection.C2 when position.X < m_leftCenterPosition.X:
                return eTrackSection.C3;
            case eTrackSection.C3 when position.Z < 0f && position.X > m_leftCenterPosition.X:
                return eTrackSection.C4;
            case eTrackSection.C4 when !isPastGoal && isTrackSectionG1(absRaceLength):
                return eTrackSection.G1;
            case eTrackSection.C4 when position.X > m_rightCenterPosition.X:
            case eTrackSection.G1 when isPastGoal && position.X > m_rightCenterPosition.X:
                return eTrackSection.C1;
            default:
                return curTrackSection;
        }
    }

    /// <summary>Distance from the centre of the turn, or from the axis on a straight.</summary>
    public float getTrackSectionRadius(Vector3 position, eTrackSection trackSection) => trackSection switch
    {
        eTrackSection.C1 => Vector3.Distance(m_rightCenterPosition, position),
        eTrackSection.C2 => MathF.Abs(m_rightCenterPosition.Z - position.Z),
        eTrackSection.C3 => Vector3.Distance(m_leftCenterPosition, position),
        eTrackSection.C4 => MathF.Abs(m_leftCenterPosition.Z - position.Z),
        _ => MathF.Abs(Transform.Position.Z - position.Z),
    };

    /// <summary>The centre that a turn is run around; false on the straights.</summary>
    public bool findCorner(eTrackSection trackSection, out Vector3 center, out Vector3 marker)
    {
        (center, marker) = trackSection == eTrackSection.C1
            ? (m_rightCenterPosition, m_trackSectionC1Position)
            : (m_leftCenterPosition, m_trackSectionC3Position);
        return trackSection is eTrackSection.C1 or eTrackSection.C3;
    }

    public bool isTrackSectionG1(float absRaceLength) => m_realTrackLength - absRaceLength < LastStretch;

    public bool isGoal(Vector3 position, eTrackSection curTrackSection) =>
        curTrackSection == eTrackSection.G1 && findWayBeyondGoal(position) >= 0f;

    /// <summary>Metres; negative before the line.</summary>
    public float findWayBeyondGoal(Vector3 position) => position.X - m_goalX;

    /// <summary>The line along which turns are measured.</summary>
    public float getTrackRadius(eTrackInOut trackInOut) => trackInOut switch
    {
        eTrackInOut.Outer => m_trackRadius.outerRadius,
        eTrackInOut.Inner => m_trackRadius.innerRadius,
        _ => 0f,
    };

    public float getRailRadius() => m_railRadius.outerRadius;

    /// <summary>The nearest point at which a runner does not touch a rail. The chute of a long start has none outside.</summary>
    public Vector3 keepOnTrack(Vector3 position, float margin)
    {
        float inner = m_railRadius.innerRadius + margin, outer = m_railRadius.outerRadius - margin;
        float centerX = Math.Clamp(position.X, m_leftCenterPosition.X, m_rightCenterPosition.X);
        var from = new Vector2(position.X - centerX, position.Z);
        float distance = from.Length();
        bool isChute = position.X > m_rightCenterPosition.X && position.Z > inner;
        if ((distance >= inner && (distance <= outer || isChute)) || distance == 0f)
            return position;

        from *= Math.Clamp(distance, inner, outer) / distance;
        return new Vector3(centerX + from.X, position.Y, from.Y);
    }

    /// <summary>Beside a point of the track, so far within the inner rail.</summary>
    public Vector3 findOnInnerRail(Vector3 position, float inside)
    {
        float centerX = Math.Clamp(position.X, m_leftCenterPosition.X, m_rightCenterPosition.X);
        var outward = BaseMove.normalize(new Vector3(position.X - centerX, 0f, position.Z));
        return new Vector3(centerX, 0f, 0f) + (outward * (m_railRadius.innerRadius - inside));
    }

    public void setSlowTriggerEnable(bool toggle)
    {
        m_slowPosition.SetActive(toggle);
        m_slowPosition2.SetActive(toggle);
        starter.setSlowTriggerEnable(toggle);
    }

    public void setCutSceneTriggerEnable(bool toggle) => m_cutSceneObjects.ForEach(trigger => trigger.SetActive(toggle));

    public void setGoalEnable(bool toggle)
    {
        m_goal?.Owner.SetActive(toggle);
        m_goalLine?.SetActive(toggle);
    }

    public void setCutSceneEnable(bool toggle) => m_cutScene?.SetActive(toggle);

    public void setCastCameraEnable(bool toggle) => m_castRailDummy?.SetActive(toggle);

    public void setGoalCamerEnable(bool toggle) => m_goalCameraRender?.SetActive(toggle);

    protected override void OnDestroyed() => m_goalCameraRender?.GetComponent<Camera>()?.Target?.Dispose();

    private void loadGoal()
    {
        if (Logx.isActive)
            Logx.assert(m_goal is null, "m_goal isn't null");
        m_goal = GameResourceHelper.spawn<RaceGoal>(eResource.RaceGoal)!;
        m_goal.Owner.SetParent(m_goalPosition, keepWorld: false);
        m_goal.Transform.ResetLocal();
        m_goalX = m_goal.Transform.Position.X;
    }

    private void loadStarter()
    {
        if (Logx.isActive)
            Logx.assert(m_starter is null, "m_starter isn't null");
        m_starter = GameResourceHelper.spawn<RaceStarter>(eResource.RaceStarter)!;
        m_starter.Owner.SetParent(findStarterPosition(), keepWorld: false);
        m_starter.Transform.ResetLocal();
    }

    private static Vector3 onGround(SceneObject marker) => marker.Transform.Position with { Y = 0f };

    /// <summary>The two edges of a ring, each measured at a marker.</summary>
    public class Radius
    {
        public SceneObject inner = null!;
        public SceneObject outer = null!;

        public float innerRadius { get; set; }

        public float outerRadius { get; set; }

        internal void measure()
        {
            innerRadius = MathF.Abs(inner.Transform.Position.Z);
            outerRadius = MathF.Abs(outer.Transform.Position.Z);
        }
    }
}
