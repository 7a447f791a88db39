/*
 * Sets the reminders anew each time setNotifications runs: one for the farm, one for each growing
 * foal and one for each chest being opened. All of them draw their numbers from m_notificationId,
 * which starts over with each run. What isn't loaded yet is left out: without tables the game's
 * own reminders are skipped, and without a farm only the one for the farm is set.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>What the player is reminded of: the farm itself, grown foals, chests that can be opened.</summary>
public class GameNotificationHelper : NotificationHelper
{
    private const int OfflineHours = 24;

    private int m_notificationId;

    public override void setNotifications()
    {
        base.setNotifications();
        if (!GameTableHelper.isReady)
            return;

        // Starting over gives the farm reminder number 1 in each run; foals and then chests follow
        // from 2.
        m_notificationId = 0;
        setOfflineNotification();
        if (FarmHorseController.isNullInstance())
            return;

        setGrowUpNotification();
        setBoxOpeningNotification();
    }

    public void setOfflineNotification() =>
        setNotification(getNotificationId(), TimeHelper.hourToSecond(OfflineHours), StringHelper.get("message_offline"));

    public void setGrowUpNotification() =>
        setItemCoolTimeNotification("message_foal", ItemHelper.instance.getHorseAllByEvent(eItemEvent.GrowUp, eHorseBio.Baby));

    public void setBoxOpeningNotification() =>
        setItemCoolTimeNotification("message_chest", ItemHelper.instance.getItemAllByEvent(eItem.Box, eItemEvent.Opening));

    /// <summary>
    /// Counts up before it returns, so the first number after a reset is 1.
    /// </summary>
    public int getNotificationId() => ++m_notificationId;

    private void setItemCoolTimeNotification(string textCode, IEnumerable<LocalBaseItem> items)
    {
        if (CoolTimeHelper.isNullInstance())
            return;

        foreach (LocalBaseItem item in items)
        {
            long end = CoolTimeHelper.instance.getCoolTime(item.uuid, (int)item.itemEvent);
            // An end of 0 means that no timer was found. It must not reach getRemainSecond as if
            // it were a time.
            int seconds = end == 0 ? 0 : (int)TimeHelper.getRemainSecond(end);
            // A number is drawn only for a timer that still runs. With one foal done and another
            // at 600 seconds, the second foal gets 2 and the first running chest 3.
            if (seconds > 0)
                setNotification(getNotificationId(), seconds, StringHelper.get(textCode));
        }
    }
}
