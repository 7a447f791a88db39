using System.Globalization;
using Engine.Diagnostics;

namespace Engine.Storage;

/// <summary>
/// Numbered copies of one file, beside it: "NAME.day-12". Numbers and not dates put them in order, since a clock may have
/// been wrong. When a copy can't be made, for want of room or rights, the game goes on without it.
/// </summary>
internal sealed class CopyShelf(string path, string kind, int most)
{
    private string Prefix => $"{path}.{kind}-";

    /// <summary>All that are there, oldest first.</summary>
    public IReadOnlyList<string> Files => [.. FindNumbers().Select(number => Prefix + number.ToString(CultureInfo.InvariantCulture))];

    /// <summary>
    /// Copies the file as it is now, with its time, and drops the oldest copies beyond the limit. What the newest copy holds
    /// already needs no other: a save that fails is tried again and again.
    /// </summary>
    public void Keep()
    {
        string unfinished = $"{path}.{kind}.new";
        try
        {
            if (!File.Exists(path) || (Files is [.., var newest] && IsSame(new FileInfo(newest), new FileInfo(path))))
                return;

            File.Copy(path, unfinished, overwrite: true);
            File.SetLastWriteTimeUtc(unfinished, File.GetLastWriteTimeUtc(path));
            File.Move(unfinished, Prefix + (FindNumbers().LastOrDefault() + 1).ToString(CultureInfo.InvariantCulture));
            foreach (string old in Files.SkipLast(most))
                File.Delete(old);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No copy of '{path}' could be kept: {exception.Message}");
            TryDelete(unfinished);
        }
    }

    internal static void TryDelete(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It only takes room, and the next one written under this name replaces it.
        }
    }

    /// <summary>Without a look into them: one that can't be opened must not end the keeping of copies.</summary>
    private static bool IsSame(FileInfo one, FileInfo other) => (one.Length, one.LastWriteTimeUtc) == (other.Length, other.LastWriteTimeUtc);

    private IEnumerable<int> FindNumbers() => !Directory.Exists(Path.GetDirectoryName(path))
        ? []
        : Directory.EnumerateFiles(Path.GetDirectoryName(path)!, Path.GetFileName(Prefix) + "*")
            .Select(file => int.TryParse(file.AsSpan(Prefix.Length), CultureInfo.InvariantCulture, out int number) ? number : 0)
            .Where(static number => number > 0)
            .Order();
}
