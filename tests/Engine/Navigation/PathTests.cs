/*
 * Tests the way-finding at two levels. Two tests let PathAgents walk over a NavigationGrid in a
 * headless world, frame by frame, and check their places as they go; the last asks the grid for
 * paths directly. An agent finds its ground through a NavigationGround in the same world, so that
 * is added first.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Navigation;
using Engine.Objects;

namespace Fernhoof.Tests;

public class PathTests
{
    [Test]
    public void agentWalksRoundAWallThatWasPutInItsWay()
    {
        using var host = new HeadlessHost();
        // 80 cells of 0.5 make 40 units, so the ground runs from -20 to 20 both ways.
        var grid = new NavigationGrid(new Vector3(-20, 0, -20), 80, 80, 0.5f);
        host.World.Add(new SceneObject("ground") { Components = [new NavigationGround(grid)] });
        var agent = new PathAgent();
        var horse = host.World.Add(new SceneObject("horse") { Components = [agent] });
        horse.Transform.Position = new Vector3(0, 0, -10);
        agent.Destination = new Vector3(0, 0, 10);
        // The agent is already on its straight way when the wall appears, so it has to change its
        // path in mid-walk.
        host.Run(1f);
        grid.SetBlocked(Vector3.Zero, 0f, new Vector2(8.7f, 1.2f), true);

        // 60 frames a second for 40 seconds; the limit ends the loop if the agent never arrives.
        for (int i = 0; i < 60 * 40 && !agent.ReachedEndOfPath; i++)
        {
            host.Frame();
            var at = horse.Transform.Position;
            // Both bounds are 0.7 less than those of the blocked box (8.7 and 1.2), so cutting a
            // corner slightly is allowed.
            Assert.That(MathF.Abs(at.X) < 8f && MathF.Abs(at.Z) < 0.5f, Is.False, $"in the wall at {at}");
        }
        Assert.That(agent.ReachedEndOfPath);
        Assert.That(Vector3.Distance(horse.Transform.Position, agent.Destination), Is.LessThan(0.5f));
    }

    /// <summary>Long bodies that meet head on, cross, or of which one stands in the way.</summary>
    [TestCase(0f, 10f, 0f, -10f)]
    [TestCase(10f, 0f, -10f, 0f)]
    [TestCase(0.4f, 0f, 0.4f, 0f)]
    public void agentsPassWithoutTouching(float x, float z, float goalX, float goalZ)
    {
        using var host = new HeadlessHost();
        host.World.Add(new SceneObject("ground") { Components = [new NavigationGround(new NavigationGrid(new Vector3(-20, 0, -20), 80, 80, 0.5f))] });
        // The walker goes along x = 0 from z = -10 to 10. The other comes towards it, crosses at
        // the origin after the same 10 units, or starts at its own goal 0.4 beside the line.
        PathAgent walker = Put(new Vector3(0f, 0f, -10f), new Vector3(0f, 0f, 10f)), other = Put(new Vector3(x, 0f, z), new Vector3(goalX, 0f, goalZ));

        float nearest = float.PositiveInfinity;
        for (int i = 0; i < 60 * 40 && !(walker.ReachedEndOfPath && other.ReachedEndOfPath); i++)
        {
            host.Frame();
            foreach (var part in Body(walker))
                nearest = Body(other).Aggregate(nearest, (least, otherPart) => MathF.Min(least, Vector3.Distance(part, otherPart)));
        }
        Assert.That(walker.ReachedEndOfPath && other.ReachedEndOfPath);
        // Two radii of 0.33 make 0.66, so the bodies may come 0.06 closer than that.
        Assert.That(nearest, Is.GreaterThan(0.6f));

        PathAgent Put(Vector3 place, Vector3 goal)
        {
            var agent = new PathAgent { Radius = 0.33f, Reach = (1.5f, 0.9f), MaxSpeed = 1.5f };
            host.World.Add(new SceneObject("horse") { Components = [agent] }).Transform.Position = place;
            // The goal is set after the place, so that the way starts from there and not from the
            // origin.
            agent.Destination = goal;
            return agent;
        }

        // Thirteen points 0.2 apart along the body, from 0.9 behind the agent to 1.5 before it,
        // the same lengths as Reach.
        static IEnumerable<Vector3> Body(PathAgent agent) =>
            Enumerable.Range(0, 13).Select(part => agent.Transform.Position + (agent.Transform.Forward * ((part * 0.2f) - 0.9f)));
    }

    [Test]
    public void goalInsideAnObstacleEndsBesideItAndAClosedYardHasNoWay()
    {
        var grid = new NavigationGrid(Vector3.Zero, 20, 20, 1f);
        grid.SetBlocked(new Vector3(10, 0, 10), 0, new Vector2(1.4f), true);
        Assert.That(grid.FindPath(new Vector3(2, 0, 10), new Vector3(10, 0, 10)), Is.Not.Empty);
        // This fence covers the whole depth of the grid, so nothing leads round it from x = 2 to x
        // = 15.
        grid.SetBlocked(new Vector3(5, 0, 10), 0, new Vector2(0.6f, 20f), true);
        Assert.That(grid.FindPath(new Vector3(2, 0, 10), new Vector3(15, 0, 10)), Is.Empty);
        // The same box with false takes the fence away again.
        grid.SetBlocked(new Vector3(5, 0, 10), 0, new Vector2(0.6f, 20f), false);
        Assert.That(grid.FindPath(new Vector3(2, 0, 10), new Vector3(15, 0, 3)), Is.Not.Empty);
    }
}
