using Engine.Diagnostics;

namespace Engine.Storage;

/// <summary>
/// All entries in one file. Each flush writes a new file beside it and then renames, so a process killed at any
/// moment leaves the earlier or the later state. The state before is kept as "NAME.previous" and is the fall-back;
/// files that cannot be read are kept as "NAME.damaged-1" and so on, never overwritten. "NAME.day-1" and so on hold the
/// last state of each of the last days, "NAME.before-1" those that something replaced as a whole.
/// </summary>
public sealed class FilePreferenceStore : PreferenceStore
{
    private const int MostDays = 7;
    private const int MostReplaced = 3;

    private readonly string _path;
    private readonly int _version;
    private readonly CopyShelf _days;
    private readonly CopyShelf _replaced;
    private bool _isFromNewerVersion;

    /// <summary>
    /// Opens the store, or starts an empty one when there is no file. Look at Problems afterwards. Throws as any file
    /// operation does when the folder or a file in it can't be used.
    /// </summary>
    /// <param name="path">Of the file.</param>
    /// <param name="version">A file written with a higher one is left alone.</param>
    public FilePreferenceStore(string path, int version = 0)
    {
        _path = Path.GetFullPath(path);
        _version = version;
        _days = new CopyShelf(_path, "day", MostDays);
        _replaced = new CopyShelf(_path, "before", MostReplaced);
        Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
        Load();
    }

    private string PreviousPath => _path + ".previous";

    private string NewPath => _path + ".new";

    public override bool RestorePrevious()
    {
        if (_isFromNewerVersion || ReadCopy(PreviousPath) is not { } previous)
            return false;

        KeepDamaged();
        Entries = previous;
        File.Move(PreviousPath, _path, overwrite: true);
        Report(StorageProblem.PreviousCopyUsed);
        return true;
    }

    public override IReadOnlyList<KeptCopy> FindCopies() =>
    [
        .. _days.Files.Concat(_replaced.Files)
            .Select(file => (File: file, Entries: ReadCopy(file)))
            .Where(copy => copy.Entries is not null && copy.Entries.Version <= _version)
            .Select(static copy => new KeptCopy(copy.File, File.GetLastWriteTime(copy.File), copy.Entries!))
            .OrderByDescending(static copy => copy.SavedAt),
    ];

    public override void KeepCopy() => _replaced.Keep();

    public override bool Restore(KeptCopy copy)
    {
        _replaced.Keep();
        PreferenceEntries before = Entries;
        // Read anew: whoever restores the same copy twice must not get what was changed since.
        Entries = ReadCopy(copy.Path) ?? copy.Entries;
        if (Store())
            return true;

        Entries = before;
        return false;
    }

    private protected override void KeepDamaged()
    {
        if (!File.Exists(_path))
            return;

        string kept = FindFreeDamagedPath();
        try
        {
            File.Copy(_path, kept);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // No room for two of them: then the file itself steps aside.
            Log.Warning($"'{_path}' could not be copied: {exception.Message}");
            CopyShelf.TryDelete(kept);
            File.Move(_path, kept);
        }
    }

    private protected override bool Write()
    {
        if (_isFromNewerVersion)
            return false;

        try
        {
            Entries.Version = _version;
            // Somebody may have deleted it while the game ran.
            Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
            using (FileStream file = File.Create(NewPath))
            {
                file.Write(Entries.ToFile());
                file.Flush(flushToDisk: true);
            }

            if (!File.Exists(_path))
            {
                File.Move(NewPath, _path);
            }
            else if (IsOnTrial)
            {
                // It keeps its date, so that the first save after the trial still finds the end of a day in it.
                File.SetLastWriteTimeUtc(NewPath, File.GetLastWriteTimeUtc(_path));
                File.Move(NewPath, _path, overwrite: true);
            }
            else
            {
                // What the first save of a day replaces is how the last day of play ended.
                if (File.GetLastWriteTime(_path).Date != File.GetLastWriteTime(NewPath).Date)
                    _days.Keep();
                ReplaceKeepingPrevious();
            }

            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Could not save to '{_path}': {exception.Message}");
            CopyShelf.TryDelete(NewPath);
            return false;
        }
    }

    /// <summary>The present state counts more than the copy before it: what bars the way to that must not keep this from being saved.</summary>
    private void ReplaceKeepingPrevious()
    {
        try
        {
            File.Replace(NewPath, _path, PreviousPath);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            File.Move(NewPath, _path, overwrite: true);
            Log.Warning($"Saved without a copy in '{PreviousPath}': {exception.Message}");
        }
    }

    private void Load()
    {
        if (Read(_path) is { } present)
        {
            Use(present);
            return;
        }

        bool wasDamaged = File.Exists(_path);
        if (wasDamaged)
            File.Move(_path, FindFreeDamagedPath());

        if (ReadCopy(PreviousPath) is { } previous)
        {
            Use(previous);
            Report(StorageProblem.PreviousCopyUsed);
            return;
        }

        if (File.Exists(PreviousPath))
        {
            File.Move(PreviousPath, FindFreeDamagedPath());
            wasDamaged = true;
        }

        if (wasDamaged)
            Report(StorageProblem.StartedNew);
    }

    private void Use(PreferenceEntries entries)
    {
        if (entries.Version <= _version)
        {
            Entries = entries;
            return;
        }

        _isFromNewerVersion = true;
        Report(StorageProblem.FromNewerVersion);
    }

    private static PreferenceEntries? Read(string path) =>
        File.Exists(path) ? PreferenceEntries.FromFile(File.ReadAllBytes(path)) : null;

    /// <summary>A copy that can't even be opened is as good as none, and no reason to do without the others.</summary>
    private static PreferenceEntries? ReadCopy(string path)
    {
        try
        {
            return Read(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The copy '{path}' could not be read: {exception.Message}");
            return null;
        }
    }

    private string FindFreeDamagedPath()
    {
        int number = 1;
        while (Path.Exists($"{_path}.damaged-{number}"))
            number++;
        return $"{_path}.damaged-{number}";
    }
}
