/*
 * Checks that effects taken from the pool of ResourceHelper come back clean and leave nothing
 * behind in the world. ResourceHelper is reached through its static instance, so each test adds a
 * new one to its own host. The effect itself is built by the template at the end of the class,
 * which register makes known once for all tests.
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SpawnPoolTests
{
    private const string Effect = "Test/Effect";

    private HeadlessHost m_host = null!;

    [OneTimeSetUp]
    public void register() => Templates.Register(typeof(SpawnPoolTests).Assembly);

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        m_host.World.Add(new SceneObject("Resources")).AddComponent<ResourceHelper>();
    }

    [TearDown]
    public void end() => m_host.Dispose();

    [Test]
    public void anEffectShownAgainIsLikeNew()
    {
        int before = m_host.World.ObjectCount;
        SceneObject panel = m_host.World.Add(new SceneObject("Panel"));
        for (int round = 0; round < 3; round++)
        {
            PooledEffect effect = ResourceHelper.instance.instantate<PooledEffect>(Effect)!;
            // From the second round on, this proves that the scale of 3 and the count of 7 set
            // below have not survived.
            Assert.That((effect.Transform.LocalScale, effect.m_count), Is.EqualTo((Vector3.One, 0)));
            effect.Transform.LocalScale = new Vector3(3f);
            effect.m_count = 7;

            // Both ways out: given back by itself, or swept away first with all others at the end of a race.
            if (round == 1)
                ResourceHelper.instance.ClearChildren();
            else
                GraphicHelper.setParent(panel, effect.Owner);
            // In round 1 the effect was already swept away, so Dispose must bear being called
            // after ClearChildren.
            effect.Dispose();
            Assert.That(panel.Children, Is.Empty);
            m_host.Frame();
        }

        panel.Destroy();
        m_host.Frame();
        // The panel was added after the first count and is destroyed here, so any surplus would be
        // an effect left in the world.
        Assert.That(m_host.World.ObjectCount, Is.EqualTo(before));
    }

    [Test]
    public void whatIsMissingGivesNothing()
    {
        Assert.That(ResourceHelper.instance.instantate<PooledEffect>("Test/Nothing"), Is.Null);
        Assert.That(ResourceHelper.instance.instantateUI3D<PooledEffect>(Effect), Is.Null, "no race, no pool of the race");
    }

    [Template(Effect)]
    private static SceneObject buildEffect()
    {
        var effect = new SceneObject("Effect");
        effect.AddComponent<PooledEffect>();
        return effect;
    }

    private sealed class PooledEffect : PoolObject
    {
        public int m_count;
    }
}
