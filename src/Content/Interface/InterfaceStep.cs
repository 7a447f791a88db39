/*
 * Runs two build steps, each skipped by AssetBuild.Step while its source files are unchanged: one
 * copies the fonts, the other turns drawings into icons. For the icons, SVG files are read into a
 * dictionary by name, the .tsv files add altered copies to it, and only then is everything in it
 * saved. Mistakes are gathered as faults while the work goes on, so one run can report several.
 */
namespace Fernhoof.Content.Interface;

/// <summary>Makes the icons that the game loads from their SVG drawings, and ships the fonts.</summary>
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

        // Sorted because the step's fingerprint depends on the order, and so does which of two
        // drawings with the same name is kept.
        string[] sources = [.. Directory.GetFiles(build.ContentPath("icons"), "*.*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)];
        build.Step("icons", sources, () => MakeIcons(build, sources));
    }

    private static void MakeIcons(AssetBuild build, string[] sources)
    {
        string folder = build.AssetPath("icons");
        // Emptied first, or icons whose drawing was removed or renamed would stay.
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);

        var drawings = new Dictionary<string, IconDrawing>(StringComparer.Ordinal);
        foreach (string source in sources.Where(static file => file.EndsWith(".svg", StringComparison.Ordinal)))
        {
            var drawing = IconDrawing.Read(source, build.Fault);
            if (drawing is not null && !drawings.TryAdd(drawing.Name, drawing))
                build.Fault(new(source, 0, 0, $"another icon is called '{drawing.Name}'"));
        }
        foreach (string source in sources.Where(static file => file.EndsWith(".tsv", StringComparison.Ordinal)))
            AddVariants(build, source, drawings);
        foreach (var drawing in drawings.Values)
            drawing.Save(Path.Combine(folder, drawing.Name + ".icon"), build.Fault);
    }

    /// <summary>Lines of: name, drawing it is made from, changes. See the README of the content.</summary>
    private static void AddVariants(AssetBuild build, string source, Dictionary<string, IconDrawing> drawings)
    {
        string[] lines = File.ReadAllLines(source);
        // The first line is never read as a variant. Index i is line i + 1 in a fault.
        for (int i = 1; i < lines.Length; i++)
        {
            if (lines[i].Length == 0 || lines[i][0] == '#')
                continue;
            string[] cells = lines[i].Split('\t');
            string? fault;
            // A variant joins the same dictionary, so later lines can build on it. A missing third
            // cell means no changes, and a fault from With wins over a duplicate name.
            if (cells.Length < 2 || !drawings.TryGetValue(cells[1], out var original))
                fault = $"there is no drawing '{cells.ElementAtOrDefault(1)}'";
            else if (!drawings.TryAdd(cells[0], original.With(cells[0], cells.ElementAtOrDefault(2) ?? "", out fault)) && fault is null)
                fault = $"another icon is called '{cells[0]}'";
            if (fault is not null)
                build.Fault(new(source, i + 1, 0, fault));
        }
    }
}
