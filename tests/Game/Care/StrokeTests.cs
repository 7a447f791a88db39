/*
 * Checks that a stroke is measured by the way the pointer travels over a collider, whatever the
 * number of frames. The test builds a body and a camera, draws the pressed pointer across in a
 * given number of steps, and adds up what Stroke reports through its callback.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Input;
using Engine.Objects;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Farm;

namespace Fernhoof.Tests;

public class StrokeTests : InterfaceFixture
{
    /// <summary>The same hand on the same horse, seen by a slow and by a fast computer.</summary>
    [TestCase(15)]
    [TestCase(240)]
    public void strokesCountTheWayNotTheFrames(int steps)
    {
        // The box is 1 deep, so its front face lies at z = -0.5, where the points below are.
        var body = new SceneObject("Body") { Components = [new BoxCollider { Size = new(8f, 8f, 1f) }] };
        Host.World.Add(body);
        Host.World.Add(new SceneObject("Main Camera", new Transform { LocalPosition = new(0f, 0f, -10f) }) { Components = [new Camera()] });
        Host.Frame();
        float sum = 0f;
        var stroke = new Stroke { strokeCallback = amount => sum += amount };
        stroke.initialize(body.GetComponent<Collider>()!);
        Camera eye = Camera.Main!;
        InputState.Current.MoveTo(at(new Vector3(-2f, 0f, -0.5f)));
        InputState.Current.Press();
        for (int i = 0; i <= steps; i++)
        {
            // From -2 to 2 the way is 4 units: 15 steps of about 0.267 or 240 of about 0.017.
            InputState.Current.MoveTo(at(new Vector3(-2f + (4f * i / steps), 0f, -0.5f)));
            Host.Frame();
            stroke.update();
        }

        InputState.Current.Release();
        Assert.That(sum, Is.EqualTo(4f * stroke.speed).Within(0.02f));

        Vector2 at(Vector3 place)
        {
            Vector3 seen = eye.WorldToViewport(place);
            return new Vector2(seen.X, seen.Y) * Screen.Size;
        }
    }
}
