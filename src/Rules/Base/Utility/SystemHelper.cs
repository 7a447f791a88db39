using System.Globalization;
using Engine.Hosting;

namespace MurvexHelper;

/// <summary>Small help with texts, lists, enumerations and the desktop.</summary>
public static class SystemHelper
{
    /// <summary>The services of the game can be reached. Those of this edition live inside it.</summary>
    public static bool isInternetReachable() => !DebugSettings.instance.services.isOffline;

    /// <summary>The store page of a program; empty while the game is in no store.</summary>
    public static string getMarketUrl(string packageName)
    {
        string host = GameSettings.instance.versionCheck.storeHost;
        return host.Length == 0 ? "" : $"{host}/store/apps/details?id={Uri.EscapeDataString(packageName)}";
    }

    public static void openMarket(string packageName) => openUrl(getMarketUrl(packageName));

    /// <summary>Opens a web page or mail outside the game; any other kind of link is refused.</summary>
    public static void openUrl(string url)
    {
        if (!Desktop.OpenLink(url))
            Log.Warning($"'{url}' was not opened.");
    }

    public static void sendExceptionMail(string body, string mailAddress, string? data) =>
        Mail.send(mailAddress, $"{AppInfo.Name}({AppInfo.Version}) exception", body, data);

    /// <summary>Cuts at every delimiter and keeps empty pieces.</summary>
    public static List<string> fsplit(string? text, char delim)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(text), "src is null");
        return [.. (text ?? "").Split(delim)];
    }

    public static List<string> fsplit(string? text, string delim)
    {
        if (Logx.isActive)
            Logx.assert(!string.IsNullOrEmpty(delim), "delim is null");
        return fsplit(text, [delim]);
    }

    /// <summary>
    /// Cuts at the first delimiter of the list that occurs anywhere in the rest of the text, and goes on one character
    /// behind the cut, however long the delimiter is. So the lines of a text with two-character line ends begin with
    /// the second of these characters.
    /// </summary>
    public static List<string> fsplit(string? text, string[] delims)
    {
        if (Logx.isActive)
        {
            Logx.assert(!string.IsNullOrEmpty(text), "src is null");
            Logx.assert(delims is not null, "delims is null");
        }

        text ??= "";
        var pieces = new List<string>();
        int cursor = 0;
        foreach (string delim in delims!)
        {
            // One that is not in the rest now will not be there later either, so each has its turn once.
            for (int at; (at = text.IndexOf(delim, cursor, StringComparison.Ordinal)) >= 0; cursor = at + 1)
                pieces.Add(text[cursor..at]);
        }

        pieces.Add(text[cursor..]);
        return pieces;
    }

    /// <summary>The number, with its thousands grouped as the player's language does when isDigit is set.</summary>
    public static string toStr(int value, bool isDigit = false) => toStr((object)value, isDigit);

    /// <inheritdoc cref="toStr(int, bool)"/>
    public static string toStr(long value, bool isDigit = false) => toStr((object)value, isDigit);

    /// <inheritdoc cref="toStr(int, bool)"/>
    public static string toStr(object value, bool isDigit = false) =>
        string.Format(CultureInfo.CurrentCulture, isDigit ? "{0:#,##0}" : "{0}", value);

    /// <summary>In ascending order of value.</summary>
    public static void forEachEnum<E>(Action<E> callback)
        where E : struct, Enum
    {
        if (Logx.isActive)
            Logx.assert(callback is not null, "callback is null");
        foreach (E value in Enum.GetValues<E>())
            callback?.Invoke(value);
    }

    public static string[] enumToStrings<E>()
        where E : struct, Enum => Enum.GetNames<E>();

    public static bool exist<T>(IReadOnlyCollection<T>? list, T value)
    {
        if (list is { Count: > 0 })
            return list.Contains(value);

        if (Logx.isActive)
            Logx.warn("list is null or empty");
        return false;
    }

    /// <summary>Mixes the list. Some orders are a little likelier than others; for fairness use <see cref="shuffle2"/>.</summary>
    public static void shuffle1<T>(IList<T> list)
    {
        for (int i = 0; i < list.Count; i++)
        {
            int j = RandomSource.Current.Range(0, list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>Mixes the list; every order is equally likely.</summary>
    public static void shuffle2<T>(IList<T> list) => RandomSource.Current.Shuffle(list);

    public static void swap<T>(ref T a, ref T b) => (a, b) = (b, a);
}
