/*
 * Covers which links reach the desktop, how the text of a mail is escaped, and when an error opens
 * a report box. The desktop's opener is replaced before each test by one that only records the
 * link, and put back afterwards. The singletons are reset at the same time, so that errors already
 * reported in one test don't silence the next. SampleReport collects the boxes in a list and can
 * be made to fail.
 */
using Engine.Diagnostics;
using Engine.Hosting;
using MurvexHelper;

namespace Fernhoof.Tests.Game.framework.@base;

public class ReportTests
{
    private readonly List<string> m_links = [];
    private Func<string, bool> m_opener = null!;

    [SetUp]
    public void listen()
    {
        m_opener = Desktop.Opener;
        m_links.Clear();
        Desktop.Opener = link =>
        {
            m_links.Add(link);
            return true;
        };
    }

    [TearDown]
    public void restore()
    {
        Desktop.Opener = m_opener;
        NonMonoSingletons.resetAll();
    }

    [TestCase("https://example.org/a?b=c", true)]
    [TestCase("mailto:a@example.org", true)]
    [TestCase("file:///etc/passwd", false)]
    [TestCase("calc.exe", false)]
    [TestCase("steam://run/1", false)]
    public void onlyWebPagesAndMailsAreOpened(string url, bool isOpened)
    {
        SystemHelper.openUrl(url);
        Assert.That(m_links, Has.Count.EqualTo(isOpened ? 1 : 0));
    }

    [Test]
    public void mailKeepsEverySignOfItsText()
    {
        Mail.send("help@example.org", "My game", "a & b\nc", "A+B/==");
        // The last argument joins the body after an empty line (%0A%0A). Spaces must become %20,
        // and the signs &, +, / and = must be escaped, or a mail program could end the body early
        // or alter the code.
        Assert.That(m_links.Single(), Is.EqualTo(
            "mailto:help@example.org?subject=My%20game&body=a%20%26%20b%0Ac%0A%0AA%2BB%2F%3D%3D"));
    }

    [Test]
    public void anErrorOfEveryFrameOpensOneBox()
    {
        SampleReport.instance.initialize("help@example.org", Crypto.empty());
        Log.Error("The disk is full");
        Assert.That(SampleReport.instance.boxes, Is.Empty, "an error that was dealt with needs no report");

        for (int frame = 0; frame < 3; frame++)
            Log.Error("Frame", new InvalidOperationException("no horse"));
        Assert.That(SampleReport.instance.boxes, Is.EqualTo(new[] { "InvalidOperationException: no horse" }));

        // Initializing again forgets which errors were reported, but the list of boxes stays, so
        // the new error makes two.
        SampleReport.instance.initialize("help@example.org", Crypto.empty());
        Log.Error("Frame", new InvalidOperationException("no saddle"));
        Assert.That(SampleReport.instance.boxes, Has.Count.EqualTo(2), "a game started again tells of its own errors");
    }

    [Test]
    public void aGameThatCannotEvenShowTheErrorEnds()
    {
        using var host = new HeadlessHost();
        SampleReport.instance.initialize("help@example.org", Crypto.empty());
        SampleReport.instance.isBroken = true;
        // The box itself throws here; the error must end in a quit of the host's world, not in
        // another attempt to report.
        Log.Error("Frame", new InvalidOperationException("no tables"));
        Assert.That(host.World.HasQuit);
    }

    private sealed class SampleReport : ExceptionHelper<SampleReport>
    {
        public List<string> boxes { get; } = [];

        public bool isBroken { get; set; }

        protected override void openSendMailMsgBox(string condition, string stackTrace)
        {
            if (isBroken)
                throw new InvalidOperationException("no texts either");
            boxes.Add(condition);
        }
    }
}
