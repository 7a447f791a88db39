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
        var grid = new NavigationGrid(new Vector3(-20, 0, -20), 80, 80, 0.5f);
        host.World.Add(new SceneObject("ground") { Components = [new NavigationGround(grid)] });
        var agent = new PathAgent();
        var horse = host.World.Add(new SceneObject("horse") { Components = [agent] });
        horse.Transform.Position = new Vector3(0, 0, -10);
        agent.Destination = new Vector3(0, 0, 10);
        host.Run(1f);
        grid.SetBlocked(Vector3.Zero, 0f, new Vector2(8.7f, 1.2f), true);

        for (int i = 0; i < 60 * 40 && !agent.ReachedEndOfPath; i++)
        {
            host.Frame();
            var at = horse.Transform.Position;
            Assert.That(MathF.Abs(at.X) < 8f && MathF.Abs(at.Z) < 0.5f, Is.False, $"in the wall at {at}");
        }
        Assert.That(agent.ReachedEndOfPath);
        Assert.That(Vector3.Distance(horse.Transform.Position, agent.Destination), Is.LessThan(0.5f));
    }

    [Test]
    public void goalInsideAnObstacleEndsBesideItAndAClosedYardHasNoWay()
    {
        var grid = new NavigationGrid(Vector3.Zero, 20, 20, 1f);
        grid.SetBlocked(new Vector3(10, 0, 10), 0, new Vector2(1.4f), true);
        Assert.That(grid.FindPath(new Vector3(2, 0, 10), new Vector3(10, 0, 10)), Is.Not.Empty);
        grid.SetBlocked(new Vector3(5, 0, 10), 0, new Vector2(0.6f, 20f), true);
        Assert.That(grid.FindPath(new Vector3(2, 0, 10), new Vector3(15, 0, 10)), Is.Empty);
        grid.SetBlocked(new Vector3(5, 0, 10), 0, new Vector2(0.6f, 20f), false);
        Assert.That(grid.FindPath(new Vector3(2, 0, 10), new Vector3(15, 0, 3)), Is.Not.Empty);
    }
}
