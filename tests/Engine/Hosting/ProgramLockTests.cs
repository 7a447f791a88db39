/*
 * Checks that ProgramLock.TryTake returns null while the same path is held, even within one
 * process, and succeeds again once the holder has been disposed.
 */
using Engine.Hosting;

namespace Fernhoof.Tests.Engine.Hosting;

public class ProgramLockTests
{
    [Test]
    public void onlyOneProgramAtATimeHasTheSavedGame()
    {
        string path = Path.GetTempFileName();
        using (ProgramLock? first = ProgramLock.TryTake(path))
        {
            Assert.That(first, Is.Not.Null);
            Assert.That(ProgramLock.TryTake(path), Is.Null);
        }

        using (ProgramLock? next = ProgramLock.TryTake(path))
            Assert.That(next, Is.Not.Null);
        File.Delete(path);
    }
}
