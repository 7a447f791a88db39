/*
 * Visits two scenes in turn and checks that ProfileHelper applies the look of the weather it is
 * given: fog and lamps at night, falling rain on a wet day. Each scene from buildScene has its own
 * helper, which is reached through the static instance. The first scene is therefore destroyed,
 * and a frame run, before the second one is built. Objects start hidden, so one that is active was
 * switched on by the helper.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering;
using MurvexHelper;

namespace Fernhoof.Tests;

public class ProfileHelperTests
{
    /// <summary>
    /// The number also selects the entry of profiles: 2 is the third, the one with blue fog and the
    /// lamp.
    /// </summary>
    private const int Night = 2;
    private const int Rain = 3;

    [Test]
    public void eachVisitHasTheLookOfItsWeather()
    {
        using var host = new HeadlessHost();
        SceneObject first = buildScene();
        host.World.Add(first);
        ProfileHelper.instance.initialize(Night);
        host.Run(0.1f);
        Assert.That(SceneLook.Current.FogColor, Is.EqualTo(Color.Blue));
        Assert.That(first.Find("BackGround/Lamp")!.ActiveInHierarchy);
        Assert.That(first.Find("Rain")!.ActiveInHierarchy, Is.False);

        first.Destroy();
        host.Frame();
        SceneObject second = buildScene();
        host.World.Add(second);
        ProfileHelper.instance.initialize(Rain);
        var horse = host.World.Add(new SceneObject("Horse"));
        horse.Transform.Position = new Vector3(5f, 1f, 2f);
        // Tilted by 20 degrees, so that rain taking over the horse's rotation would fall at a
        // slant.
        horse.Transform.Euler = new Vector3(20f, 90f, 0f);
        ProfileHelper.instance.swtichParent(horse);
        host.Run(0.1f);

        // Still found in the second scene although it follows the horse: it takes the position but
        // not the tilt.
        Transform rain = second.Find("Rain")!.Transform;
        Assert.That(second.Find("Rain")!.ActiveInHierarchy);
        Assert.That(second.Find("Snow")!.ActiveInHierarchy, Is.False);
        Assert.That(rain.Position, Is.EqualTo(horse.Transform.Position));
        Assert.That(Vector3.Distance(rain.Up, Vector3.UnitY), Is.LessThan(0.001f), "rain falls straight down");
    }

    private static SceneObject buildScene()
    {
        var scene = new SceneObject("Scene");
        // "Missing" names no object in the scene, and the helper has to pass over it and still
        // light the lamp.
        scene.Add(new ProfileHelper
        {
            snow = addHidden(scene, "Snow"),
            rain = addHidden(scene, "Rain"),
            profiles =
            [
                new(), new(), new() { fogColor = Color.Blue, nightObjects = ["Missing", "Lamp"] }, new(), new(),
            ],
        });
        var background = new SceneObject("BackGround");
        background.SetParent(scene);
        addHidden(background, "Lamp");
        return scene;
    }

    private static SceneObject addHidden(SceneObject parent, string name)
    {
        var hidden = new SceneObject(name);
        hidden.SetActive(false);
        hidden.SetParent(parent);
        return hidden;
    }
}
