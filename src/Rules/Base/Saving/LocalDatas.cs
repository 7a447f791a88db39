namespace MurvexHelper;

/// <summary>One named text of <see cref="LocalDatas"/>.</summary>
public class LocalData
{
    public string name = "";
    public string data = "";
}

/// <summary>Records by name in one text, which can be put back into the stored preferences.</summary>
public class LocalDatas
{
    public List<LocalData> datas = [];

    public static string toJson(LocalDatas localDatas, Crypto crypto) => JsonHelper.toJson(localDatas, crypto);

    /// <summary>
    /// Sets a preference for each record; the caller decides when they are written to disk. False, with nothing changed,
    /// for a text that does not read.
    /// </summary>
    public static bool fromJson(string localData, Crypto crypto)
    {
        if (JsonHelper.fromJson<LocalDatas>(localData, crypto) is not { } read)
            return false;

        foreach (LocalData entry in read.datas)
            PreferenceStore.Current.SetString(entry.name, entry.data);
        return true;
    }

    /// <summary>The record is kept in a form that people can read.</summary>
    public void add(string name, object obj) =>
        datas.Add(new LocalData { name = name, data = RecordSerializer.ToJson(obj, isIndented: true) });
}
