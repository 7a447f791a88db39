using System.Numerics;

namespace Engine.Canvas;

/// <summary>The size of the picture in pixels. The host keeps it up to date; canvases follow in the same frame.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1280;
    public static int Height { get; private set; } = 720;

    public static Vector2 Size => new(Width, Height);
    public static float Aspect => (float)Width / Height;

    /// <summary>Size of the display that the picture is on.</summary>
    public static Vector2 Display { get; set; } = new(1280, 720);

    /// <summary>Whether the picture fills the display; the host keeps it up to date.</summary>
    public static bool IsFull { get; set; }

    /// <summary>Somebody would like the picture to fill the display, or to stand in a window again.</summary>
    public static event Action<bool>? FullAsked;

    /// <summary>Somebody would like another size. Where the player can't see the picture change, nobody listens.</summary>
    public static event Action<int, int>? Asked;

    /// <summary>Raised after the size changed.</summary>
    public static event Action? Resized;

    /// <summary>The host follows as far as the display allows it.</summary>
    public static void AskFor(int width, int height) => Asked?.Invoke(width, height);

    public static void AskForFull(bool isFull) => FullAsked?.Invoke(isFull);

    public static void Resize(int width, int height)
    {
        width = Math.Max(width, 1);
        height = Math.Max(height, 1);
        if (width == Width && height == Height)
            return;
        (Width, Height) = (width, height);
        Resized?.Invoke();
    }
}
