/*
 * Checks which reminders are scheduled when the world is paused and that they are gone when it
 * resumes. The set-up puts the server, timers, horse controller and notification helper on one
 * scene object, with Notes in place of the system's notifications. The test adds items and their
 * timers, pauses the world and compares what Notes has collected.
 */
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Services;
using Fernhoof.Start;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What the player is reminded of while the game is out of sight.</summary>
public class ReminderTests : InterfaceFixture
{
    private readonly Notes m_notes = new();

    [SetUp]
    public void start()
    {
        // The list belongs to the fixture, which may serve several tests, so it is emptied first.
        m_notes.waiting.Clear();
        var owner = new SceneObject("Reminders") { Components = [new WholeServer(), new GameCoolTimeHelper(), new FarmHorseController(), new GameNotificationHelper { service = m_notes }] };
        Host.World.Add(owner);
        GameCoolTimeHelper.getInstance().initialize();
        // The item helper is reached through a static instance; items left from other tests could
        // add reminders.
        ItemHelper.instance.Dispose();
    }

    [Test]
    public void growingFoalsAndOpeningChestsAreAnnouncedUntilThePlayerIsBack()
    {
        using var morning = new KnownMorning();
        add(new LocalMyHorse { uuid = "foal", parentsType = (int)eItem.Horse, itemEvent = eItemEvent.GrowUp, horseBio = eHorseBio.Baby }, 3600);
        // Two of the four must stay unannounced: the mare, who is only training, and the chest
        // without a timer.
        add(new LocalMyHorse { uuid = "mare", parentsType = (int)eItem.Horse, itemEvent = eItemEvent.Training, horseBio = eHorseBio.Adult }, 60);
        add(new LocalBaseItem { uuid = "chest", parentsType = (int)eItem.Box, itemEvent = eItemEvent.Opening }, 7200);
        ItemHelper.instance.add(new LocalBaseItem { uuid = "without a timer", parentsType = (int)eItem.Box, itemEvent = eItemEvent.Opening });

        Host.World.Pause(true);
        // The order counts as well. Number 1 comes after a day, 86400 seconds, whatever the items;
        // the others take over the time left on their timers, 3600 and 7200.
        Assert.That(m_notes.waiting, Is.EqualTo(new[]
        {
            (1, 24 * 3600, StringHelper.get("message_offline")),
            (2, 3600, StringHelper.get("message_foal")),
            (3, 7200, StringHelper.get("message_chest")),
        }));

        Host.World.Pause(false);
        Assert.That(m_notes.waiting, Is.Empty);
    }

    /// <summary>
    /// The timer finds its item by uuid and event, so both are taken from the item itself.
    /// </summary>
    private static void add(LocalBaseItem item, int seconds)
    {
        ItemHelper.instance.add(item);
        GameCoolTimeHelper.getInstance().setHorseEventStart(new CoolTimeListener.RegistCallback
        {
            id = item.uuid,
            type = (int)item.itemEvent,
            cooltime = TimeHelper.getCoolTime(seconds),
        });
    }

    private sealed class Notes : INotifications
    {
        public List<(int id, int seconds, string text)> waiting { get; } = [];

        public void schedule(int id, int delaySeconds, string message) => waiting.Add((id, delaySeconds, message));

        public void cancelAll() => waiting.Clear();

        /// <summary>
        /// Always granted, so that no reminder is held back for want of permission.
        /// </summary>
        public bool hasPermission(string permission) => true;

        public void requestPermission(string permission) { }
    }
}
