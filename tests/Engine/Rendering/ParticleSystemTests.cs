/*
 * Runs one burst of particles in a headless world and checks that it dies out and takes no number
 * from the shared RandomSource.
 */
using Engine.Hosting;
using Engine.Maths;
using Engine.Objects;
using Engine.Rendering;

namespace Fernhoof.Tests.Engine.Rendering;

public class ParticleSystemTests
{
    [Test]
    public void aBurstEndsByItselfAndLeavesTheGamesDiceAlone()
    {
        using var host = new HeadlessHost();
        RandomSource.Current = new RandomSource(5);
        // The first value of an equal source. If the particles had drawn from the shared one, it
        // would be further on by the end.
        float expected = new RandomSource(5).Value;
        var system = new ParticleSystem(new ParticleEffect { Burst = 20, Life = new(0.5f, 1f) });
        host.World.Add(new SceneObject("Hearts") { Components = [system] });

        // 0.4 seconds is less than the shortest life of 0.5; the 1.2 reached later is more than
        // the longest.
        host.Run(0.4f);
        bool seen = system.IsVisible;
        host.Run(0.8f);

        Assert.Multiple(() =>
        {
            Assert.That(seen);
            Assert.That(system.IsVisible, Is.False);
            Assert.That(RandomSource.Current.Value, Is.EqualTo(expected));
        });
    }
}
