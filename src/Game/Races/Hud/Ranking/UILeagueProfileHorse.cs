/*
 * Keeps a name plate over one rival of a league race. setUserInit binds it to a horse and fills in
 * name, flag and avatar. From then on each fixed step looks up the horse's place, swaps the medal,
 * decides by race state and distance whether the plate is shown, and moves it to the horse's point
 * on the screen. Plates under the same parent read each other's rank and position so as not to
 * overlap.
 */
using System.Numerics;
using Engine.Rendering;
using Fernhoof.Online;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A name plate that floats over a rival in a league race. Only the leading three wear theirs.</summary>
public partial class UILeagueProfileHorse : Component
{
    private const int PlateCount = 3;
    private const float NearDistance = 10f;

    // Between two plates.
    private const float Gap = 3f;

    /// <summary>
    /// Indexed by place, which counts from 0.
    /// </summary>
    private static readonly string[] s_medals = ["Mark_gold", "Mark_silver", "Mark_bronze"];

    /// <summary>How far over the horse, in metres.</summary>
    public Vector3 m_addY = new(0f, 3.2f, 0f);

    private Label m_horseName = null!;
    private Graphic m_back = null!;
    private Image m_avatar = null!;
    private Image m_country = null!;
    private Image m_imgRank = null!;
    private int m_horseNumber;
    private int m_rank;
    private RaceHorse? m_horse;

    /// <summary>The last place seen among the first three, from 0.</summary>
    public int rank => m_rank;

    public RaceHorse? horse => m_horse;

    /// <summary>
    /// The back stands for all parts, since setEnableProfile switches them together.
    /// </summary>
    public bool isShown => m_back.Enabled;

    public void setUserInit(RaceSceneData.HorseData data)
    {
        m_horseNumber = data.horseNumber;
        m_horse = RaceHorseHelper.instance.getHorse(m_horseNumber);
        m_horseName.Text = data.horseName;
        m_country.Sprite = GameResourceHelper.getInstance().getSpriteInAtlas(data.country);
        // The picture may come when the plate is already gone, hence the check. Without a picture
        // the avatar stays as it is.
        PlayFabHelper.Instance.getOtherAvatar(data.avatarUrl, sprite =>
        {
            if (sprite is not null && m_avatar.IsAlive())
                m_avatar.Sprite = sprite;
        });
    }

    /// <summary>
    /// Switches the graphics, not the object: OnFixedUpdate has to go on running to show the plate
    /// again.
    /// </summary>
    public void setEnableProfile(bool isEnabled)
    {
        foreach (Graphic part in (Graphic[])[m_back, m_horseName, m_avatar, m_country, m_imgRank])
            part.Enabled = isEnabled;
    }

    protected override void OnFixedUpdate()
    {
        if (!m_horse.IsAlive())
            return;

        if (isPlayingCutScene() || Camera.Main is not { } camera)
        {
            setEnableProfile(false);
            return;
        }

        int place = RaceHorseHelper.instance.getHorseRanking(m_horse.horseNumber);
        // Places 0 to 2 pass. Leaving here also keeps the index into s_medals in range and m_rank
        // at its last value.
        if (place >= PlateCount)
        {
            setEnableProfile(false);
            return;
        }

        if (place != m_rank)
            m_imgRank.SpriteName = s_medals[place];
        // Stored before the plate is placed, because stackUp compares it with the ranks of the
        // other plates.
        m_rank = place;
        if (isWanted(m_horse) is not { } isEnabled)
            return;

        setEnableProfile(isEnabled);
        if (isEnabled)
            follow(camera, m_horse);
    }

    private static bool isPlayingCutScene() => !GameCutSceneHelper.isNullInstance() && GameCutSceneHelper.getInstance().isPlayingCutScene();

    /// <summary>Null leaves the plate as it is.</summary>
    private static bool? isWanted(RaceHorse horse)
    {
        RaceHorseHelper race = RaceHorseHelper.instance;
        switch ((eRaceCase?)WorldScene.instance<RaceScene>()?.getCurState())
        {
            case eRaceCase.Replay:
                return race.slowMode == eSlowMode.Slow;
            case eRaceCase.Run:
                if (race.getMyHorse() is not { } mine)
                    return null;

                // Metres ahead of the player; a rival behind is not shown. With a lead of 6 the
                // plate is seen in Auto only, with 14 only outside it, and at exactly 10 in both.
                float lead = horse.courseLength - mine.courseLength;
                // Who rides himself sees those near him anyway; who watches wants to know them.
                return lead >= 0f && (race.raceControlMode == eGameWatchType.Auto ? lead <= NearDistance : lead >= NearDistance);
            default:
                return false;
        }
    }

    private void follow(Camera camera, RaceHorse horse)
    {
        Vector3 seen = camera.WorldToScreen(horse.position + m_addY);
        // Such a point is not in front of the camera, and its X and Y would put the plate at a
        // wrong spot.
        if (seen.Z <= 0f)
        {
            setEnableProfile(false);
            return;
        }

        // Set in world space first, then read back as a local position, because rounding and
        // stacking work in the units of the parent.
        Transform.Position = CanvasRoot.ScreenToWorld(new(seen.X, seen.Y));
        Vector3 place = Transform.LocalPosition;
        Transform.LocalPosition = new(MathF.Round(place.X), MathF.Round(stackUp(place)), 0f);
    }

    /// <summary>Far ahead the leaders run close together: the better place then stands over the other ones, so that all can be read.</summary>
    private float stackUp(Vector3 place)
    {
        // Size of a plate plus the gap: 190 by 34 becomes 193 by 37.
        Vector2 room = this.Rect().Size + new Vector2(Gap);
        foreach (SceneObject other in Owner.Parent!.Children)
        {
            // Only shown plates of a worse place count, so of two plates just the better one gives
            // way. The equal rank also leaves out this plate itself.
            if (other.GetComponent<UILeagueProfileHorse>() is not { isShown: true } plate || plate.m_rank <= m_rank)
                continue;

            Vector3 way = place - other.Transform.LocalPosition;
            // They overlap only if both distances are too small. With the other plate at height
            // 100 and this one at 110, this one goes up to 137.
            if (MathF.Abs(way.X) < room.X && MathF.Abs(way.Y) < room.Y)
                place.Y = other.Transform.LocalPosition.Y + room.Y;
        }

        return place.Y;
    }
}
