using System.Globalization;
using System.Text.RegularExpressions;
using MurvexHelper;

namespace Fernhoof.Content.Tables;

/// <summary>All texts of the game, joined from the files of its areas.</summary>
public sealed partial class TextSource
{
    private const int FirstLanguageCell = 2;
    private static readonly eLanguage[] s_languages = Enum.GetValues<eLanguage>();

    private readonly SortedDictionary<int, (TsvFile File, TsvLine Line, string[] Texts)> _texts = [];
    private readonly Dictionary<string, int> _idsByCode = new(StringComparer.Ordinal);

    public static TextSource Read(IEnumerable<string> paths, AssetBuild build)
    {
        TextSource source = new();
        foreach (string path in paths)
        {
            TsvFile file = TsvFile.Read(path, build);
            List<eLanguage> languages = ReadLanguages(file, build);
            foreach (TsvLine line in file.Lines)
                source.Add(file, line, languages, build);
        }

        return source;
    }

    public bool TryGetId(string code, out int id) => _idsByCode.TryGetValue(code, out id);

    /// <summary>The table that the game reads. A text that a language lacks is given in English.</summary>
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

        string[] texts = new string[s_languages.Length];
        for (int i = 0; i < languages.Count; i++)
            texts[(int)languages[i]] = line.Cells[FirstLanguageCell + i];

        string english = texts[(int)eLanguage.En] ?? "";
        if (english.Length == 0)
            build.Fault(file.Fault(line, 0, $"'{line.Cells[1]}' has no English text."));

        for (int i = 0; i < languages.Count; i++)
        {
            string text = line.Cells[FirstLanguageCell + i];
            if (text.Length > 0 && !Placeholders(text).SetEquals(Placeholders(english)))
                build.Fault(file.Fault(line, FirstLanguageCell + i, $"The text '{text}' and the English one '{english}' fill in different things."));
        }

        for (int i = 0; i < texts.Length; i++)
        {
            if (string.IsNullOrEmpty(texts[i]))
                texts[i] = english;
        }

        if (!_texts.TryAdd(id, (file, line, texts)))
            build.Fault(file.Fault(line, 0, $"The id {id} is taken by '{_texts[id].Line.Cells[1]}' ({Path.GetFileName(_texts[id].File.Path)})."));

        if (!_idsByCode.TryAdd(line.Cells[1], id))
            build.Fault(file.Fault(line, 1, $"The code '{line.Cells[1]}' is taken by the text {_idsByCode[line.Cells[1]]}."));
    }

    private static HashSet<string> Placeholders(string text) =>
        [.. PlaceholderPattern().Matches(text).Select(match => match.Groups[1].Value)];

    [GeneratedRegex(@"\{(\d+)[^}]*\}")]
    private static partial Regex PlaceholderPattern();
}
