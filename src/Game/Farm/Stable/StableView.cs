using System.Numerics;

namespace Fernhoof.Farm;

/// <summary>
/// Where the camera stands to look at the rooms of the stable and of the foals' house, and how the rooms of the world lie
/// behind the entries of a list on the canvas.
/// </summary>
public static class StableView
{
    public const float FieldOfView = 44f;

    /// <summary>Width of a list's entry, which is that of its room.</summary>
    public const float EntryWidth = 408f;

    private const float RoomWidth = 4.6f;
    private const float Away = 9.8f;
    private const float Height = 2.3f;
    private const float Pitch = 9.6f;

    // On the meadow before the pasture, where nothing else stands.
    private static readonly Vector3 s_horses = new(-46f, 0f, -34f);
    private static readonly Vector3 s_foals = new(46f, 0f, -34f);

    /// <summary>An eye before the rooms.</summary>
    public static SceneObject build(string name, bool isFoal) =>
        new(name, new Transform { LocalPosition = findHouse(isFoal) + new Vector3(0f, Height, -Away), LocalEuler = new Vector3(Pitch, 0f, 0f) });

    /// <summary>Puts a room where its entry is seen, whatever the shape of the screen.</summary>
    /// <param name="room">The room.</param>
    /// <param name="isFoal">Whose house it is in.</param>
    /// <param name="fromMiddle">Canvas units from the middle of the screen.</param>
    /// <param name="canvasHeight">Height of the canvas.</param>
    public static void place(Transform room, bool isFoal, float fromMiddle, float canvasHeight)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Pitch));
        float distance = (Away * cos) + (Height * sin);
        float unitsPerMetre = canvasHeight / (2f * distance * MathF.Tan(float.DegreesToRadians(FieldOfView / 2f)));
        room.LocalPosition = findHouse(isFoal) + new Vector3(fromMiddle / unitsPerMetre, 0f, 0f);
        room.LocalScale = new Vector3(EntryWidth / (unitsPerMetre * RoomWidth));
    }

    private static Vector3 findHouse(bool isFoal) => isFoal ? s_foals : s_horses;
}
