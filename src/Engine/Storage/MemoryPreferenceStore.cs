namespace Engine.Storage;

/// <summary>
/// A store for tests and scripted runs. What was flushed is kept apart from what was only set, so
/// <see cref="Reopen"/> shows what a killed process would find at its next start.
/// </summary>
public sealed class MemoryPreferenceStore : PreferenceStore
{
    private byte[]? _stored;
    private byte[]? _previous;

    /// <summary>Makes the following flushes fail, as a full disk would.</summary>
    public bool FailsToWrite { get; set; }

    public int FlushCount { get; private set; }

    /// <summary>A new store with the entries of the last flush.</summary>
    public MemoryPreferenceStore Reopen()
    {
        var store = new MemoryPreferenceStore { _stored = _stored, _previous = _previous };
        if (_stored is not null)
            store.Entries = PreferenceEntries.FromFile(_stored)!;
        return store;
    }

    public override bool RestorePrevious()
    {
        if (_previous is null)
            return false;

        Entries = PreferenceEntries.FromFile(_previous)!;
        _stored = _previous;
        _previous = null;
        Report(StorageProblem.PreviousCopyUsed);
        return true;
    }

    private protected override void KeepDamaged()
    {
    }

    private protected override bool Write()
    {
        if (FailsToWrite)
            return false;

        if (!IsOnTrial)
            _previous = _stored;
        _stored = Entries.ToFile();
        FlushCount++;
        return true;
    }
}
