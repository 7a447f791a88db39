/*
 * Turns the content's tables and texts into the table files that the game loads, and checks them.
 * Run names the inputs and hands Make to the build as one step. Make reads the sources, writes
 * them out, then has GameTableHelper load the written files, because TableCheck compares rows as
 * the game sees them with the source lines they came from. ReadSources decides which tables there
 * are by going through GameTables.all.
 */
using Fernhoof.Base;
using Fernhoof.Start;
using MurvexHelper;

namespace Fernhoof.Content.Tables;

/// <summary>Makes the data tables: joins the texts, checks every cell and the rules between tables, encrypts.</summary>
public static class TableStep
{
    public static void Run(AssetBuild build)
    {
        string[] tables = build.ContentFiles("tables", "*.tsv");
        string[] texts = build.ContentFiles("strings", "*.tsv");
        string[] languages = build.ContentFiles("strings/languages", "*.tsv");
        // The two assemblies count as inputs because their code, too, decides what is written and
        // checked.
        string[] inputs =
        [
            .. tables,
            .. texts,
            .. languages,
            .. build.ContentFiles("fonts", "*.ttf"),
            build.ContentPath("settings/AESSettings.json"),
            build.ContentPath(SavedIds.FileName),
            typeof(GameTableHelper).Assembly.Location,
            typeof(TableStep).Assembly.Location,
        ];
        build.Step("tables", inputs, () => Make(tables, texts, languages, build));
    }

    private static void Make(string[] tables, string[] texts, string[] languages, AssetBuild build)
    {
        TextSource text = TextSource.Read(texts, languages, build);
        List<TableSource> sources = ReadSources(tables, text, build);
        // Unreadable cells must not get past here: SavedIds, for one, uses int.Parse, which throws
        // on them.
        if (build.Faults.Count > 0)
            return;

        ResourceStore.Folder = build.AssetPath("");
        Crypto crypto = AESSettings.instance.table;
        // The joined StringTable stays in the sources for the checks, while the game gets one file
        // per language, such as StringTableEn.txt.
        foreach (TableSource source in sources.Where(static source => source.Name != "StringTable").Concat(text.ToFiles()))
            build.Write($"Table/{source.Name}.txt", crypto.isEmpty() ? source.ToText() : AES.Encode(source.ToText(), crypto));

        // The checks run on what the game itself loads from the files just written.
        GameTableHelper.instance.initialize(GameTables.all);
        TableCheck.Run(sources, build);
        SavedIds.Check(sources, build);
    }

    /// <summary>The tables with their names resolved, each cell read once as the game will.</summary>
    public static List<TableSource> ReadSources(string[] tables, TextSource text, AssetBuild build)
    {
        Dictionary<string, string> files = tables.ToDictionary(file => Path.GetFileNameWithoutExtension(file));
        CellResolver resolver = new(text, build);
        List<TableSource> sources = [];
        foreach (GameTable table in GameTables.all)
        {
            if (table.key == eTable.String)
            {
                // Its rows come from the texts, so a file of that name in the tables folder is
                // left over and reported below.
                sources.Add(text.ToTable());
            }
            else if (files.Remove(table.name, out string? file))
            {
                sources.Add(resolver.Resolve(table.name, TsvFile.Read(file, build)));
                RowReader.Check(table, sources[^1], build);
            }
            else
            {
                build.Fault(new(build.ContentPath($"tables/{table.name}.tsv"), 0, 0, "This table of the game is missing."));
            }
        }

        // Each known table was taken out of the dictionary above, so only files without a table
        // remain.
        foreach (string unknown in files.Values)
            build.Fault(new(unknown, 0, 0, "The game has no such table."));

        return sources;
    }
}
