/*
 * Checks that FilePreferenceStore keeps saved values through damage, failed writes and newer
 * versions. Each test works in its own temporary folder and usually opens a second store on the
 * same path, since only that shows what reached the disk. Beside the main file the store uses
 * neighbours with the endings .new for writing, .previous for the save before, .damaged-1 and on
 * for files set aside, and .day- for the ends of earlier days. Tests put files or folders in these
 * places to make single steps fail.
 */
using System.Security.Cryptography;
using System.Text;
using Engine.Storage;

namespace Fernhoof.Tests.Engine.Storage;

public class FilePreferenceStoreTests
{
    private string m_folder = null!;

    private string storePath => Path.Combine(m_folder, "save");

    [SetUp]
    public void makeFolder() => m_folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>
    /// Throws if the folder is missing, so a test that deletes it relies on the store to make it
    /// again.
    /// </summary>
    [TearDown]
    public void removeFolder() => Directory.Delete(m_folder, recursive: true);

    [Test]
    public void valuesSurviveAndKeepTheirKind()
    {
        var store = new FilePreferenceStore(storePath);
        store.SetString("name", "Bella");
        store.SetInt("gold", -5);
        store.SetFloat("ratio", 0.1f);
        store.SetString("gold2", "x");
        // A key has one kind at a time: the number replaces the text, and asking for the text then
        // gives the default.
        store.SetInt("gold2", 7);
        Assert.That(store.Flush());
        store.SetInt("gold", 1000);

        store = new FilePreferenceStore(storePath);

        Assert.That(store.Problems, Is.Empty);
        Assert.That(store.GetString("name", ""), Is.EqualTo("Bella"));
        Assert.That(store.GetInt("gold", 0), Is.EqualTo(-5), "what was never flushed is gone");
        Assert.That(store.GetFloat("ratio", 0f), Is.EqualTo(0.1f));
        Assert.That((store.GetInt("gold2", 0), store.GetString("gold2", "none")), Is.EqualTo((7, "none")));
    }

    /// <summary>
    /// The file starts with 64 hex digits of checksum and a line break. So 0 leaves it empty, 20
    /// cuts the checksum, and 90 keeps that whole but cuts the text after it.
    /// </summary>
    [Test]
    public void damagedFileFallsBackToThePreviousCopy([Values(0, 20, 90)] int keptBytes)
    {
        saveTwice();
        damage(storePath, keptBytes);

        var store = new FilePreferenceStore(storePath);

        // saveTwice left day 2 in the damaged file and day 1 in the copy before it.
        Assert.That(store.GetInt("day", 0), Is.EqualTo(1));
        Assert.That(store.Problems, Is.EqualTo(new[] { StorageProblem.PreviousCopyUsed }));
        Assert.That(new FileInfo(storePath + ".damaged-1").Length, Is.EqualTo(keptBytes));

        // After the rescue the store must save as usual, and the next start must find nothing to
        // report.
        store.SetInt("day", 3);
        Assert.That(store.Flush());
        store = new FilePreferenceStore(storePath);
        Assert.That(store.GetInt("day", 0), Is.EqualTo(3));
        Assert.That(store.Problems, Is.Empty);
    }

    [Test]
    public void bothCopiesDamagedStartsNewAndKeepsThem()
    {
        saveTwice();
        damage(storePath, 30);
        damage(storePath + ".previous", 30);

        var store = new FilePreferenceStore(storePath);

        Assert.That(store.HasKey("day"), Is.False);
        Assert.That(store.Problems, Is.EqualTo(new[] { StorageProblem.StartedNew }));
        Assert.That(Directory.GetFiles(m_folder, "*.damaged-*"), Has.Length.EqualTo(2));
    }

    [Test]
    public void killedWhileWritingLeavesTheEarlierState()
    {
        saveTwice();
        // A save goes to this file first, so a half-written one never stood in the place of the
        // good file and is not read.
        File.WriteAllText(storePath + ".new", "half a fi");

        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(2));
    }

    [Test]
    public void failedSaveIsReportedOnceAndChangesNothing()
    {
        FilePreferenceStore store = saveTwice();
        // A folder of that name keeps the store from writing its new file.
        Directory.CreateDirectory(storePath + ".new");
        store.SetInt("day", 3);

        // Both calls fail, yet the problem is listed once.
        Assert.That((store.Flush(), store.Flush()), Is.EqualTo((false, false)));

        Assert.That(store.Problems, Is.EqualTo(new[] { StorageProblem.SaveFailed }));
        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(2));
    }

    /// <summary>Its checksum fits, but the program never wrote it.</summary>
    [TestCase("""{"Strings":null}""")]
    [TestCase("""{"Strings":{"name":null}}""")]
    [TestCase("""{"Strings":{"name":"\ud83d"}}""")]
    [TestCase("null")]
    public void aForeignFileIsKept(string json)
    {
        byte[] text = Encoding.UTF8.GetBytes(json);
        // The same layout as the store's own files: checksum in hex, line break, text. The
        // checksum fits, so the refusal must come from the content.
        byte[] written = [.. Encoding.ASCII.GetBytes(Convert.ToHexString(SHA256.HashData(text)) + "\n"), .. text];
        File.WriteAllBytes(storePath, written);

        var store = new FilePreferenceStore(storePath);

        Assert.That(store.Problems, Is.EqualTo(new[] { StorageProblem.StartedNew }));
        Assert.That(store.GetString("name", "none"), Is.EqualTo("none"));
        // The file is set aside byte for byte, so nothing of it is lost.
        Assert.That(File.ReadAllBytes(storePath + ".damaged-1"), Is.EqualTo(written));
    }

    /// <summary>The farm itself is more than the copy before it.</summary>
    [Test]
    public void whatBarsTheCopyBeforeDoesNotStopTheSaving()
    {
        Directory.CreateDirectory(storePath + ".previous");
        FilePreferenceStore store = saveTwice();

        Assert.That((store.IsFailing, store.Problems.Count), Is.EqualTo((false, 0)));
        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(2));
    }

    [TestCase("save")]
    [TestCase("save.new")]
    public void aFolderInItsPlaceIsReported(string name)
    {
        // The inner folder keeps the outer one from being empty.
        Directory.CreateDirectory(Path.Combine(m_folder, name, "inside"));
        var store = new FilePreferenceStore(storePath);
        // This may already fail; the next call must fail too, and the two together leave a single
        // problem.
        store.Flush();

        // The first save needs no copy of the one before.
        Assert.That(store.Flush(), Is.False);
        Assert.That((store.IsFailing, store.Problems.Count), Is.EqualTo((true, 1)));

        Directory.Delete(Path.Combine(m_folder, name), recursive: true);
        // The same store recovers once the way is free, without being opened anew.
        Assert.That(store.Flush());
        Assert.That(store.IsFailing, Is.False);
    }

    [Test]
    public void aDeletedFolderIsMadeAgain()
    {
        FilePreferenceStore store = saveTwice();
        Directory.Delete(m_folder, recursive: true);

        // A missing folder means no copies and is no error.
        Assert.That(store.FindCopies(), Is.Empty);
        // No value has changed since the last save, but the file is gone, so it must be written
        // all the same.
        Assert.That(store.Flush());

        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(2));
    }

    [Test]
    public void ownerCanGoBackAsAWhole()
    {
        FilePreferenceStore store = saveTwice();

        Assert.That(store.RestorePrevious());

        Assert.That(store.GetInt("day", 0), Is.EqualTo(1));
        // The state that was given up is set aside and not deleted.
        Assert.That(File.Exists(storePath + ".damaged-1"));
        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(1));
    }

    [Test]
    public void keepsTheEndOfEachOfTheLastSevenDays()
    {
        for (int day = 1; day <= 10; day++)
        {
            saveDay(day, "morning");
            saveDay(day, "evening");
            // Dates the file back to that evening. The save of the next morning then finds a file
            // from an earlier day and keeps it as a copy, while the evening save finds one from
            // the same day and keeps none.
            File.SetLastWriteTime(storePath, new DateTime(2024, 5, day, 22, 0, 0));
        }

        // Without this save day 10 would still be the main file and not a copy. Of the ten copies
        // the last seven remain, 10 down to 4.
        saveDay(11, "morning");

        // One that can't be opened takes nothing from the others.
        using var locked = new FileStream(storePath + ".day-99", FileMode.Create, FileAccess.Write, FileShare.None);
        var copies = new FilePreferenceStore(storePath).FindCopies();
        Assert.That(copies.Select(copy => (copy.SavedAt.Day, copy.GetString("time", ""))),
            Is.EqualTo(Enumerable.Range(4, 7).Reverse().Select(day => (day, "evening"))));
    }

    [Test]
    public void whatFailsAgainAndAgainPushesOutNoCopy()
    {
        for (int day = 1; day <= 7; day++)
        {
            saveDay(day, "evening");
            File.SetLastWriteTime(storePath, new DateTime(2024, 5, day, 22, 0, 0));
        }

        Directory.CreateDirectory(storePath + ".new");
        var store = new FilePreferenceStore(storePath);
        // Day 7 is still the main file here; this makes it the seventh copy. One more would push
        // out day 1.
        store.KeepCopy();
        // Seven rounds would be enough to push out all seven copies if a failed attempt left a new
        // one.
        for (int i = 0; i < 7; i++)
        {
            Assert.That(store.Flush(), Is.False);
            // Copies come newest first, so this is the oldest, the first that would be lost.
            Assert.That(store.Restore(store.FindCopies()[^1]), Is.False);
        }

        Assert.That(store.FindCopies().Select(static copy => copy.SavedAt.Day), Is.EqualTo(new[] { 7, 6, 5, 4, 3, 2, 1 }));
    }

    [Test]
    public void goesBackToACopyAndForthAgain()
    {
        FilePreferenceStore store = saveTwice();
        File.SetLastWriteTime(storePath, new DateTime(2024, 5, 6, 22, 0, 0));
        store.SetInt("day", 3);
        // The file is dated to an earlier day, so this save keeps day 2 as the only copy.
        store.Flush();

        Assert.That(store.Restore(store.FindCopies().Single()));
        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(2));

        // Going back kept day 3 as the newest copy, which is now first in the list.
        Assert.That(store.Restore(store.FindCopies()[0]), "the state that was left is a copy too");
        Assert.That(new FilePreferenceStore(storePath).GetInt("day", 0), Is.EqualTo(3));
    }

    [Test]
    public void aFileOfANewerVersionIsNotTouched()
    {
        var newer = new FilePreferenceStore(storePath, version: 2);
        newer.SetInt("day", 1);
        newer.Flush();
        byte[] written = File.ReadAllBytes(storePath);

        var store = new FilePreferenceStore(storePath, version: 1);
        store.SetInt("day", 7);

        Assert.That(store.Flush(), Is.False);
        Assert.That(store.Problems, Is.EqualTo(new[] { StorageProblem.FromNewerVersion }));
        // The main file is alone in the folder, so the refused save left no copy, new or damaged
        // file behind.
        Assert.That(Directory.GetFiles(m_folder), Is.EqualTo(new[] { storePath }));
        Assert.That(File.ReadAllBytes(storePath), Is.EqualTo(written));
    }

    private void saveDay(int day, string time)
    {
        // A new store for each save, as if the program had been started again.
        var store = new FilePreferenceStore(storePath);
        store.SetInt("day", day);
        store.SetString("time", time);
        store.Flush();
    }

    /// <summary>
    /// Leaves day 2 in the main file and day 1 in .previous, and returns the store still holding
    /// day 2. The results of Flush are not checked, so a caller that blocks a file beforehand must
    /// do that itself.
    /// </summary>
    private FilePreferenceStore saveTwice()
    {
        var store = new FilePreferenceStore(storePath);
        for (int day = 1; day <= 2; day++)
        {
            store.SetInt("day", day);
            store.Flush();
        }

        return store;
    }

    /// <summary>
    /// Cuts the file after the given number of bytes; it must be at least that long, or the range
    /// throws.
    /// </summary>
    private static void damage(string path, int keptBytes) =>
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..keptBytes]);
}
