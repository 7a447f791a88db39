using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Races;

public partial class RaceCamera
{
    // Places relative to the horse: it runs forward, and turns are run to its left.
    [Template("Model/RaceCamera")]
    internal static SceneObject build()
    {
        var follow = place("CameraPosition", new Vector3(0f, 3.35f, -5.4f), new Vector3(11f, 0f, 0f));
        // From the side that the sun lights at the finish, with the stands behind: so the winner is photographed.
        var backward = place("CameraPosition2", new Vector3(-1.7f, 2.3f, 6.2f), new Vector3(7f, 166f, 0f));
        var auto = place("CameraPosition3", new Vector3(-10.5f, 4.4f, 5f), new Vector3(15f, 107f, 0f));
        var wind = place("Eff_Wind", new Vector3(0f, 1.6f, 9f), Vector3.Zero);
        wind.Add(new ParticleSystem(s_wind));
        wind.SetActive(false);
        return new SceneObject("RaceCamera")
        {
            Components =
            [
                new RaceCamera { m_cameraPosition = follow, m_cameraPosition2 = backward, m_cameraPosition3 = auto, m_effWind = wind },
            ],
            Children = [follow, backward, auto, wind],
        };
    }

    // Streaks of air that fly past the jockey: the gallop must look as fast as it is.
    private static readonly ParticleEffect s_wind = new()
    {
        Picture = ParticlePicture.Dot,
        Rate = 60f,
        Life = new Vector2(0.5f, 0.8f),
        Spawn = new Vector3(6f, 2.2f, 1f),
        Direction = -Vector3.UnitZ,
        Speed = new Vector2(20f, 30f),
        Spread = 0.01f,
        Streak = 0.07f,
        Size = new Vector2(0.02f, 0.045f),
        Colors = [Color.Hex(0xFFFFFF, 0.6f)],
        Attached = true,
    };

    private static SceneObject place(string name, Vector3 position, Vector3 euler) =>
        new(name, new Transform { LocalPosition = position, LocalEuler = euler });
}
