/*
 * Supplies a simple world for four scene names and, separately, the screen for Farm_UI. buildWorld
 * yields the open country first, then a camera, some props, two horses and the scene component.
 */
using System.Numerics;
using Engine.Rendering;
using Engine.Scenes;

namespace Fernhoof;

/// <summary>A meadow with the first horses, as long as there is no farm to walk about in.</summary>
public static class PlainFarm
{
    /// <summary>
    /// All four names get the same world, so a change here shows in each of them.
    /// </summary>
    [SceneSource("Farm_01")]
    [SceneSource(nameof(eScene.HorseHouse))]
    [SceneSource(nameof(eScene.Training))]
    [SceneSource(nameof(eScene.BeforeRacing))]
    public static IEnumerable<SceneObject> buildWorld()
    {
        foreach (var part in OpenCountry.build(eWeatherStatus.Clear))
            yield return part;

        var eye = new SceneObject("Main Camera") { Tag = Camera.MainTag, Components = [new Camera { FieldOfView = 40f }] };
        // The position has to be set before LookAt, which works out the direction from it.
        eye.Transform.LocalPosition = new Vector3(0f, 4f, -13f);
        eye.Transform.LookAt(new Vector3(0f, 1.6f, 3f));
        yield return eye;
        yield return OpenCountry.thing("stable", -9f, 14f, 160f);
        yield return OpenCountry.thing("tree-oak", 10f, 16f);
        // Eleven panels from -15 to 15. Whole steps of 3 are exact in a float, so the last one is
        // not lost to rounding.
        for (float x = -15f; x <= 15f; x += 3f)
            yield return OpenCountry.thing("fence", x, 9f);
        yield return OpenCountry.horse("bay", -1.5f, 0f, 120f, "EatingGrass");
        yield return OpenCountry.horse("chestnut", 1.8f, 1f, 200f, "FoalIdle2", isFoal: true);
        yield return new SceneObject("Scene") { Components = [new PlainFarmScene()] };
    }

    [SceneSource("Farm_UI")]
    public static IEnumerable<SceneObject> buildScreen() => [Ui.scene(new UIGameScene())];

    private sealed class PlainFarmScene : WorldScene;
}
