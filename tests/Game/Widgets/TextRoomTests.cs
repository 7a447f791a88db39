/*
 * Each case loads one scene in English, swaps the texts under its labels, lets the host run
 * briefly and measures the new layout. The names come from scenes, open makes the host, findFaults
 * measures each label and asks findCover about neighbours. Faults are gathered as lines and
 * asserted at the end, so one run shows them all. Language and text table are shared, so they are
 * put back after each test.
 */
using Engine.Canvas;
using Engine.Canvas.Controls;
using Engine.Canvas.Graphics;
using Engine.Hosting;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Look;
using Fernhoof.Missions;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Opens the windows that <c>./look</c> shows and turns them into each language, in search of texts that don't fit.</summary>
[Category("Texts")]
public class TextRoomTests
{
    /// <summary>Smaller than this nobody reads it with ease.</summary>
    private const float Smallest = 12f;

    /// <summary>
    /// Lessons are held to more than Smallest: the largest letter of each step must reach this
    /// size.
    /// </summary>
    private const float EasyToRead = 17f;

    /// <summary>
    /// Letters and a button may overlap by this much before it counts as a fault.
    /// </summary>
    private const float Touch = 4f;

    /// <summary>
    /// Beginnings of scene names: a scene is tested if its name starts with one of these.
    /// </summary>
    private static readonly string[] s_topics = ["window/", "shop", "stable/", "league/", "job/list", "chest/", "race/hud"];

    [OneTimeSetUp]
    public void findScenes()
    {
        Templates.Register(typeof(GameUIHelper).Assembly);
        Templates.Register(typeof(UnusedRules).Assembly);
        Templates.Register(typeof(LookOptions).Assembly);
    }

    [TearDown]
    public void speakEnglish()
    {
        GameLanguage.use(eLanguage.En);
        GameTableHelper.instance.reloadTexts();
    }

    [TestCaseSource(nameof(scenes))]
    public void textsFitInEveryLanguage(string scene)
    {
        using var host = open(scene);
        var faults = new List<string>();
        foreach (eLanguage language in GameLanguage.all)
        {
            GameLanguage.use(language);
            // Reloading alone changes the table. The rows it returns are passed on to show, which
            // brings labels already on screen up to date.
            GameLanguage.show(GameTableHelper.instance.reloadTexts());
            host.Run(0.05f);
            faults.AddRange(findFaults(host.World).Select(fault => $"{language}: {fault}"));
        }

        Assert.That(faults, Is.Empty, string.Join('\n', faults));
    }

    /// <summary>Most languages need more room than English. This tells of tight places before a translation does.</summary>
    [TestCaseSource(nameof(scenes))]
    public void textsMayBeMuchLongerThanEnglish(string scene)
    {
        using var host = open(scene);
        // Words grow by their own first letters: "Race" has 4, and 4 × 0.4 rounds to 2, which
        // gives "Racera". Words with a brace, an angle bracket or a backslash stay as they are,
        // since a changed code or tag would no longer be understood.
        GameLanguage.show(GameTableHelper.instance.replaceTexts(lengthened()));
        host.Run(0.05f);
        string[] faults = [.. findFaults(host.World)];
        Assert.That(faults, Is.Empty, string.Join('\n', faults));
    }

    /// <summary>Lessons are read by those who know nothing yet.</summary>
    [Test]
    public void lessonsAreEasyToRead()
    {
        using var host = open("window/box");
        // Called only to get the guide's bubble. The test then writes the text of each step into
        // that one label, without playing the lessons.
        UITutorialManager.create(eTutorialType.None);
        host.Run(0.1f);
        Label bubble = host.World.FindComponents<Label>(includeInactive: true).Single(static label => label.Owner is { Name: "Text", Parent.Name: "Guide" });
        var faults = new List<string>();
        foreach (eLanguage language in GameLanguage.all)
        {
            GameLanguage.use(language);
            GameTableHelper.instance.reloadTexts();
            foreach (TutorialRow step in GameTableHelper.instance.getRowList<TutorialRow>(eTable.Tutorial).Where(static step => step.npcTextId > 0))
            {
                bubble.Text = StringHelper.get(step.npcTextId);
                var layout = bubble.Layout;
                if (layout.CutsWords || layout.Size.Y > bubble.Rect().Size.Y + (bubble.Size * 0.35f) || layout.Glyphs.Max(static glyph => glyph.Size) < EasyToRead)
                    faults.Add($"{language}: '{bubble.Text}' is {layout.Glyphs.Max(static glyph => glyph.Size):0.0} large, {layout.Size.Y:0} high");
            }
        }

        Assert.That(faults, Is.Empty, string.Join('\n', faults));
    }

    private static IEnumerable<string> scenes()
    {
        // The test runner asks for the cases before findScenes runs, so the assembly with the
        // scenes has to be registered here as well.
        Templates.Register(typeof(LookOptions).Assembly);
        return Templates.SceneNames.Where(static name => s_topics.Any(topic => name.StartsWith(topic, StringComparison.Ordinal))).Order();
    }

    private static HeadlessHost open(string scene)
    {
        GameLanguage.use(eLanguage.En);
        // The caller owns the host and has to dispose it.
        var host = new HeadlessHost();
        host.World.Scenes.Load(scene);
        host.Run(1f);
        return host;
    }

    private static IEnumerable<string> findFaults(World world)
    {
        // Inactive labels are left out. The faults are found only while the result is being read,
        // so callers must read it before they change the language or dispose the host.
        foreach (Label label in world.FindComponents<Label>().Where(static label => !string.IsNullOrWhiteSpace(label.Text)))
        {
            var (room, layout) = (label.Rect().Size, label.Layout);
            if (room.X <= 0f || room.Y <= 0f)
                continue;
            // A label gives at most one fault, the first that applies. Text may exceed its room by
            // 1 in width and by 35 % of the label's size in height: at size 20 that is 7. Next,
            // the largest letter must reach 12, and in a one-line label also 60 % of its size: 18
            // for size 30, but 12 for size 15. Labels set smaller than 12 are spared this second
            // check.
            if (layout.Size.X > room.X + 1f || layout.Size.Y > room.Y + (label.Size * 0.35f) || layout.CutsWords)
                yield return $"'{label.Text}' needs {layout.Size.X:0} x {layout.Size.Y:0}, has {room.X:0} x {room.Y:0} ({label.Owner.Path})";
            else if (label.Size >= Smallest && layout.Glyphs.Count > 0 && layout.Glyphs.Max(static glyph => glyph.Size) < MathF.Max(Smallest, label.IsOneLine ? label.Size * 0.6f : 0f))
                yield return $"'{label.Text}' is too small to read ({label.Owner.Path})";
            else if (findCover(label) is { } cover)
                yield return $"'{label.Text}' runs into '{cover.Name}' ({label.Owner.Path})";
        }
    }

    /// <summary>A neighbour that the letters reach.</summary>
    private static SceneObject? findCover(Label label)
    {
        if (label.Layout.Glyphs.Count == 0 || label.Owner.Parent is not { } parent)
            return null;

        var glyphs = label.Layout.Glyphs;
        // Measured from the letters and not from the label's rectangle, which may be much wider
        // than its text.
        float left = label.TextOrigin.X + glyphs.Min(static glyph => glyph.Place.X);
        float right = label.TextOrigin.X + glyphs.Max(static glyph => glyph.Place.X + (glyph.Glyph.Advance * glyph.Size));
        float top = label.TextOrigin.Y, bottom = top - label.Layout.Size.Y;
        // Label and button each have their own coordinates, so both are brought into the world's
        // before they are compared.
        var (from, to) = (label.Rect().TransformPoint(new(left, bottom, 0f)), label.Rect().TransformPoint(new(right, top, 0f)));
        return parent.Children.Where(other => other != label.Owner && other.ActiveSelf && other.Transform is RectTransform && other.GetComponent<Button>() is not null).FirstOrDefault(other =>
        {
            var rect = (RectTransform)other.Transform;
            var (low, high) = (rect.TransformPoint(new(rect.Rect.X, rect.Rect.Y, 0f)), rect.TransformPoint(new(rect.Rect.Right, rect.Rect.Top, 0f)));
            // The overlap is the smaller right edge minus the larger left one. Letters from 0 to
            // 100 and a button from 97 share 3, which is allowed; from 90 they share 10, a fault
            // if the heights overlap by more than 4 too.
            return MathF.Min(to.X, high.X) - MathF.Max(from.X, low.X) > Touch && MathF.Min(to.Y, high.Y) - MathF.Max(from.Y, low.Y) > Touch;
        });
    }

    /// <summary>All texts but the names of horses: those are hardly longer in any language.</summary>
    private static StringTable lengthened()
    {
        var texts = new StringTable();
        // Builds the table in its text form: a header line, then id, code and one column per
        // language, parted by tabs. All columns hold the same text, so the chosen language makes
        // no difference. Line breaks are written as \n because a row must stay on one line.
        texts.loadText("header\n" + string.Join('\n', GameTableHelper.instance.getTable<StringTable>(eTable.String).rows.Select(static row =>
            $"{row.id}\t{row.code}" + string.Concat(Enumerable.Repeat('\t' + (row.code.StartsWith("horse_name_", StringComparison.Ordinal) ? row.text : lengthened(row.text)), Enum.GetValues<eLanguage>().Length)))));
        return texts;
    }

    /// <summary>Each word grows by two fifths, as the words of a real language would.</summary>
    private static string lengthened(string text) => string.Join(' ', text.Replace("\n", "\\n", StringComparison.Ordinal).Split(' ').Select(static word =>
        word.Contains('{') || word.Contains('<') || word.Contains('\\') ? word : word + word[..(int)Math.Round(word.Length * 0.4)].ToLowerInvariant()));
}
