namespace Engine.Hosting;

/// <summary>
/// Held by the running program: a second one with the same saved data would overwrite what the first one saves. The
/// system takes it back when the program ends, however that happens.
/// </summary>
public sealed class ProgramLock : IDisposable
{
    private readonly FileStream _file;

    private ProgramLock(FileStream file) => _file = file;

    /// <summary>Null when another program holds it.</summary>
    public static ProgramLock? TryTake(string path)
    {
        try
        {
            return new ProgramLock(new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException)
        {
            return null;
        }
    }

    public void Dispose() => _file.Dispose();
}
