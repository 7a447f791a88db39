using Engine.Hosting;

namespace MurvexHelper;

/// <summary>Small text files. A failure never stops the caller, but a failed write says so.</summary>
public static class FileHelper
{
    public static string makeDataPath(string filename) => combine(AppInfo.ProgramFolder, filename);

    public static string makeProjectPath(string filename) => combine(AppInfo.ProgramFolder + "/../", filename);

    public static string makePersistentDataPath(string filename) => combine(AppInfo.DataFolder, filename);

    public static string combine(string path1, string path2)
    {
        if (Logx.isActive)
        {
            Logx.assert(!string.IsNullOrEmpty(path1), "path1 is null or empty");
            Logx.assert(!string.IsNullOrEmpty(path2), "path2 is null or empty");
        }

        return Path.Combine(path1, path2);
    }

    /// <summary>Names of the files directly in a folder, without those whose extension (".txt") is excepted.</summary>
    public static List<string> getFiles(string path, bool withoutExtension, ISet<string>? exceptExtentions = null) =>
        [.. Directory.EnumerateFiles(path)
            .Where(file => exceptExtentions is null || !exceptExtentions.Contains(Path.GetExtension(file)))
            .Select(file => withoutExtension ? Path.GetFileNameWithoutExtension(file) : Path.GetFileName(file))];

    /// <summary>The whole text; null when it cannot be read.</summary>
    public static string? readStream(string path)
    {
        try
        {
            return File.ReadAllText(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Logx.exception(e);
            return null;
        }
    }

    /// <summary>Replaces the file. False when that failed; the file before is then still there.</summary>
    public static bool writeStream(string path, string data)
    {
        if (Logx.isActive)
        {
            Logx.assert(!string.IsNullOrEmpty(path), "path is null or empty");
            Logx.assert(!string.IsNullOrEmpty(data), "data is null or empty");
        }

        try
        {
            string unfinished = path + ".new";
            File.WriteAllText(unfinished, data);
            File.Move(unfinished, path, overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Warning($"Could not write '{path}': {e.Message}");
            return false;
        }
    }

    public static T? readJson<T>(string path) => JsonHelper.fromJson<T>(readStream(path));

    public static bool writeJson(string path, object obj)
    {
        if (Logx.isActive)
            Logx.assert(obj is not null, "obj is null");
        return writeStream(path, JsonHelper.toJson(obj));
    }
}
