namespace Engine.Hosting;

/// <summary>
/// Held by the running program: a second one with the same saved data would overwrite what the first one saves. The
/// system takes it back when the program ends, however that happens.
/// </summary>
public sealed class ProgramLock : IDisposable
{
    // What the system says of a file that another program has locked: Windows, Linux, and macOS.
    private static readonly int[] s_taken = [unchecked((int)0x80070020), unchecked((int)0x80070021), 11, 35];

    private readonly FileStream _file;

    private ProgramLock(FileStream file) => _file = file;

    /// <summary>Null when another program holds it. Throws as any file operation does when the file can't be made.</summary>
    public static ProgramLock? TryTake(string path)
    {
        try
        {
            return new ProgramLock(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (IOException error) when (s_taken.Contains(error.HResult))
        {
            return null;
        }
    }

    public void Dispose() => _file.Dispose();
}
