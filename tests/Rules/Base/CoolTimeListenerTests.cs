/*
 * Drives the listeners of CoolTimeHelper with a clock that moves only when told to, while the host
 * runs frames independently of it. This separates time that has passed from frames that were
 * drawn. The setup makes one listener without a loop, "foal" of type 1; a test subscribes to it,
 * gives it an end time by restart, moves the clock and then runs frames. Most reports are gathered
 * as text in m_reports, so their order and number can be compared.
 */
using Engine.Hosting;
using Engine.Objects;
using Engine.Timing;
using MurvexHelper;

namespace Fernhoof.Tests;

public class CoolTimeListenerTests
{
    private HeadlessHost m_host = null!;
    private ManualClock m_clock = null!;
    private CoolTimeHelper m_helper = null!;
    private List<string> m_reports = null!;

    [SetUp]
    public void start()
    {
        // The clock is static and has to be in place before any end time is worked out from it.
        Clock.Current = m_clock = new ManualClock();
        m_host = new HeadlessHost();
        m_reports = [];
        var home = new SceneObject("CoolTimeHelper");
        m_helper = home.AddComponent<CoolTimeHelper>();
        m_host.World.Add(home);
        m_helper.addListener<CoolTimeListener>("foal", 1, 0, 60, isLoop: false);
    }

    [TearDown]
    public void end()
    {
        m_host.Dispose();
        Clock.Current = new SystemClock();
        // Static like the clock, so a value left behind would reach the next test.
        CoolTimeListener.IS_STOP = false;
    }

    [Test]
    public void endsOnceWhenTheClockHasPassedIt([Values] bool withUpdates)
    {
        listen(withUpdates);
        m_helper.restart("foal", 1, TimeHelper.getCoolTime(60));

        m_host.Run(120);
        Assert.That(m_reports, Has.None.EqualTo("end"), "two minutes of frames in which the clock stood still");

        m_clock.Advance(60);
        m_host.Run(3);
        Assert.That(m_reports, Has.None.EqualTo("end"), "the server still says that it runs");

        // After exactly 60 seconds the wait still counts as running; a millisecond later it is
        // over. An end reported at 60.000 would come before the server agrees.
        m_clock.Advance(0.001);
        m_host.Run(3);
        Assert.That(m_reports, Has.One.EqualTo("end"));
    }

    [Test]
    public void endsAtOnceAfterTheComputerSlept()
    {
        listen(withUpdates: false);
        m_helper.restart("foal", 1, TimeHelper.getCoolTime(7200));
        m_host.Run(1);
        m_clock.Advance(9000);
        // A single frame must do: the clock is 1800 seconds past the end, and no countdown may be
        // caught up on first.
        m_host.Frame();
        Assert.That(m_reports, Is.EqualTo(new[] { "end" }));
    }

    [Test]
    public void endsAtOnceWhenItPassedWhileTheGameWasClosed()
    {
        // Worked out before the clock moves, so the end already lies 3540 seconds back when the
        // listener is restarted.
        long coolTime = TimeHelper.getCoolTime(60);
        m_clock.Advance(3600);
        listen(withUpdates: false);
        m_helper.restart("foal", 1, coolTime);
        m_host.Run(2);
        Assert.That(m_reports, Is.EqualTo(new[] { "end" }));
    }

    [Test]
    public void countsDownForWhoeverListens()
    {
        listen(withUpdates: true);
        // Drops whatever subscribing has reported, so the list begins with the restart.
        m_reports.Clear();
        m_helper.restart("foal", 1, TimeHelper.getCoolTime(3602));
        for (int second = 0; second < 2; second++)
        {
            m_clock.Advance(1);
            m_host.Run(1);
        }

        // 3600 seconds are left here, and 3601 go by in one step: the report jumps from 1:0:0 to
        // 0:0:0, followed by the end.
        m_clock.Advance(3601);
        m_host.Run(4);

        Assert.That(m_reports, Is.EqualTo(new[] { "1:0:2", "1:0:1", "1:0:0", "0:0:0", "end" }));

        m_helper.restart("foal", 1, TimeHelper.getCoolTime(3600));
        // The new end replaces the old one while it runs. Eleven steps of a second pass the ten
        // that are left.
        m_helper.modify("foal", 1, TimeHelper.getCoolTime(10));
        m_reports.Clear();
        for (int second = 0; second < 11; second++)
        {
            m_clock.Advance(1);
            m_host.Run(1);
        }

        Assert.That(m_reports, Does.Contain("0:0:5").And.Contains("end"), "a wait that was shortened");
    }

    [Test]
    public void anEndMaySetItGoingAgain()
    {
        int ends = 0;
        m_helper.regist(new CoolTimeListener.RegistCallback
        {
            id = "foal",
            type = 1,
            end = (id, type) =>
            {
                // Only the first end restarts the wait, so a second call would show up in the
                // count.
                if (++ends == 1)
                    m_helper.restart(id, type, TimeHelper.getCoolTime(10));
            },
        });
        // An end time in the past calls the end from within restart. The wait of ten seconds begun
        // in there must survive when the outer call returns.
        m_helper.restart("foal", 1, TimeHelper.getCoolTime(-1));
        Assert.That((ends, m_helper.isCoolTime("foal", 1)), Is.EqualTo((1, true)));

        // The wait would be over after 20 seconds, but a deleted listener reports nothing and
        // leaves no routine running.
        m_helper.delListener("foal", 1);
        m_clock.Advance(20);
        m_host.Run(1);
        Assert.That((ends, m_host.World.RoutineCount), Is.EqualTo((1, 0)));
    }

    [Test]
    public void loopsFromTheMomentOfEachEnd()
    {
        CoolTimeListener loop = m_helper.addListener<CoolTimeListener>("shop", 2, 0, 60, isLoop: true)!;
        int ends = 0;
        loop.regist(new CoolTimeListener.RegistCallback { end = (_, _) => ends++ });
        loop.restart(TimeHelper.getCoolTime(10));
        m_clock.Advance(100);
        m_host.Run(1);
        // The end was due at 10 and is noticed at 100. It counts once, not once for each missed
        // round, and the next is due at 160, not at 70.
        Assert.That((ends, TimeHelper.getRemainSecond(loop.coolTime)), Is.EqualTo((1, 60L)));

        m_clock.Advance(61);
        m_host.Run(1);
        Assert.That(ends, Is.EqualTo(2));
    }

    private void listen(bool withUpdates) => m_helper.regist(new CoolTimeListener.RegistCallback
    {
        id = "foal",
        type = 1,
        end = (_, _) => m_reports.Add("end"),
        update = withUpdates ? (_, _, h, m, s) => m_reports.Add($"{h}:{m}:{s}") : null,
    });
}
