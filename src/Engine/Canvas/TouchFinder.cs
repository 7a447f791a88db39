using System.Numerics;
using Engine.Objects;

namespace Engine.Canvas;

/// <summary>
/// Finds interface objects by name as a player would touch them: what is switched off or lies under something else can't
/// be found. A name may be a path such as "Shop/BuyButton".
/// </summary>
public sealed class TouchFinder(World world)
{
    /// <exception cref="InvalidOperationException">There is none; the message tells why.</exception>
    public SceneObject Find(string name)
    {
        var candidates = Candidates(name).ToArray();
        if (candidates.Length == 0)
            throw new InvalidOperationException($"No active interface object is called '{name}'.");
        return Array.Find(candidates, each => WhyNot(each) is null)
            ?? throw new InvalidOperationException($"'{name}' can't be touched: {WhyNot(candidates[0])}.");
    }

    /// <summary>Null when there is none that can be touched.</summary>
    public SceneObject? TryFind(string name) => Candidates(name).FirstOrDefault(each => WhyNot(each) is null);

    /// <summary>The middle of an interface object in screen pixels.</summary>
    public static Vector2 PointOn(SceneObject target)
    {
        var rect = target.Rect();
        return CanvasRoot.WorldToScreen(rect.TransformPoint(new(rect.Rect.Center, 0f)));
    }

    /// <summary>Nothing lies over its middle.</summary>
    public static bool IsInReach(SceneObject target) =>
        (target.World ?? World.Current).Canvases.Pointer.FindTarget(PointOn(target)) is { } hit && hit.IsPartOf(target);

    private IEnumerable<SceneObject> Candidates(string name)
    {
        world.Canvases.Layout.Settle();
        return world.Canvases.Roots.ToArray().Reverse()
            .SelectMany(static root => root.Owner.Tree(false))
            .Where(each => each.Name == name || each.Path.EndsWith("/" + name, StringComparison.Ordinal));
    }

    private string? WhyNot(SceneObject target)
    {
        var point = PointOn(target);
        var hit = world.Canvases.Pointer.FindTarget(point);
        return hit is null ? $"nothing stops the pointer at {point}"
            : hit.IsPartOf(target) ? null
            : $"'{hit.Path}' lies over it";
    }
}
