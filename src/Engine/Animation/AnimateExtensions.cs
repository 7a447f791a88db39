using Engine.Objects;

namespace Engine.Animation;

public static class AnimateExtensions
{
    /// <summary>Begins an animation of the object; it runs from the next frame on.</summary>
    public static Tween Animate(this SceneObject self)
    {
        var tween = new Tween(self);
        TweenRunner.Of(self.World ?? World.Current).Add(tween);
        return tween;
    }

    public static Tween Animate(this Component self) => self.Owner.Animate();
}
