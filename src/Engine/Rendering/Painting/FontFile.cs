/*
 * Opens one font file for two libraries: Skia finds characters, measures and outlines them, and
 * HarfBuzz joins them where a script needs it. Widths and offsets are given as parts of the font
 * size, so one measurement serves all sizes. HarfBuzz is set up at the first call of Shape and
 * then kept.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;
using Engine.Canvas.Text;
using Engine.Resources;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine.Rendering.Painting;

/// <summary>A font that is open: its outlines and widths, and how its letters join.</summary>
[SuppressMessage("Reliability", "CA1001", Justification = "A font stays open until the game ends.")]
internal sealed class FontFile
{
    /// <summary>
    /// Size at which both libraries measure; results are divided by it, so a width of 560 becomes
    /// 0.56, or 11.2 pixels at size 20.
    /// </summary>
    private const int Measured = 1000;

    private readonly byte[] _content;
    private readonly SKTypeface _face;
    private readonly SKFont _ruler;
    private Font? _joins;

    public FontFile(string name)
    {
        _content = ResourceStore.ReadBytes($"fonts/{name}.ttf") ?? throw new FileNotFoundException($"The font '{name}' is missing; build the content.");
        using var data = SKData.CreateCopy(_content);
        _face = SKTypeface.FromData(data) ?? throw new InvalidDataException($"'{name}.ttf' is no font.");
        // Without hinting and with linear metrics, widths aren't fitted to the pixels of one size
        // and can be scaled to any other.
        _ruler = new SKFont(_face, Measured) { Hinting = SKFontHinting.None, LinearMetrics = true };
    }

    /// <summary>0 when it lacks the character.</summary>
    public ushort Find(int character) => _ruler.GetGlyph(character);

    public float Advance(ushort index) => _ruler.GetGlyphWidths([index])[0] / Measured;

    /// <summary>
    /// The caller disposes the path.
    /// </summary>
    public SKPath? Outline(ushort index, float size)
    {
        using var font = new SKFont(_face, size) { Hinting = SKFontHinting.None };
        return font.GetGlyphPath(index);
    }

    /// <summary>Joins characters into the shapes that readers expect: vowels before and above their consonants, ligatures.</summary>
    public void Shape(int face, ReadOnlySpan<int> characters, Span<TextShape> shapes)
    {
        // The shapes need a place for each character, since HarfBuzz numbers its clusters by the
        // index of a character in the input.
        _joins ??= OpenJoins();
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf32(characters);
        buffer.GuessSegmentProperties();
        _joins.Shape(buffer);

        var (infos, places) = (buffer.GlyphInfos, buffer.GlyphPositions);
        // A character that gets no shape of its own below counts as joined to another. If the
        // first two of three characters form one cluster, places 0 and 2 get shapes and place 1
        // keeps this.
        shapes.Fill(TextShape.Joined);
        for (int start = 0; start < infos.Length;)
        {
            int end = start;
            float advance = 0f;
            var parts = new List<TextShapePart>();
            for (; end < infos.Length && infos[end].Cluster == infos[start].Cluster; end++)
            {
                // After shaping, Codepoint holds the glyph's index in the font. Offsets are
                // counted from the start of the cluster, so the advance so far is added; the part
                // itself has none, as the whole shape carries the sum.
                parts.Add(new(new(face, (ushort)infos[end].Codepoint, 0f), new(advance + ((float)places[end].XOffset / Measured), (float)places[end].YOffset / Measured)));
                advance += (float)places[end].XAdvance / Measured;
            }
            shapes[(int)infos[start].Cluster] = new(new(face, parts[0].Glyph.Index, advance), parts);
            start = end;
        }
    }

    private Font OpenJoins()
    {
        // The shaper reads the file wherever it lies, at any time: it must never move. Blob.FromStream doesn't see to that.
        var pinned = GCHandle.Alloc(_content, GCHandleType.Pinned);
        // HarfBuzz counts references: the font holds the face and the face the blob, so disposing
        // them here only gives up our share. The bytes stay pinned because the font goes on
        // reading them.
        using var blob = new Blob(pinned.AddrOfPinnedObject(), _content.Length, MemoryMode.ReadOnly);
        using var face = new Face(blob, 0);
        var font = new Font(face);
        font.SetScale(Measured, Measured);
        return font;
    }
}
