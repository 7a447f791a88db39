using SkiaSharp;
using Svg.Skia;

namespace Fernhoof.Content.Interface;

/// <summary>
/// Makes the icons that the game loads from their SVG drawings, and ships the fonts. A recorded drawing opens at once,
/// where an SVG file would have to be read and understood first.
/// </summary>
public static class InterfaceStep
{
    public static void Run(AssetBuild build)
    {
        string[] fonts = build.ContentFiles("fonts", "*");
        build.Step("fonts", fonts, () =>
        {
            Directory.CreateDirectory(build.AssetPath("fonts"));
            foreach (string font in fonts)
                File.Copy(font, build.AssetPath($"fonts/{Path.GetFileName(font)}"), overwrite: true);
        });

        string[] drawings = [.. Directory.GetFiles(build.ContentPath("icons"), "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
        build.Step("icons", drawings, () => MakeIcons(build, drawings));
    }

    private static void MakeIcons(AssetBuild build, string[] drawings)
    {
        string folder = build.AssetPath("icons");
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
        var names = new HashSet<string>(StringComparer.Ordinal);
        foreach (string drawing in drawings)
        {
            string name = Path.GetFileNameWithoutExtension(drawing);
            if (!names.Add(name))
                build.Fault(new(drawing, 0, 0, $"another icon is called '{name}'"));
            else if (MakeIcon(drawing, Path.Combine(folder, name + ".icon")) is { } fault)
                build.Fault(fault);
        }
    }

    private static ContentFault? MakeIcon(string source, string target)
    {
        using var svg = new SKSvg();
        SKPicture? picture;
        try
        {
            picture = svg.FromSvg(File.ReadAllText(source));
        }
        catch (System.Xml.XmlException error)
        {
            return new(source, error.LineNumber, error.LinePosition, error.Message);
        }
        if (picture is null || picture.CullRect.Width <= 0f || picture.CullRect.Height <= 0f)
            return new(source, 0, 0, "it holds no drawing; it needs an svg element with a viewBox");

        using var data = picture.Serialize();
        using var file = new BinaryWriter(File.Create(target));
        file.Write(picture.CullRect.Width);
        file.Write(picture.CullRect.Height);
        file.Write(data.Span);
        return null;
    }
}
