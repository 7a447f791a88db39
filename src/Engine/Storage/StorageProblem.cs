namespace Engine.Storage;

/// <summary>What the player must hear about the saved data.</summary>
public enum StorageProblem
{
    /// <summary>The saved data was damaged; the copy saved just before it is in use.</summary>
    PreviousCopyUsed,

    /// <summary>No copy could be read. The damaged files were set aside and everything starts new.</summary>
    StartedNew,

    /// <summary>Nothing could be written: changes since the last save will be lost when the game ends.</summary>
    SaveFailed,

    /// <summary>The saved data was written by a newer version of the program. It is neither read nor touched.</summary>
    FromNewerVersion,
}
