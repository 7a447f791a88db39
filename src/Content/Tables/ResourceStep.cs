/*
 * Compares the names written in the tables with the assets that were built and with the marks in
 * the source code. Run first gathers all known names into one set, then CheckResources follows the
 * path and resource tables through it, and the local Check tests single columns. What is not found
 * becomes a fault of the build. The model files and asset folders must exist before Run is called.
 */
using System.Text.RegularExpressions;

namespace Fernhoof.Content.Tables;

/// <summary>Finds the names in the tables that nothing goes by. It comes last, when all other assets are made.</summary>
public static partial class ResourceStep
{
    private const string Icons = "UI/Icon/";

    /// <summary>The folder of things that the game knows by name only.</summary>
    private const string NotMade = "None";

    /// <param name="build">The build of the content.</param>
    /// <param name="code">The folder of all code: windows and scenes have names too.</param>
    public static void Run(AssetBuild build, string code)
    {
        // Earlier faults may mean that assets are missing, and the steps below would fail on them
        // or report the same trouble again.
        if (build.Faults.Count > 0)
            return;

        // Names carry their folder but no extension, as the tables write them: a file horn.wav in
        // Sound is known as Sound/horn.
        HashSet<string> names = [.. FindFiles(build, "icons", Icons), .. FindFiles(build, "Sound", "Sound/"), .. FindFiles(build, "Texture", "Texture/"), .. FindTemplates(code)];
        ModelFile horse = ModelFile.Load(build.AssetPath("models/horse.model"));
        ModelFile chest = ModelFile.Load(build.AssetPath("models/chest.model"));
        names.UnionWith(horse.Looks.Concat(chest.Looks).Select(static look => look.Name));
        HashSet<string> clips = [.. horse.Clips.Select(static clip => clip.Name)];

        CheckResources(build, names);
        Check("HorseAnimationTable", "clipName", clips.Contains, "The horse model has no clip");
        Check("MultiBotProfileTable", "avatarName", name => names.Contains(Icons + name), "There is no icon");
        Check("MultiBotProfileTable", "country", name => names.Contains(Icons + name), "There is no icon of a flag");

        void Check(string table, string column, Func<string, bool> isKnown, string fault)
        {
            TsvFile file = Read(build, table);
            int cell = Find(file, column);
            foreach (TsvLine line in file.Lines.Where(line => !isKnown(line.Cells[cell])))
                build.Fault(file.Fault(line, cell, $"{fault} '{line.Cells[cell]}' ({column})."));
        }
    }

    private static void CheckResources(AssetBuild build, HashSet<string> names)
    {
        TsvFile paths = Read(build, "PathTable"), resources = Read(build, "ResourceTable");
        int path = Find(paths, "path"), filename = Find(resources, "filename"), pathId = Find(resources, "pathId");
        Dictionary<string, string> folders = [];
        foreach (TsvLine line in paths.Lines)
        {
            // The slash in the comparison below makes the whole folder name count: Sound/Horse is
            // not taken as found because of a name like Sound/HorseBell.
            string folder = line.Cells[path];
            if (folder == NotMade || names.Any(name => name.StartsWith(folder + "/", StringComparison.Ordinal)))
                folders.Add(line.Cells[0], folder);
            else
                build.Fault(paths.Fault(line, path, $"Nothing is in a folder '{folder}' (path)."));
        }

        foreach (TsvLine line in resources.Lines)
        {
            string folder = "";
            // A resource whose folder was reported above is passed over, so that one bad folder
            // does not bring a fault for each resource in it.
            if (line.Cells[pathId] != "0" && !folders.TryGetValue(line.Cells[pathId], out folder!))
                continue;

            // With pathId 0 the folder stays empty and the filename must be the full name by
            // itself.
            string name = folder.Length == 0 ? line.Cells[filename] : $"{folder}/{line.Cells[filename]}";
            if (folder != NotMade && !names.Contains(name))
                build.Fault(resources.Fault(line, filename, $"There is no '{name}' (filename)."));
        }
    }

    private static TsvFile Read(AssetBuild build, string table) => TsvFile.Read(build.ContentPath($"tables/{table}.tsv"), build);

    /// <summary>
    /// Callers use the result as an index into the cells, so the column must be in the header;
    /// IndexOf gives -1 for one that is not.
    /// </summary>
    private static int Find(TsvFile file, string column) => file.Header.ToList().IndexOf(column);

    private static IEnumerable<string> FindFiles(AssetBuild build, string folder, string prefix) =>
        Directory.GetFiles(build.AssetPath(folder)).Select(file => prefix + Path.GetFileNameWithoutExtension(file));

    // The builder does not refer to the game, so it looks for the marks in its source.
    private static IEnumerable<string> FindTemplates(string code) =>
        from file in Directory.EnumerateFiles(code, "*.cs", SearchOption.AllDirectories)
        from Match mark in TemplateMark().Matches(File.ReadAllText(file))
        select mark.Groups[1].Value;

    /// <summary>
    /// Group 1 is the text between the quotes, and it must be the only argument of the mark.
    /// </summary>
    [GeneratedRegex("""\[(?:Template|SceneSource)\("([^"]+)"\)""")]
    private static partial Regex TemplateMark();
}
