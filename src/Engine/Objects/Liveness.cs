using System.Diagnostics.CodeAnalysis;

namespace Engine.Objects;

/// <summary>
/// The one way to ask whether an object or component is still there. <c>?.</c> and <c>is null</c> cannot see that
/// something was destroyed while a reference was held.
/// </summary>
public static class Liveness
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? self) => self is { IsDestroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? self) => self is { IsDestroyed: false } && (self.Owner is null || !self.Owner.IsDestroyed);

    /// <summary>The object itself, or null when it is gone: makes <c>?.</c> and <c>??</c> safe.</summary>
    public static T? OrNull<T>(this T? self) where T : Component => self.IsAlive() ? self : null;

    public static SceneObject? OrNull(this SceneObject? self) => self.IsAlive() ? self : null;
}
