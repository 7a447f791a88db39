using Engine.Diagnostics;

namespace Engine.Storage;

/// <summary>
/// All entries in one file. Each flush writes a new file beside it and then renames, so a process killed at any
/// moment leaves the earlier or the later state. The state before is kept as "NAME.previous" and is the fall-back;
/// files that cannot be read are kept as "NAME.damaged-1" and so on, never overwritten.
/// </summary>
public sealed class FilePreferenceStore : PreferenceStore
{
    private readonly string _path;
    private bool _lastWriteFailed;

    /// <summary>Opens the store, or starts an empty one when there is no file. Look at Problems afterwards.</summary>
    public FilePreferenceStore(string path)
    {
        _path = Path.GetFullPath(path);
        Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
        Load();
    }

    private string PreviousPath => _path + ".previous";

    private string NewPath => _path + ".new";

    public override bool RestorePrevious()
    {
        if (Read(PreviousPath) is not { } previous)
            return false;

        KeepDamaged();
        Entries = previous;
        File.Move(PreviousPath, _path, overwrite: true);
        Report(StorageProblem.PreviousCopyUsed);
        return true;
    }

    private protected override void KeepDamaged()
    {
        if (File.Exists(_path))
            File.Copy(_path, FindFreeDamagedPath());
    }

    private protected override bool Write()
    {
        try
        {
            using (FileStream file = File.Create(NewPath))
            {
                file.Write(Entries.ToFile());
                file.Flush(flushToDisk: true);
            }

            if (File.Exists(_path))
                File.Replace(NewPath, _path, PreviousPath);
            else
                File.Move(NewPath, _path);

            _lastWriteFailed = false;
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Could not save to '{_path}': {exception.Message}");

            // Once is enough until saving has worked again: every changed option flushes.
            if (!_lastWriteFailed)
                Report(StorageProblem.SaveFailed);
            _lastWriteFailed = true;
            return false;
        }
    }

    private void Load()
    {
        if (Read(_path) is { } present)
        {
            Entries = present;
            return;
        }

        bool wasDamaged = File.Exists(_path);
        if (wasDamaged)
            File.Move(_path, FindFreeDamagedPath());

        if (Read(PreviousPath) is { } previous)
        {
            Entries = previous;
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

    private static PreferenceEntries? Read(string path) =>
        File.Exists(path) ? PreferenceEntries.FromFile(File.ReadAllBytes(path)) : null;

    private string FindFreeDamagedPath()
    {
        int number = 1;
        while (File.Exists($"{_path}.damaged-{number}"))
            number++;
        return $"{_path}.damaged-{number}";
    }
}
