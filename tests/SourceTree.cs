/*
 * Finds the source root once, by climbing from the test binaries' folder to the nearest one
 * holding Fernhoof.slnx, and throws if the climb passes the drive's root.
 */
namespace Fernhoof.Tests;

/// <summary>Where the sources are, for tests that read them.</summary>
public static class SourceTree
{
    public static string Root { get; } = FindRoot();

    private static string FindRoot()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            if (File.Exists(Path.Combine(at.FullName, "Fernhoof.slnx")))
                return at.FullName;
        }

        throw new DirectoryNotFoundException("The tests do not stand below the sources.");
    }
}
