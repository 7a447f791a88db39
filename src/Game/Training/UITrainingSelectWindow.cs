/*
 * Lists adult horses for one ability at a time and starts a training from a row. A new tab reaches
 * cbReturnTab, which has TrainingOrder sort the horses and fills the list anew; train then sends
 * the request, and its callback opens the UITrainingActionWindow.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>Who could learn a bit of one thing? A short training for one of them, at a touch.</summary>
public partial class UITrainingSelectWindow : UIGameWindow
{
    private UITrainingTab m_tab = null!;
    private UIHorseRoomScrollView m_scrollView = null!;
    private eTraining m_trainStatus;
    private string m_slotUuid = "";

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        // Has to be stored before a tab is chosen, as cbReturnTab copies it into the list's data.
        m_slotUuid = (data as UITrainSelectWindowData)?.slotUuid ?? "";
        m_tab.initialize();
        m_tab.cbReturnTab = cbReturnTab;
        m_tab.setTab((int)eTraining.Speed);
    }

    public void cbReturnTab(eTraining type)
    {
        // Choosing the shown tab again leaves the list as it is and spares the sorting.
        if (type == m_trainStatus)
            return;

        m_trainStatus = type;
        m_scrollView.initialize(new UIHorseRoomScrollView.Data
        {
            eProfileMode = eProfileMode.TrainHouseSelect,
            curHorseUuid = FarmHorseController.getInstance().curHorseUuid,
            slotUuid = m_slotUuid,
            eSortTrains = [type],
            horses = TrainingOrder.sort(ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult), [type]),
        });
    }

    /// <summary>Sends a horse to the ring.</summary>
    private static void train(UIHorseProfile profile)
    {
        // A copy, so that the request and the later callback work with the same stats even if the
        // profile's list changes meanwhile.
        List<eTraining> types = [.. profile.trainTypes];
        // The slot comes from the profile, since a static method can't read m_slotUuid.
        GameServer.getInstance().requestStartHorseEvent(profile.itemUuid, "", eItemEvent.Training, (_, _) => GameUIHelper.getInstance().openGameWindow<UIWindow>(new UITrainingActionWindowData
        {
            resourceId = eResource.UITrainingActionWindow,
            isInactiveCurrent = false,
            trainingTypes = types,
        }), profile.slotUuid, new LocalTraining(types, 1));
    }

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
        // The list is released while the window's base is still intact.
        if (disposing)
            m_scrollView.Dispose(true);
        base.Dispose(disposing);
    }
}
