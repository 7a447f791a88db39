using Engine.Hosting;

// Tests read the English texts on every computer, and live in a region with a comma, a minus and a calendar of its own:
// what the game writes for itself it must read back anywhere.
[assembly: SetUICulture("")]
[assembly: SetCulture("fa-IR")]

namespace Fernhoof.Tests;

/// <summary>Whatever the game keeps while it is tested lies in a folder that goes with the last test, never among the player's own files.</summary>
[SetUpFixture]
public class TestFolders
{
    private DirectoryInfo m_folder = null!;

    [OneTimeSetUp]
    public void make()
    {
        m_folder = Directory.CreateTempSubdirectory("fernhoof");
        (AppInfo.DataFolder, AppInfo.PicturesFolder) = (Path.Combine(m_folder.FullName, "data"), Path.Combine(m_folder.FullName, "pictures"));
    }

    [OneTimeTearDown]
    public void remove() => m_folder.Delete(recursive: true);
}
