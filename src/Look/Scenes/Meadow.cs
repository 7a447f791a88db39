using System.Numerics;
using Engine.Maths;
using Engine.Rendering;

namespace Fernhoof.Look.Scenes;

/// <summary>Ground, sun and eye that the horse scenes share.</summary>
internal static class Meadow
{
    public static SceneObject Eye(Vector3 at, Vector3 towards, float fieldOfView)
    {
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag, Components = [new Camera { FieldOfView = fieldOfView }] };
        eye.Transform.LocalPosition = at;
        eye.Transform.LookAt(towards);
        return eye;
    }

    public static SceneObject Sun(float height = 50f, float heading = -35f)
    {
        var sun = new SceneObject("Sun") { Components = [new Light()] };
        sun.Transform.LocalEuler = new Vector3(height, heading, 0f);
        return sun;
    }

    public static SceneObject Ground() => new("Ground")
    {
        Components = [new ModelRenderer(SimpleShapes.Ground(400f, Color.Hex(0x9CBD7C))) { CastsShadow = false }],
    };

    public static SceneObject Horse(ModelFile model, string coat, Vector3 at, float heading, string clip = "idle", string[]? parts = null)
    {
        var look = new ModelRenderer(model);
        look.Wear(coat);
        foreach (var part in model.Parts)
            look.ShowPart(part.Name, part.Name is "body" or "hair" || parts?.Contains(part.Name) == true);
        var animator = new ModelAnimator(model);
        animator.Play(clip);
        var horse = new SceneObject(coat) { Components = [look, animator] };
        horse.Transform.LocalPosition = at;
        horse.Transform.LocalEuler = new Vector3(0f, heading, 0f);
        return horse;
    }
}
