/*
 * Builds the intro scene in code and yields camera, light, ground and horse one at a time, as the
 * caller enumerates. Each object is fully set up before its yield, because the code after a yield
 * runs when the next object is asked for.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof;

/// <summary>The first thing that a player sees: a mare on her meadow.</summary>
public static class IntroScene
{
    [SceneSource(nameof(eScene.Intro))]
    public static IEnumerable<SceneObject> build()
    {
        var eye = new SceneObject("MainCamera") { Tag = Camera.MainTag, Components = [new Camera { FieldOfView = 34f }] };
        eye.Transform.LocalPosition = new Vector3(-1.2f, 1.7f, -6.5f);
        // Needs the position set above, from which the direction is worked out.
        eye.Transform.LookAt(new Vector3(0.3f, 1.35f, 0f));
        yield return eye;

        var sun = new SceneObject("Sun") { Components = [new Light()] };
        sun.Transform.LocalEuler = new Vector3(48f, -35f, 0f);
        yield return sun;

        yield return new SceneObject("Ground")
        {
            Components = [new ModelRenderer(SimpleShapes.Ground(600f, Color.Hex(0x9CBD7C))) { CastsShadow = false }],
        };

        var model = ResourceStore.Load<ModelFile>("models/horse")!;
        var animator = new ModelAnimator(model);
        animator.Play("Idle");
        var look = new ModelRenderer(model);
        // Visits each part, so whatever isn't body or hair is hidden.
        foreach (var part in model.Parts)
            look.ShowPart(part.Name, part.Name is "body" or "hair");
        var mare = new SceneObject("Mare") { Components = [look, animator] };
        mare.Transform.LocalEuler = new Vector3(0f, 115f, 0f);
        yield return mare;
    }
}
