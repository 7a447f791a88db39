using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Scenery;

/// <summary>What hooves leave where they strike the track: a print, and clods of turf, sand, spray or snow. One for the whole field.</summary>
public class HoofDust(ParticleSystem cloud, ParticleSystem clods, ParticleSystem prints) : Component
{
    // Above the ground by as much as keeps the two from flickering through each other.
    private const float PrintHeight = 0.02f;

    // Metres from the eye; further away a puff is smaller than a pixel or two.
    private const float FarAway = 70f;

    // Metres a second.
    private const float Running = 3f;

    private readonly ParticleSystem m_cloud = cloud;
    private readonly ParticleSystem m_clods = clods;
    private readonly ParticleSystem m_prints = prints;
    private float m_cloudShare = 1f;
    private float m_due;

    /// <param name="ground">Of a place without races; a race sets its own.</param>
    public static SceneObject build(ePreferenceTrack ground = ePreferenceTrack.Grass)
    {
        var cloud = new ParticleSystem(s_cloud) { PlayOnStart = false };
        var clods = new ParticleSystem(s_clods) { PlayOnStart = false };
        var prints = new ParticleSystem(s_print) { PlayOnStart = false };
        var dust = new HoofDust(cloud, clods, prints);
        dust.setGround(ground, eWeatherStatus.Clear);
        return new SceneObject("HoofDust")
        {
            Components = [dust],
            Children =
            [
                new SceneObject("Cloud") { Components = [cloud] }, new SceneObject("Clods") { Components = [clods] },
                new SceneObject("Prints") { Components = [prints] },
            ],
        };
    }

    /// <summary>Takes the colours of the ground, as dry or wet as it is.</summary>
    public void setGround(ePreferenceTrack ground, eWeatherStatus weather)
    {
        (int dust, int earth, m_cloudShare) = (ground, weather) switch
        {
            (_, eWeatherStatus.Snow) => (0xFFFFFF, 0xF2F6FA, 1f),
            (_, eWeatherStatus.Rain) => (0xC9D4DA, 0x6B5A44, 0.8f),
            (ePreferenceTrack.Sand, _) => (0xFFF3DA, 0xA8824E, 1f),
            (ePreferenceTrack.Road, _) => (0xD9BBA4, 0x8A5E45, 0.6f),
            _ => (0xCDBF95, 0x5F7A36, 0.45f),
        };
        // Turf flies rather than dusts.
        m_cloud.StartColor = Color.Hex(dust, weather == eWeatherStatus.Rain || (ground == ePreferenceTrack.Grass && weather != eWeatherStatus.Snow) ? 0.3f : 0.5f);
        m_clods.StartColor = Color.Hex(earth);
    }

    /// <summary>A hoof came down on a meadow. Walking leaves prints, running stirs up a little more.</summary>
    public void tread(Vector3 place, Vector3 forward, float speed)
    {
        var behind = Rotations.Look(-forward);
        emit(m_prints, place with { Y = place.Y + PrintHeight }, behind, 1);
        if (speed > Running)
            emit(m_cloud, place, behind, 1);
    }

    /// <summary>A hoof came down here while its horse ran that fast.</summary>
    public void strike(Vector3 place, Vector3 forward, float speed)
    {
        if (speed < 6f || Camera.Main is not { } eye || Vector3.Distance(eye.Transform.Position, place) > FarAway)
            return;

        var behind = Rotations.Look(-forward);
        emit(m_prints, place with { Y = place.Y + PrintHeight }, behind, 1);
        emit(m_clods, place, behind, 2);
        m_due += m_cloudShare;
        if (m_due < 1f)
            return;

        m_due -= 1f;
        emit(m_cloud, place, behind, 1);
    }

    private static void emit(ParticleSystem system, Vector3 place, Quaternion behind, int count)
    {
        system.Transform.Position = place;
        system.Transform.Rotation = behind;
        system.Emit(count);
    }

    private static readonly ParticleEffect s_cloud = new()
    {
        Picture = ParticlePicture.Puff,
        Life = new Vector2(0.5f, 0.9f),
        Spawn = new Vector3(0.1f, 0.04f, 0.1f),
        Direction = new Vector3(0f, 0.5f, 1f),
        Speed = new Vector2(0.8f, 2f),
        Drag = 1.6f,
        Gravity = -0.3f,
        Size = new Vector2(0.35f, 0.6f),
        Growth = 2.6f,
        Spin = 0.3f,
        FadeIn = 0.08f,
        FadeOut = 0.8f,
    };

    private static readonly ParticleEffect s_print = new()
    {
        Picture = ParticlePicture.Dot,
        Flat = true,
        Life = new Vector2(3f),
        Speed = Vector2.Zero,
        Size = new Vector2(0.15f, 0.18f),
        Colors = [new Color(0.16f, 0.13f, 0.08f, 0.3f)],
        FadeIn = 0f,
        FadeOut = 0.5f,
    };

    private static readonly ParticleEffect s_clods = new()
    {
        Picture = ParticlePicture.Clod,
        Life = new Vector2(0.35f, 0.6f),
        Spawn = new Vector3(0.06f, 0.02f, 0.06f),
        Direction = new Vector3(0f, 1.1f, 1f),
        Speed = new Vector2(2.4f, 4.6f),
        Spread = 0.35f,
        Gravity = 11f,
        Size = new Vector2(0.06f, 0.13f),
        Spin = 2.5f,
        Colors = [Color.White, Color.Hex(0xC8B49A)],
        FadeIn = 0f,
        FadeOut = 0.15f,
    };
}
