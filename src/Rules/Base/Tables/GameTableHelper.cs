using System.Globalization;
using System.Text;

namespace Fernhoof.Base;

/// <summary>All data tables of the game, and what the rest of the game asks them most.</summary>
public class GameTableHelper : TableHelper<GameTableHelper>
{
    private readonly TextOrigins m_origins = new();
    private IReadOnlyList<GameTable> m_files = [];

    /// <summary>False while the game starts: there are no texts yet either.</summary>
    public static bool isReady => !isNullInstance() && instance.tableCount > 0;

    public T getTable<T>(eTable key) where T : class => getTable<T>((int)key);

    public T? getRow<T>(eTable key, int row) where T : TableRow => getRow<T>((int)key, row);

    /// <summary>Loads these tables.</summary>
    public void initialize(IReadOnlyList<GameTable> files)
    {
        m_files = files;
        initialize();
    }

    /// <summary>All rows of a table in the order of its file.</summary>
    public IReadOnlyList<T> getRowList<T>(eTable key) where T : TableRow, new() => getTable<Table<T>>(key).rows;

    /// <summary>The path of a resource; null when there is no such resource.</summary>
    public string? getResourcePath(int resourceId) => getPath(resourceId, "");

    /// <summary>The same with a number after the file name, as the files of a series have it.</summary>
    public string? getResourcePathNumbering(int resourceId, int number) =>
        getPath(resourceId, number.ToString(CultureInfo.InvariantCulture));

    public string? getResourceName(int resourceId) => getResourceRow(resourceId)?.filename;

    public string? getResourceDefaultPath() => getRow<PathRow>(eTable.Path, 1)?.path;

    /// <summary>The text of an id; the id itself when there is none.</summary>
    public string getString(int stringId)
    {
        if (Logx.isActive)
            Logx.assert(stringId > 0, "Invalid string id {0}", stringId);

        return getRow<StringRow>(eTable.String, stringId)?.text ?? stringId.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The text of a code; the code itself when there is none.</summary>
    public string getString(string? code)
    {
        if (string.IsNullOrEmpty(code))
            return "";

        return getTable<StringTable>(eTable.String).findString(code)?.text ?? code;
    }

    public string getString(string? code, params object?[] args) => format(getString(code), args);

    public string getString(int stringId, params object?[] args) => format(getString(stringId), args);

    /// <summary>What is written here says the same as this text of the table, and changes its language with it.</summary>
    public void setOrigin(string shown, string text)
    {
        if (!ReferenceEquals(shown, text))
            m_origins.add(shown, text, []);
    }

    /// <summary>Loads the texts of the language that is now chosen. The answer turns texts of the old one into it.</summary>
    public Func<string, string> reloadTexts()
    {
        var texts = new StringTable();
        texts.load(m_files.First(static table => table.key == eTable.String).path, AESSettings.instance.table);
        return replaceTexts(texts);
    }

    /// <inheritdoc cref="reloadTexts"/>
    public Func<string, string> replaceTexts(StringTable texts)
    {
        var old = getTable<StringTable>(eTable.String);
        add((int)eTable.String, texts);
        return m_origins.translator(old, texts, format);
    }

    public ItemRow? getItemRow(eItem _, int itemId) => getRow<ItemRow>(eTable.Item, itemId);

    public T? getConstantValue<T>(eConstantId id) where T : IParsable<T> =>
        getRow<ConstantRow>(eTable.Constant, (int)id) is { } row ? row.getValue<T>() : default;

    /// <summary>The player level that opens mating.</summary>
    public int getMateOpenPlayerLevel() =>
        getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.mateOpenPlayerLevel ?? 0;

    /// <summary>Closes a text with the key alone, so equal texts look equal. Not meant for anything secret.</summary>
    public static string Encrypt(string text) => AES.Encode(text, keyOnly);

    public static string Decrypt(string text) => AES.Decode(text, keyOnly);

    private static Crypto keyOnly
    {
        get
        {
            byte[] key = new byte[16];
            byte[] text = Encoding.UTF8.GetBytes(AESSettings.instance.table.key ?? "");
            text.AsSpan(0, Math.Min(text.Length, key.Length)).CopyTo(key);
            string code = Convert.ToBase64String(key);
            return new Crypto(code, code);
        }
    }

    protected override void load()
    {
        if (m_files.Count == 0)
            throw new InvalidOperationException("Which tables? Call initialize with the list of them.");

        foreach (GameTable table in m_files)
        {
            ITable loaded = table.create();
            loaded.load(table.path, AESSettings.instance.table);
            add((int)table.key, loaded);
            if (loaded.rowCount == 0)
                Log.Error($"The table '{table.name}' has no rows. It is missing, damaged, or was closed with another key.");
        }
    }

    private ResourceRow? getResourceRow(int resourceId)
    {
        if (Logx.isActive)
            Logx.assert(resourceId > 0, "Invalid resource id {0}", resourceId);

        return getRow<ResourceRow>(eTable.Resource, resourceId);
    }

    private string? getPath(int resourceId, string number)
    {
        ResourceRow? resource = getResourceRow(resourceId);
        if (resource == null || resource.pathId <= 0)
            return resource?.filename;

        string folder = getRow<PathRow>(eTable.Path, resource.pathId)?.path ?? "";
        string name = resource.filename + number;
        return folder.Length == 0 ? name : $"{folder}/{name}";
    }

    // A translation with a wrong placeholder must not close the window that shows it.
    private string format(string text, object?[] args)
    {
        try
        {
            string result = string.Format(new PluralForms(LanguageHelper.language), text, args);
            m_origins.add(result, text, args);
            return result;
        }
        catch (FormatException e)
        {
            Log.Warning($"'{text}' does not take {args.Length} values: {e.Message}");
            return text;
        }
    }
}
