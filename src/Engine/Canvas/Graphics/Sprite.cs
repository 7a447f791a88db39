using System.Numerics;

namespace Engine.Canvas.Graphics;

/// <summary>
/// A picture with a natural size. Drawings of the game's own icon set stay sharp at every size; photographs are encoded
/// pictures; textures live on the graphics card.
/// </summary>
public sealed class Sprite
{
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

    /// <summary>A PNG or JPEG file.</summary>
    public byte[]? Photo { get; private init; }

    public ICanvasTexture? Texture { get; private init; }

    public static Sprite FromDrawing(string name, float width, float height, byte[] drawing) => new(name, width, height) { Drawing = drawing };

    public static Sprite FromPhoto(string name, float width, float height, byte[] encoded) => new(name, width, height) { Photo = encoded };

    public static Sprite FromTexture(string name, ICanvasTexture texture) => new(name, texture.Width, texture.Height) { Texture = texture };

    public override string ToString() => Name;
}
