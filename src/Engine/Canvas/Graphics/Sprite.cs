using System.Numerics;
using Engine.Rendering;
using Engine.Resources;

namespace Engine.Canvas.Graphics;

/// <summary>
/// A picture with a natural size. Drawings of the game's own icon set stay sharp at every size;
/// others are made of a texture.
/// </summary>
public sealed class Sprite
{
    static Sprite() => ResourceStore.Register(Sprites.Read);

    private Sprite(string name, float width, float height)
    {
        Name = name;
        Size = new(width, height);
    }

    public string Name { get; }

    /// <summary>In canvas units.</summary>
    public Vector2 Size { get; }

    /// <summary>Parts that a sliced image does not stretch.</summary>
    public Edges Border { get; init; }

    /// <summary>A recorded drawing, as the content build makes it.</summary>
    public byte[]? Drawing { get; private init; }

    public Texture? Texture { get; private init; }

    public static Sprite FromDrawing(string name, float width, float height, byte[] drawing) => new(name, width, height) { Drawing = drawing };

    public static Sprite FromTexture(Texture texture) => new(texture.Name, texture.Width, texture.Height) { Texture = texture };

    public override string ToString() => Name;
}
