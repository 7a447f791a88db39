using System.Numerics;

namespace Engine.Canvas;

/// <summary>The size of the picture in pixels. The host keeps it up to date; canvases follow in the same frame.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1280;
    public static int Height { get; private set; } = 720;

    public static Vector2 Size => new(Width, Height);
    public static float Aspect => (float)Width / Height;

    /// <summary>Raised after the size changed.</summary>
    public static event Action? Resized;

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
