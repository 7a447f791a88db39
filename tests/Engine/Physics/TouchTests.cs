/*
 * Checks how colliders report touches and how rays find them. Objects are placed in a headless
 * world; touches are noticed while the host runs and reach the Listener on the same object as the
 * collider, while rays are asked for directly through Touches.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Physics;

namespace Fernhoof.Tests;

public class TouchTests
{
    /// <summary>
    /// Keeps the calls in the order they came, with the name of the other object.
    /// </summary>
    private sealed class Listener : Component, ITouchListener
    {
        public List<string> Log { get; } = [];
        public void OnTouchBegan(Collider other) => Log.Add($"in {other.Owner.Name}");
        public void OnTouchEnded(Collider other) => Log.Add($"out {other.Owner.Name}");
    }

    [Test]
    public void thinTriggerIsNotJumpedOverAndEndsWhenSwitchedOff()
    {
        using var host = new HeadlessHost();
        var listener = new Listener();
        host.World.Add(new SceneObject("line") { Components = [new BoxCollider { Size = new Vector3(10, 2, 0.1f) }, listener] });
        var horse = host.World.Add(new SceneObject("horse") { Components = [new BoxCollider { Size = new Vector3(0.7f, 1.6f, 0.2f) }] });
        horse.Transform.Position = new Vector3(0, 0, -3);
        host.Run(0.1f);
        // The line is 0.1 thick and the horse 0.2 deep, so they overlap neither at z = -3 nor at z
        // = 3. Only the way between the two places shows the touch.
        horse.Transform.Position = new Vector3(0, 0, 3);
        host.Run(0.02f);
        host.Run(0.1f);
        Assert.That(listener.Log, Is.EqualTo(new[] { "in horse", "out horse" }));

        horse.Transform.Position = Vector3.Zero;
        host.Run(0.1f);
        // No frame runs after this: the end must be reported inside the call, as the fourth entry
        // after the new "in horse".
        horse.SetActive(false);
        Assert.That(listener.Log, Has.Count.EqualTo(4));
        Assert.That(listener.Log[^1], Is.EqualTo("out horse"));
    }

    [Test]
    public void rayMeetsTurnedAndScaledBoxesNearestFirst()
    {
        using var host = new HeadlessHost();
        var box = new SceneObject("box") { Components = [new BoxCollider()] };
        box.Transform.LocalEuler = new Vector3(0, 45, 0);
        box.Transform.LocalScale = new Vector3(2);
        // The box is added before the ball, so the expected order can only come from the distance.
        host.World.Add(box);
        host.World.Add(new SceneObject("ball") { Components = [new SphereCollider { Center = new Vector3(0, 0, -5) }] });
        var hits = Touches.Of(host.World).RaycastAll(new Ray(new Vector3(0, 0, -10), Vector3.UnitZ));
        Assert.That(hits.Select(hit => hit.Collider.Owner.Name), Is.EqualTo(new[] { "ball", "box" }));
        // Scaled to 2 and turned by 45 degrees, the box shows the ray an edge √2 from its middle,
        // so it is met at about 8.586.
        Assert.That(hits[1].Distance, Is.EqualTo(10f - MathF.Sqrt(2f)).Within(1e-3f));
    }
}
