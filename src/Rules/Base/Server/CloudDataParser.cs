using System.Globalization;
using System.Text;
using Engine.Hosting;

namespace MurvexHelper;

/// <summary>The whole saved game as one text: databases and flags. Where it is kept is up to the caller.</summary>
public static class CloudDataParser
{
    public static string getData()
    {
        Crypto crypto = AESSettings.instance.db;
        return JsonHelper.toJson(new Data
        {
            version = AppInfo.Version,
            savedAt = Clock.Current.Moment.ToString("O", CultureInfo.InvariantCulture),
            db = LocalServer.instance.getCloudData(crypto),
            prefs = PlayerPrefsHelper.instance.getCloudData(crypto),
        });
    }

    /// <summary>
    /// Puts a copy in the place of the saved game, whatever version made it. False, with nothing changed, when any part
    /// of it can't be read or stored.
    /// </summary>
    public static bool setData(string cryptData)
    {
        Crypto crypto = AESSettings.instance.db;
        PlayerPrefsHelper prefs = PlayerPrefsHelper.instance;
        if (JsonHelper.fromJson<Data>(cryptData) is not { } data || !prefs.isCloudData(data.prefs, crypto))
            return false;

        PreferenceStore.Current.KeepCopy();
        // The flags first: the databases' write then stores both in one piece.
        string before = prefs.getCloudData(crypto);
        prefs.setCloudData(data.prefs, crypto);
        if (LocalServer.instance.setCloudData(data.db, crypto, findMoment(data)))
            return true;

        prefs.setCloudData(before, crypto);
        return false;
    }

    public static byte[] getCloudByteData() => Encoding.UTF8.GetBytes(getData());

    /// <inheritdoc cref="setData"/>
    public static bool setCloudByteData(byte[]? cloudData) =>
        cloudData is not null && setData(Encoding.UTF8.GetString(cloudData));

    private static DateTimeOffset? findMoment(Data data) =>
        DateTimeOffset.TryParse(data.savedAt, CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment) ? moment : null;

    public class Data
    {
        /// <summary>Of the game that made it; for people.</summary>
        public string version = "";

        /// <summary>The times in the databases are of this moment. Empty in copies made by the first versions.</summary>
        public string savedAt = "";

        public string db = "";
        public string prefs = "";
    }
}
