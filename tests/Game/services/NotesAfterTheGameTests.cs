/*
 * Checks that Reminders.show brings up the notes of a file in order and drops those left once the
 * file is gone. The notifier put in here records each text and deletes the file at the second, so
 * the third must not appear.
 */
using Engine.Hosting;
using MurvexHelper;

namespace Fernhoof.Tests.Game.services;

public class NotesAfterTheGameTests
{
    /// <summary>Notes that are due are shown; a game that starts again takes back the rest.</summary>
    [Test]
    public async Task notesOutliveTheGameUntilTheNextOne()
    {
        string folder = Directory.CreateTempSubdirectory("reminders").FullName;
        string file = Path.Combine(folder, "notes.json");
        var shown = new List<string>();
        // The notifier is static, so the finally block puts the old one back for later tests.
        var notifier = Desktop.Notifier;
        Desktop.Notifier = (_, text) =>
        {
            shown.Add(text);
            // The next game deletes the file.
            if (text == "second")
                File.Delete(file);
            return true;
        };
        try
        {
            FileHelper.writeJson(file, new Reminders.Notes
            {
                notes = [new() { dueTicks = 1, message = "first" }, new() { dueTicks = 2, message = "second" }, new() { dueTicks = long.MaxValue, message = "third" }],
            });
            await Reminders.show(file, new HastyTime());
        }
        finally
        {
            Desktop.Notifier = notifier;
            Directory.Delete(folder, recursive: true);
        }

        Assert.That(shown, Is.EqualTo(new[] { "first", "second" }));
    }

    /// <summary>Every wait is over at once.</summary>
    private sealed class HastyTime : TimeProvider
    {
        /// <summary>
        /// Only the due time is replaced, by zero; the provider still tells the real time, for
        /// which ticks 1 and 2 are long past.
        /// </summary>
        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
            base.CreateTimer(callback, state, TimeSpan.Zero, period);
    }
}
