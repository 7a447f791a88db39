namespace Engine.Storage;

/// <summary>
/// Named texts and numbers that outlive the process. Changes are kept in memory until <see cref="Flush"/> writes
/// all of them at once. A name holds one value; reading it as another kind gives the default.
/// </summary>
public abstract class PreferenceStore
{
    private readonly List<StorageProblem> _problems = [];

    /// <summary>The store of this process. Keeps nothing until the host puts a <see cref="FilePreferenceStore"/> here.</summary>
    public static PreferenceStore Current { get; set; } = new MemoryPreferenceStore();

    /// <summary>Raised just before the entries are written: the moment for a last change that belongs with them.</summary>
    public event Action? Flushing;

    /// <summary>Raised for each problem. A listener that came late finds the earlier ones in <see cref="Problems"/>.</summary>
    public event Action<StorageProblem>? ProblemFound;

    /// <summary>All problems since the store was opened, oldest first.</summary>
    public IReadOnlyList<StorageProblem> Problems => _problems;

    /// <summary>The last attempt to write the entries failed: what has changed since the one before would be lost now.</summary>
    public bool IsFailing { get; private set; }

    /// <summary>Something was changed and not written yet.</summary>
    public bool IsChanged { get; private set; }

    /// <summary>
    /// For an owner that does not know yet whether it can read its entries. Meanwhile a flush only amends the present
    /// state: that becomes no copy, and so takes the place of none that may be the last sound one.
    /// </summary>
    public bool IsOnTrial { get; set; }

    private protected PreferenceEntries Entries { get; set; } = new();

    /// <summary>The names of all texts, as they are now.</summary>
    public IReadOnlyList<string> TextKeys => [.. Entries.Strings.Keys];

    public string GetString(string key, string defaultValue) => Entries.Strings.GetValueOrDefault(key, defaultValue);

    public int GetInt(string key, int defaultValue) => Entries.Ints.GetValueOrDefault(key, defaultValue);

    public float GetFloat(string key, float defaultValue) => Entries.Floats.GetValueOrDefault(key, defaultValue);

    public void SetString(string key, string value)
    {
        DeleteKey(key);
        Entries.Strings[key] = value;
    }

    public void SetInt(string key, int value)
    {
        DeleteKey(key);
        Entries.Ints[key] = value;
    }

    public void SetFloat(string key, float value)
    {
        DeleteKey(key);
        Entries.Floats[key] = value;
    }

    public bool HasKey(string key) =>
        Entries.Strings.ContainsKey(key) || Entries.Ints.ContainsKey(key) || Entries.Floats.ContainsKey(key);

    public void DeleteKey(string key)
    {
        IsChanged = true;
        Entries.Strings.Remove(key);
        Entries.Ints.Remove(key);
        Entries.Floats.Remove(key);
    }

    /// <summary>Writes all entries, or none: false when that failed, and what was stored before is still there.</summary>
    public bool Flush()
    {
        Flushing?.Invoke();
        return Store();
    }

    /// <summary>
    /// For an owner that finds its entries unreadable: goes back to the copy saved before the present one, all
    /// entries together, and sets the present file aside. False when there is none (a second call finds none); then
    /// nothing has changed.
    /// </summary>
    public abstract bool RestorePrevious();

    /// <summary>
    /// For an owner that must give up its entries: empties the store, after keeping a copy of the stored file that no
    /// later save touches, and tells the player.
    /// </summary>
    public void StartNew()
    {
        KeepDamaged();
        Entries = new PreferenceEntries();
        Report(StorageProblem.StartedNew);
    }

    /// <summary>Earlier states that can still be read, newest first: one of each of the last days, and those kept on purpose.</summary>
    public virtual IReadOnlyList<KeptCopy> FindCopies() => [];

    /// <summary>Keeps what is stored now among the copies. Call it before something replaces all entries.</summary>
    public virtual void KeepCopy()
    {
    }

    /// <summary>Goes back to a copy, all entries together. What is stored now becomes a copy itself. False when that failed; then nothing has changed.</summary>
    public virtual bool Restore(KeptCopy copy) => false;

    /// <summary>Writes the entries as they are, and notes how that went.</summary>
    private protected bool Store()
    {
        bool wasFailing = IsFailing;
        IsFailing = !Write();
        IsChanged &= IsFailing;
        // Once is enough until saving has worked again: every changed option flushes.
        if (IsFailing && !wasFailing && !_problems.Contains(StorageProblem.FromNewerVersion))
            Report(StorageProblem.SaveFailed);
        return !IsFailing;
    }

    private protected abstract void KeepDamaged();

    private protected abstract bool Write();

    private protected void Report(StorageProblem problem)
    {
        _problems.Add(problem);
        ProblemFound?.Invoke(problem);
    }
}
