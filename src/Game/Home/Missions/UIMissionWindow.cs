/*
 * Passes the window's life and messages on to UIMainMission, which does the work on the missions.
 * A click on a row arrives as messageSelectItem, and a refresh asks the server again. While the
 * window is open the click hands of the mission badges are off, and Dispose refreshes the badges.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The open missions of the story: what is asked, what it pays, and the way to do it.</summary>
public partial class UIMissionWindow : UIGameWindow, IMissionList
{
    private UIMainMission m_mainMission = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Without mission data the id is 0; if no row has that id, the first one is chosen.
        m_mainMission.initialize((data as UIMissionWindowData)?.missionId ?? 0);
        forEachBadge(static badge => badge.setActiveClickHand(false));
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    public override void refresh()
    {
        base.refresh();
        m_mainMission.refresh();
    }

    public override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing)
            forEachBadge(static badge => badge.refresh());
    }

    protected override void messageSelectItem(object? data)
    {
        if (data is int missionId)
            m_mainMission.setInfo(missionId);
    }

    protected override void messageRefresh(object? data) => refresh();

    private static void forEachBadge(Action<UIMissionNotification> action)
    {
        if (UINotificationHelper.isNullInstance())
            return;

        // The badges are gathered first, so the action runs only after the enumeration is over.
        var badges = new List<UIMissionNotification>();
        for (var all = UINotificationHelper.instance.getEnumerator((int)eNotification.Mission); all.MoveNext();)
        {
            if (all.Current is UIMissionNotification badge)
                badges.Add(badge);
        }

        badges.ForEach(action);
    }
}
