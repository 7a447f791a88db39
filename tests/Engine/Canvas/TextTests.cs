/*
 * Checks how text becomes glyphs and lines: markup, line breaks, balanced centring, shrinking and
 * the choice of a font. Most tests call TextLayout.Create directly, while the shrinking one goes
 * through a Label in a shown canvas. Widths are measured from the loaded font first, so that few
 * numbers depend on its shapes.
 */
using System.Text;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Canvas.Text;
using Engine.Maths;
using Engine.Objects;

namespace Fernhoof.Tests.Engine.Canvas;

public class TextTests : CanvasFixture
{
    [Test]
    public void MarkupNestsAndUnknownTagsStayText()
    {
        var glyphs = TextLayout.Create("a<color=#ff0000>b<size=40>c<color=blue>d</color></size>e</color>f<x>", FontWeight.Bold, 20f).Glyphs;
        // A closing tag returns to the colour around it, so 'e' is red again after the blue 'd'.
        // The unknown tag adds its three characters as plain glyphs, which makes nine.
        Assert.That(glyphs.Select(static glyph => glyph.Color), Is.EqualTo(new Color?[] { null, Color.Red, Color.Red, Color.Blue, Color.Red, null, null, null, null }));
        Assert.That(glyphs.Select(static glyph => glyph.Size), Is.EqualTo(new[] { 20f, 20f, 40f, 40f, 20f, 20f, 20f, 20f, 20f }));
    }

    [TestCase("one two three", 7.5f, 2)]
    [TestCase("one two\nthree", 100f, 2)]
    [TestCase("nnnnnnnnnnnn", 5f, 3)]
    [TestCase("春夏秋冬春夏秋冬", 4.5f, 2)]
    [TestCase("", 4f, 1)]
    public void LinesBreakWhereReadersExpectIt(string text, float widthInLetters, int lines)
    {
        var letter = text.Any(static c => c > 0x3000) ? "春" : "n";
        // Twelve letters at a width of 5 break inside the word into 5, 5 and 2. Eight Chinese
        // characters at 4.5 break into 4 and 4 without any space.
        float width = TextLayout.Create(letter, FontWeight.Bold, 20f).Size.X * widthInLetters;
        var layout = TextLayout.Create(text, FontWeight.Bold, 20f, width);
        Assert.That(layout.LineCount, Is.EqualTo(lines));
        Assert.That(layout.Size.X, Is.LessThanOrEqualTo(width + 0.01f));
    }

    [Test]
    public void CentredTextsLeaveNoWordBehind()
    {
        const string Text = "Speed is how fast a horse runs when nothing holds it back.";
        // Slightly too narrow for one line, so breaking as late as possible leaves a short rest on
        // the second. Centred text must share the words out evenly without needing more lines.
        float width = TextLayout.Create(Text, FontWeight.Bold, 20f).Size.X * 0.95f;
        TextLayout left = TextLayout.Create(Text, FontWeight.Bold, 20f, width), centred = TextLayout.Create(Text, FontWeight.Bold, 20f, width, 0.5f);
        Assert.That(centred.LineCount, Is.EqualTo(left.LineCount));
        Assert.That(left.Size.X, Is.GreaterThan(width * 0.85f));
        Assert.That(centred.Size.X, Is.LessThan(width * 0.7f));
    }

    [Test]
    public void LongTextsShrinkUntilTheyFit()
    {
        var label = new Label { Text = "Geschwindigkeitsbegrenzung", Size = 30f };
        Show(new SceneObject("Name", RectTransform.At(Anchor.Center, 0f, 0f, 200f, 40f)) { Components = [label] });
        // The preferred size is that of the unshrunk text, and only the layout is fitted to the
        // width of 200.
        Assert.That(label.PreferredSize.X, Is.GreaterThan(300f));
        Assert.That(label.Layout.Size.X, Is.InRange(185f, 200.5f));
    }

    [Test]
    public void CharactersComeFromTheFirstFontThatHasThem()
    {
        var latin = Fonts.Current.Find(FontWeight.Bold, new Rune('a'));
        var cyrillic = Fonts.Current.Find(FontWeight.Bold, new Rune('ж'));
        var hangul = Fonts.Current.Find(FontWeight.Bold, new Rune('말'));
        Assert.That(cyrillic.Face, Is.EqualTo(latin.Face));
        Assert.That(hangul.Face, Is.Not.EqualTo(latin.Face));
        // Index 0 is the sign for a missing character in common font formats, so another value
        // shows that the font really has this one.
        Assert.That(hangul.Index, Is.Not.Zero);
    }
}
