/*
 * Shows horses in a list and leaves nearly all the work to its scroll view. Opening turns the
 * window's data into a request with sorting, mode and slot, and later refreshes, messages and the
 * disposal go on to the same view.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>All grown horses of the player in a list, or those back from training.</summary>
public partial class UIHorseProfileScrollWindow : UIGameWindow
{
    private UIHorseRoomScrollView m_scrollView = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Data of another type starts no request, so the list is not filled here.
        if (data is UIHorseProfileScrollWindowData manage)
            requestGetHorseList(LocalMyHorses.eSorting.Grade, manage.eProfileMode, manage.slotUuid);
    }

    public void requestGetHorseList(LocalMyHorses.eSorting sortingType, eProfileMode mode, string slotUuid) =>
        m_scrollView.initialize(new UIHorseRoomScrollView.Data
        {
            sortingType = sortingType,
            eProfileMode = mode,
            slotUuid = slotUuid,
            curHorseUuid = FarmHorseController.getInstance().curHorseUuid,
        });

    public override void refresh()
    {
        base.refresh();
        m_scrollView.refresh();
    }

    public override void recvMessage(object message, object? data)
    {
        advanceMessage(message, data);
        m_scrollView.recvMessage(message, data);
    }

    public override void Dispose(bool disposing)
    {
        // The view is disposed before the base class, and only on an explicit disposal.
        if (disposing)
            m_scrollView.Dispose(true);
        base.Dispose(disposing);
    }
}
