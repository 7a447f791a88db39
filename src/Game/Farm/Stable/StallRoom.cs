using System.Numerics;

namespace Fernhoof.Farm;

/// <summary>A room of the stable in the world. It stands behind its entry of the list and goes along with it.</summary>
public class StallRoom : Component
{
    // A room that is further than this from the screen is not drawn.
    private const float Beyond = 1.6f;

    private readonly bool m_isFoal;
    private readonly SceneObject m_content;

    private StallRoom(bool isFoal)
    {
        m_isFoal = isFoal;
        horse = anchor("Horse", new Vector3(isFoal ? -0.75f : 0.1f, 0f, isFoal ? 0.2f : 0f), isFoal ? 150f : 138f);
        mother = anchor("Mother", new Vector3(0.45f, 0f, 1f), 125f);
        extraLeft = anchor("ExtraLeft", new Vector3(-9.2f, 0f, 0f));
        left = anchor("Left", new Vector3(-4.6f, 0f, 0f));
        center = anchor("Center", Vector3.Zero);
        right = anchor("Right", new Vector3(4.6f, 0f, 0f));
        extraRight = anchor("ExtraRight", new Vector3(9.2f, 0f, 0f));
        m_content = new SceneObject("Content") { Children = [horse, mother, extraLeft, left, center, right, extraRight] };
    }

    public SceneObject horse { get; }

    /// <summary>Beside a foal.</summary>
    public SceneObject mother { get; }

    public SceneObject extraLeft { get; }

    public SceneObject left { get; }

    public SceneObject center { get; }

    public SceneObject right { get; }

    public SceneObject extraRight { get; }

    /// <summary>Whoever makes it shows, hides and destroys it.</summary>
    public static StallRoom create(bool isFoal)
    {
        var room = new StallRoom(isFoal);
        World.Current.Add(new SceneObject("StallRoom") { Components = [room], Children = [room.m_content] });
        return room;
    }

    public void follow(RectTransform entry, Vector2 canvas)
    {
        float fromMiddle = (entry.Position.X / CanvasRoot.Unit) + ((0.5f - entry.Pivot.X) * entry.Width);
        StableView.place(Transform, m_isFoal, fromMiddle, canvas.Y);
        // What stands beside the first and the last room reaches far.
        float reach = hasSurroundings() ? StableView.EntryWidth * 3f : StableView.EntryWidth;
        m_content.SetActive(MathF.Abs(fromMiddle) < (canvas.X * 0.5f) + (reach * Beyond * 0.5f));
    }

    private static SceneObject anchor(string name, Vector3 place, float heading = 0f) =>
        new(name, new Transform { LocalPosition = place, LocalEuler = new Vector3(0f, heading, 0f) });

    private bool hasSurroundings() => left.Children.Count + right.Children.Count > 0;
}
