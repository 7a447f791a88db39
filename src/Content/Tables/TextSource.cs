using System.Globalization;
using System.Text.RegularExpressions;
using MurvexHelper;

namespace Fernhoof.Content.Tables;

/// <summary>
/// All texts of the game, joined from the files of its areas, which hold English and Korean, and one file for each
/// other language.
/// </summary>
public sealed partial class TextSource
{
    private const int FirstLanguageCell = 2;
    private static readonly eLanguage[] s_languages = Enum.GetValues<eLanguage>();

    private readonly SortedDictionary<int, Entry> _texts = [];
    private readonly Dictionary<string, int> _idsByCode = new(StringComparer.Ordinal);
    private readonly List<string> _untranslated = [];

    /// <param name="paths">Files with a column for each of their languages.</param>
    /// <param name="languagePaths">Files of codes and texts, named after their language.</param>
    /// <param name="build">Told of every fault.</param>
    public static TextSource Read(IEnumerable<string> paths, IEnumerable<string> languagePaths, AssetBuild build)
    {
        TextSource source = new();
        foreach (string path in paths)
        {
            TsvFile file = TsvFile.Read(path, build);
            List<eLanguage> languages = ReadLanguages(file, build);
            foreach (TsvLine line in file.Lines)
                source.Add(file, line, languages, build);
        }

        foreach (string path in languagePaths)
            source.AddLanguage(path, build);
        source.FillReferences(build);
        source.CheckFonts(build);
        source.FillGaps(build);
        return source;
    }

    /// <summary>
    /// Language and code of each text that the game shows in English meanwhile. The build passes over them, so that somebody
    /// who tries something out can begin with English; a test does not.
    /// </summary>
    public IReadOnlyList<string> Untranslated => _untranslated;

    public bool TryGetId(string code, out int id) => _idsByCode.TryGetValue(code, out id);

    /// <summary>The files that the game reads, one for each language: the columns of the others are empty.</summary>
    public IEnumerable<TableSource> ToFiles()
    {
        TableSource table = ToTable();
        return s_languages.Select(language => table with
        {
            Name = table.Name + language,
            Rows = [.. table.Rows.Select(row => row with { Cells = [.. row.Cells.Select((cell, i) => i < FirstLanguageCell || i == FirstLanguageCell + (int)language ? cell : "")] })],
        });
    }

    /// <summary>All languages in one table. A text that a language lacks is given in English.</summary>
    public TableSource ToTable()
    {
        List<SourceRow> rows = [.. _texts.Select(text => new SourceRow(
            text.Value.File,
            text.Value.Line,
            [text.Key.ToString(CultureInfo.InvariantCulture), text.Value.Line.Cells[1], .. text.Value.Texts]))];
        return new("StringTable", ["id", "code", .. s_languages.Select(language => language.ToString())], rows);
    }

    private static List<eLanguage> ReadLanguages(TsvFile file, AssetBuild build)
    {
        List<eLanguage> languages = [];
        foreach (string name in file.Header.Skip(FirstLanguageCell))
        {
            if (!Enum.TryParse(name == "Ko" ? nameof(eLanguage.Kr) : name, out eLanguage language))
                build.Fault(new(file.Path, 1, 0, $"'{name}' is no language of the game."));

            languages.Add(language);
        }

        return languages;
    }

    private void Add(TsvFile file, TsvLine line, List<eLanguage> languages, AssetBuild build)
    {
        if (!int.TryParse(line.Cells[0], CultureInfo.InvariantCulture, out int id))
        {
            build.Fault(file.Fault(line, 0, $"'{line.Cells[0]}' is no id."));
            return;
        }

        if (!_texts.TryAdd(id, new(file, line)))
            build.Fault(file.Fault(line, 0, $"The id {id} is taken by '{_texts[id].Line.Cells[1]}' ({Path.GetFileName(_texts[id].File.Path)})."));

        if (!_idsByCode.TryAdd(line.Cells[1], id))
            build.Fault(file.Fault(line, 1, $"The code '{line.Cells[1]}' is taken by the text {_idsByCode[line.Cells[1]]}."));

        Entry entry = _texts[id];
        entry.Texts[(int)eLanguage.En] = line.Cells[FirstLanguageCell + languages.IndexOf(eLanguage.En)];
        for (int i = 0; i < languages.Count; i++)
            Set(entry, languages[i], file, line, FirstLanguageCell + i, build);
    }

    private void AddLanguage(string path, AssetBuild build)
    {
        if (!Enum.TryParse(Path.GetFileNameWithoutExtension(path), out eLanguage language))
        {
            build.Fault(new(path, 0, 0, $"The file is named after no language of the game: {string.Join(", ", s_languages)}."));
            return;
        }

        TsvFile file = TsvFile.Read(path, build);
        foreach (TsvLine line in file.Lines)
        {
            if (!TryGetId(line.Cells[0], out int id))
                build.Fault(file.Fault(line, 0, $"There is no text '{line.Cells[0]}'."));
            else if (_texts[id].Texts[(int)language].Length > 0)
                build.Fault(file.Fault(line, 0, $"'{line.Cells[0]}' is translated already."));
            else
                Set(_texts[id], language, file, line, 1, build);
        }
    }

    private static void Set(Entry entry, eLanguage language, TsvFile file, TsvLine line, int cell, AssetBuild build)
    {
        string text = line.Cells[cell];
        entry.Texts[(int)language] = text;
        if (text.Length > 0 && TextCheck.FindFault(language, text, entry.Texts[(int)eLanguage.En]) is { } fault)
            build.Fault(file.Fault(line, cell, fault));
    }

    /// <summary>A text that names a button holds its code in braces, and so the button's own text.</summary>
    private void FillReferences(AssetBuild build)
    {
        foreach (Entry entry in _texts.Values)
        {
            for (int i = 0; i < entry.Texts.Length; i++)
                entry.Texts[i] = ReferencePattern().Replace(entry.Texts[i], reference => Find(reference.Groups[1].Value, i));

            string Find(string code, int language)
            {
                if (TryGetId(code, out int id))
                    return _texts[id].Texts[language];
                build.Fault(entry.File.Fault(entry.Line, 1, $"There is no text '{code}' that '{entry.Line.Cells[1]}' could name."));
                return code;
            }
        }
    }

    [GeneratedRegex(@"\{([a-z]\w+)\}")]
    private static partial Regex ReferencePattern();

    private void CheckFonts(AssetBuild build)
    {
        if (build.ContentFiles("fonts", "*.ttf").Length == 0)
            return;

        TextFonts fonts = new(build);
        foreach (Entry entry in _texts.Values)
        {
            foreach (eLanguage language in s_languages)
            {
                if (fonts.FindMissing(language, entry.Texts[(int)language]) is { Length: > 0 } missing)
                    build.Fault(entry.File.Fault(entry.Line, 1, $"No font has '{missing}' for '{entry.Line.Cells[1]}' in {language}. tools/fonts adds it."));
            }
        }
    }

    private void FillGaps(AssetBuild build)
    {
        foreach (Entry entry in _texts.Values)
        {
            foreach (eLanguage language in s_languages.Where(language => entry.Texts[(int)language].Length == 0))
            {
                if (language == eLanguage.En)
                    build.Fault(entry.File.Fault(entry.Line, FirstLanguageCell, $"'{entry.Line.Cells[1]}' has no English text."));
                _untranslated.Add($"{language} {entry.Line.Cells[1]}");
                entry.Texts[(int)language] = entry.Texts[(int)eLanguage.En];
            }

            // Horses keep their names in saved games, and players change them letter by letter.
            if (!entry.Line.Cells[1].StartsWith("horse_name_", StringComparison.Ordinal))
                entry.Texts[(int)eLanguage.Th] = ThaiWords.Mark(entry.Texts[(int)eLanguage.Th]);
        }
    }

    /// <summary>A text with the place where it is defined.</summary>
    private sealed record Entry(TsvFile File, TsvLine Line)
    {
        public string[] Texts { get; } = [.. s_languages.Select(static _ => "")];
    }
}
