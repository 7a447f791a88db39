/*
 * Tests how two runners' footprints detect that they overlap and how the second is moved aside.
 * stand places a footprint facing +z with a planned step of 0.3 ahead; isCollision then yields the
 * face and vertex that checkCollapse needs to change the second runner's runOffset.
 */
using System.Numerics;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class RaceHorseColliderTests
{
    // x and z of the second runner, in metres from the first; both run towards +z.
    [TestCase(0.5f, 0f, ExpectedResult = true, TestName = "beside, too close: pushed aside")]
    [TestCase(-0.5f, 0.4f, ExpectedResult = true, TestName = "the same on the other side")]
    [TestCase(0.5f, -1.2f, ExpectedResult = true, TestName = "overtaking too close")]
    [TestCase(0.71f, 0f, ExpectedResult = false, TestName = "beside with a hand between them")]
    [TestCase(0f, 2.5f, ExpectedResult = false, TestName = "right ahead")]
    public bool runnersGiveWaySideways(float x, float z)
    {
        RaceHorseCollider first = stand(0f, 0f), second = stand(x, z);
        if (!first.isCollision(second, out int face, out int vertex))
            return false;

        second.checkCollapse(first, face, vertex);

        Assert.That(second.runOffset.Z, Is.EqualTo(0.3f).Within(1e-4f), "the way ahead stays");
        // The push must follow the side: from 0.5 to more than 0.5, from -0.5 to less than -0.5.
        Assert.That(MathF.Abs(x + second.runOffset.X), Is.GreaterThan(MathF.Abs(x)), "further apart than before");
        return true;
    }

    [Test]
    public void parallelLinesDoNotMeet() => Assert.That(
        RaceHorseCollider.lineIntersection(Vector2.Zero, Vector2.UnitX, Vector2.UnitY, Vector2.One, out _), Is.False);

    private static RaceHorseCollider stand(float x, float z)
    {
        // Footprints side by side touch below 0.7 between centres, so 0.5 collides and 0.71 does
        // not.
        var footprint = new RaceHorseCollider(0.7f, 2.4f) { runOffset = new Vector3(0f, 0f, 0.3f) };
        footprint.setTempVertexPositions(new Vector3(x, 0f, z), Vector3.UnitZ);
        return footprint;
    }
}
