using System.Xml;
using System.Xml.Linq;
using Svg.Skia;

namespace Fernhoof.Content.Interface;

/// <summary>An SVG drawing on its way to an icon.</summary>
public sealed class IconDrawing
{
    private readonly string _source;
    private readonly string _svg;

    private IconDrawing(string name, string source, string svg) => (Name, _source, _svg) = (name, source, svg);

    public string Name { get; }

    /// <summary>Null, and a fault, for a file that is no XML.</summary>
    public static IconDrawing? Read(string file, Action<ContentFault> fault)
    {
        string svg = File.ReadAllText(file);
        try
        {
            _ = XDocument.Parse(svg);
            return new(Path.GetFileNameWithoutExtension(file), file, svg);
        }
        catch (XmlException error)
        {
            fault(new(file, error.LineNumber, error.LinePosition, error.Message));
            return null;
        }
    }

    /// <summary>
    /// The same drawing with changes, parted by spaces: <c>#aabbcc=#ddeeff</c> gives another colour, <c>-part</c> takes the
    /// element with that id out, <c>+part</c> shows one that is hidden by display="none".
    /// </summary>
    public IconDrawing With(string name, string changes, out string? fault)
    {
        fault = null;
        var document = XDocument.Parse(_svg);
        var colors = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (string change in changes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (change[0] == '#' && change.Split('=') is [var from, var to])
            {
                if (!_svg.Contains(from, StringComparison.OrdinalIgnoreCase))
                    fault = $"'{Name}' has no colour {from}";
                colors[from] = to;
                continue;
            }
            var part = document.Descendants().FirstOrDefault(element => element.Attribute("id")?.Value == change[1..]);
            if (part is null || change[0] is not ('-' or '+'))
                fault = $"'{change}' is no change that '{Name}' allows";
            else if (change[0] == '-')
                part.Remove();
            else
                part.SetAttributeValue("display", null);
        }
        // All at once, so that two colours may change places.
        foreach (var attribute in document.Descendants().Attributes())
        {
            if (colors.TryGetValue(attribute.Value, out string? color))
                attribute.Value = color;
        }
        return new(name, _source, document.ToString(SaveOptions.DisableFormatting));
    }

    /// <summary>Records the drawing. The game opens a record at once, where an SVG file would have to be understood first.</summary>
    public void Save(string target, Action<ContentFault> fault)
    {
        using var svg = new SKSvg();
        if (svg.FromSvg(_svg) is not { CullRect: { Width: > 0f, Height: > 0f } area } picture)
        {
            fault(new(_source, 0, 0, "it holds no drawing; it needs an svg element with a viewBox"));
            return;
        }
        using var data = picture.Serialize();
        using var file = new BinaryWriter(File.Create(target));
        file.Write(area.Width);
        file.Write(area.Height);
        file.Write(data.Span);
    }
}
