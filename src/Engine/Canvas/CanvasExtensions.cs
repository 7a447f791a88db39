using Engine.Objects;

namespace Engine.Canvas;

public static class CanvasExtensions
{
    /// <summary>The rectangle of an interface object; an object of the game world has none and throws.</summary>
    public static RectTransform Rect(this SceneObject self) =>
        self.Transform as RectTransform ?? throw new InvalidOperationException($"'{self.Path}' is no interface object: build it with a RectTransform.");

    public static RectTransform Rect(this Component self) => self.Owner.Rect();
}
