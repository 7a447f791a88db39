/*
 * Tests the object pool: handing out and taking back, the limit on its size, asynchronous loading
 * and templates that can't be pooled. register makes the two templates below known once for the
 * class, and start gives each test a new host and helper. A pool is created from a template's path
 * but asked for by the last part of it, so "Test/Pool/Spark" is popped as "Spark".
 */
using System.Numerics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using MurvexHelper;

namespace Fernhoof.Tests;

public class PoolTests
{
    private const string Spark = "Test/Pool/Spark";
    private const string Plain = "Test/Pool/Plain";

    private HeadlessHost m_host = null!;
    private PoolHelper m_helper = null!;

    [OneTimeSetUp]
    public void register() => Templates.Register(typeof(PoolTests).Assembly);

    [SetUp]
    public void start()
    {
        m_host = new HeadlessHost();
        m_helper = m_host.World.Add(new SceneObject("Pools")).AddComponent<PoolHelper>();
    }

    [TearDown]
    public void end() => m_host.Dispose();

    [Test]
    public void whatComesBackIsGivenOutAgainAsNew()
    {
        create(initCount: 1, maxCount: -1);
        SampleSpark spark = m_helper.pop<SampleSpark>("Spark")!;
        Assert.That(spark.Owner.ActiveInHierarchy);
        SceneObject panel = m_host.World.Add(new SceneObject("Panel"));
        // Changes the parent, the scale and the heat, the three things that must be undone when
        // the object comes back.
        spark.Owner.SetParent(panel);
        (spark.Transform.LocalScale, spark.m_heat) = (new Vector3(9f), 5);

        spark.Dispose();
        // Dispose has already given it back. The second return must not put it on the free list
        // twice, or two callers would get the same object.
        m_helper.push(spark);
        Assert.That((panel.Children.Count, spark.Owner.ActiveSelf), Is.EqualTo((0, false)));

        SampleSpark again = m_helper.pop<SampleSpark>("Spark")!;
        // The same object comes out again with the template's scale of 2, not the 9 set above, and
        // with the heat cleared by pushRestore.
        Assert.That((again, again.Transform.LocalScale, again.m_heat), Is.EqualTo((spark, new Vector3(2f), 0)));
        Assert.That(m_helper.pop<SampleSpark>("Spark"), Is.Not.SameAs(spark), "given back twice, it is free once");
    }

    [Test]
    public void neverMoreThanItsLimitUnlessSomeAreGone()
    {
        // The limit wins over the initial count: of the five asked for, two can be taken, and the
        // third pop gives null.
        create(initCount: 5, maxCount: 2);
        SampleSpark first = m_helper.pop<SampleSpark>("Spark")!;
        m_helper.pop<SampleSpark>("Spark");
        Assert.That((m_helper.isMaxCount("Spark"), m_helper.pop<SampleSpark>("Spark")), Is.EqualTo((true, (SampleSpark?)null)));

        // A destroyed object no longer counts against the limit once a frame has passed, so there
        // is room for one more.
        first.Owner.Destroy();
        m_host.Frame();
        Assert.That(m_helper.pop<SampleSpark>("Spark"), Is.Not.Null);

        // Two objects are out again at this point, so the pop after it can succeed only if
        // disposal has freed them.
        m_helper.Dispose();
        Assert.That(m_helper.pop<SampleSpark>("Spark"), Is.Not.Null, "a disposal takes everything back");
    }

    [Test]
    public void givesNothingWhileItStillLoads()
    {
        create(initCount: 1, maxCount: -1, isAsync: true);
        // While loading, pop answers null instead of waiting. Callers have to try again once
        // isAsyncLoading is false.
        Assert.That((m_helper.isAsyncLoading("Spark"), m_helper.pop<SampleSpark>("Spark")), Is.EqualTo((true, (SampleSpark?)null)));
        m_host.Run(0.1f);
        Assert.That((m_helper.isAsyncLoading("Spark"), m_helper.pop<SampleSpark>("Spark") is null), Is.EqualTo((false, false)));
    }

    /// <summary>
    /// The first path has no template, and the second builds an object without a PoolObject
    /// component. Both lead to null from pop, not to an exception.
    /// </summary>
    [TestCase("Test/Pool/Nothing")]
    [TestCase(Plain)]
    public void aTemplateThatCantBePooledGivesNothing(string path)
    {
        m_helper.createPool(path, 1, -1, isUi: false, isAsync: false, reallocateCount: 2);
        Assert.That(m_helper.pop<PoolObject>(Path.GetFileName(path)), Is.Null);
    }

    private void create(int initCount, int maxCount, bool isAsync = false) => m_helper.createPool(new CreatePoolData
    {
        resPath = Spark,
        initCount = initCount,
        maxCount = maxCount,
        isAsync = isAsync,
        reallocateCount = 2,
    });

    [Template(Plain)]
    private static SceneObject buildPlain() => new("Plain");

    [Template(Spark)]
    private static SceneObject buildSpark()
    {
        var spark = new SceneObject("Spark");
        // Differs from the default scale of 1, so a test can tell a return to the template's scale
        // from a plain reset.
        spark.Transform.LocalScale = new Vector3(2f);
        spark.AddComponent<SampleSpark>();
        return spark;
    }

    private sealed class SampleSpark : PoolObject
    {
        public int m_heat;

        /// <summary>
        /// Clears what the pool itself can't know about; a pooled class has to undo its own fields
        /// here.
        /// </summary>
        public override void pushRestore() => m_heat = 0;
    }
}
