using System.Numerics;
using Engine.Rendering;

namespace Fernhoof.Widgets;

// Where things lie: parents, sizes, and places of the world on a canvas.
public partial class UIHelper
{
    /// <summary>
    /// Puts an interface object under a parent. It keeps its place on the screen, except for what the option resets; one
    /// that comes fresh from its template has none yet.
    /// </summary>
    public static void setParent(SceneObject? parent, SceneObject child, SetParentOption option)
    {
        bool isNew = child.World is null;
        if (!isNew)
            child.SetParent(parent);
        if (option.resetLocalScale)
            child.Transform.LocalScale = Vector3.One;
        if (option.resetLocalRotation)
            child.Transform.LocalRotation = Quaternion.Identity;
        if (option.isFullScreen)
            setFullScreen(child);

        // A new one wakes here, when it has its size.
        if (isNew && parent is null)
            World.Current.Add(child);
        else if (isNew)
            child.SetParent(parent, keepWorld: false);
        if (option is { resetLocalPosition: true, isFullScreen: false })
            child.Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Covers its parent.</summary>
    public static void setFullScreen(SceneObject obj)
    {
        RectTransform rect = obj.Rect();
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.OffsetMax = Vector2.Zero;
        rect.OffsetMin = Vector2.Zero;
    }

    /// <summary>Gives a rectangle the shape of the screen, at its own height.</summary>
    public static void fitAspectRatioWithScreen(RectTransform rt) => rt.Width = rt.Height * Screen.Aspect;

    /// <summary>The room that a text would take, at most that of its label, with a margin.</summary>
    public static Vector2 getTextPreferredSize(Label label, string str, Vector3 margin)
    {
        string? shown = label.Text;
        label.Text = str;
        Vector2 size = Vector2.Min(label.PreferredSize, label.Rect().Size);
        label.Text = shown;
        return size + new Vector2(margin.X, margin.Y);
    }

    /// <summary>Where a point of the world is seen, from the lower left corner of the canvas less its pivot.</summary>
    public static Vector2 worldToCanvasPosition(Camera camera, RectTransform canvasRect, Vector3 worldPosition)
    {
        Vector3 seen = camera.WorldToViewport(worldPosition);
        return (new Vector2(seen.X, seen.Y) - canvasRect.Pivot) * canvasRect.Size;
    }

    /// <summary>Puts an interface object where a point of the world is seen.</summary>
    public static void worldToCanvasPosition(Camera camera, RectTransform canvasRect, Vector3 worldPosition, SceneObject setObject) =>
        setObject.Rect().AnchoredPosition = worldToCanvasPosition(camera, canvasRect, worldPosition);

    /// <param name="canvasRect">The canvas.</param>
    /// <param name="screenPosition">Pixels from the lower left.</param>
    public static Vector3 screenToCanvasPosition(RectTransform canvasRect, Vector2 screenPosition) =>
        viewportToCanvasPosition(canvasRect, new Vector3(screenPosition / Screen.Size, 0f));

    /// <summary>From parts of the screen to canvas units around its middle.</summary>
    public static Vector3 viewportToCanvasPosition(RectTransform canvasRect, Vector3 viewportPosition) =>
        new((viewportPosition.X - 0.5f) * canvasRect.Width, (viewportPosition.Y - 0.5f) * canvasRect.Height, 0f);
}
