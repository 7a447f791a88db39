using System.Numerics;
using Engine.Physics;

namespace Fernhoof.Races;

public partial class RaceStarter
{
    public const int Stalls = Define.MAX_RACE_HORSE_COUNT;

    /// <summary>Metres from stall to stall.</summary>
    public const float StallWidth = 0.9f;

    // Outer runners have the longer way through the turns; so much further ahead each one starts.
    private const float Stagger = 1.2f;

    /// <summary>Place of a stall, counted from 0, relative to the starter.</summary>
    public static Vector3 findStall(int index) => new(index * StallWidth, 0f, index * Stagger);

    // Forward is where the race goes, right is the outer side, the first stall stands at the origin.
    [Template("Model/RaceStarter")]
    internal static SceneObject build()
    {
        var stalls = Enumerable.Range(0, Stalls)
            .Select(i => place($"Stall_{i + 1:D2}", findStall(i)))
            .ToList();
        var camera = place("CameraPosition", new Vector3(-4.2f, 1.9f, 30f), new Vector3(1f, 141f, 0f));
        var cameraCut = place("CameraPositionCut", new Vector3(-1f, 2.7f, 12f), new Vector3(7f, 150f, 0f));
        var slow = place("SlowPosition", new Vector3(0f, 2f, 30f));
        slow.Add(new BoxCollider { Size = new Vector3(60f, 6f, 1f) });
        slow.Add(new SlowTrigger { m_SlowPosition = eSlowPosition.Start });
        return new SceneObject("RaceStarter")
        {
            Components =
            [
                new RaceStarter
                {
                    m_cameraPosition = camera,
                    m_cameraPositionCut = cameraCut,
                    m_slowPosition = slow,
                    m_horsePositions = stalls,
                },
            ],
            Children = [.. stalls, camera, cameraCut, slow],
        };
    }

    private static SceneObject place(string name, Vector3 position, Vector3 euler = default) =>
        new(name, new Transform { LocalPosition = position, LocalEuler = euler });
}
