/*
 * Lets the player page through the adult horses, give points to abilities and see the price in
 * gold and time before starting. initialize connects the ability rows to
 * updateRelatedToModifiedStat, lists the horses and selects the first; selectHorse then passes the
 * horse on to profile, rows, timer and button. The selection is held as m_horseUuids and
 * m_horseIndex, and the horse is looked up from these when needed. refresh rebuilds the list and
 * then restores the selection and, where still valid, the points.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Training;

/// <summary>Gives out points of training to one horse. They cost gold and time, and end at what the horse can reach.</summary>
public partial class UITrainingStartWindow : UIGameWindow
{
    private UITrainingStartHorseProfile m_horseProfile = null!;
    private UITrainingStartTypes m_types = null!;
    private UITrainingStartCost m_cost = null!;
    private UITrainingStartTime m_time = null!;
    private UIInteractableButton m_nextHorseButton = null!;
    private UIInteractableButton m_prevHorseButton = null!;
    private Label m_selectHorseIndex = null!;
    private UITrainingStartSkipButton m_startSkipButton = null!;
    private List<string> m_horseUuids = [];
    private int m_horseIndex;

    /// <summary>
    /// Each read is a new lookup, so methods keep the result in a local and check it for null.
    /// ElementAtOrDefault yields null on an empty list where an indexer would throw.
    /// </summary>
    private LocalMyHorse? horse => ItemHelper.instance.findSelectHorseByUuid(m_horseUuids.ElementAtOrDefault(m_horseIndex));

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_startSkipButton.initialize((data as UITrainingStartWindowData)?.slotUuid ?? "", m_types.makeLocalTraining);
        foreach (UITrainingStartType type in m_types.m_types)
            type.changed = updateRelatedToModifiedStat;
        listHorses();
        selectHorse(0);
    }

    /// <summary>The points that were given out stay, unless the horse has left or has something else to do.</summary>
    public override void refresh()
    {
        base.refresh();
        string? shownUuid = horse?.uuid;
        // Horse and points are read before anything is rebuilt: listHorses may change the order,
        // and selectHorse hands a horse to the rows again.
        int[] points = [.. m_types.m_types.Select(static type => type.trainingStat)];
        listHorses();
        int place = m_horseUuids.FindIndex(uuid => uuid == shownUuid);
        // If the horse has left, the old index is kept and selectHorse wraps it: index 2 in a list
        // that shrank to two horses becomes (2 + 2) % 2 = 0. The points are then not carried over
        // to the other horse.
        selectHorse(place >= 0 ? place : m_horseIndex);
        if (place < 0 || m_types.isActiveDisable)
            return;

        foreach (var (type, chosen) in m_types.m_types.Zip(points))
        {
            if (chosen > 0)
                type.setTrainingStat(chosen);
        }
    }

    /// <summary>Behind the last comes the first.</summary>
    public void selectHorse(int index)
    {
        int count = m_horseUuids.Count;
        // Adding count makes a step back from the first horse work: with three horses, -1 gives 2
        // and 3 gives 0. An index below -count would still come out negative. An empty list is
        // handled apart, since % 0 would throw; the label then reads 0/0.
        m_horseIndex = count == 0 ? 0 : (index + count) % count;
        m_selectHorseIndex.Text = FormattableString.Invariant($"{Math.Min(m_horseIndex + 1, count)}/{count}");
        if (horse is not { } shown)
            return;

        m_horseProfile.setHorse(shown);
        m_types.setHorse(shown);
        m_time.setHorse(shown);
        m_startSkipButton.setHorse(shown);
        m_cost.Owner.SetActive(!m_types.isActiveDisable);
    }

    public void onPrevHorse() => selectHorse(m_horseIndex - 1);

    public void onNextHorse() => selectHorse(m_horseIndex + 1);

    /// <summary>
    /// Called when a row's points change. With 3 points, a price of 20 and a time of 10, the cost
    /// is 60 and 3 * 10 * 60 = 1800 goes through reduceCoolTime, so the house affects the time but
    /// not the gold. Without points the start button is off.
    /// </summary>
    public void updateRelatedToModifiedStat()
    {
        if (horse is not { } shown || GameTableHelper.instance.findHorseGradeRow(shown) is not { } row)
            return;

        int points = m_types.getTotalTrainingStat();
        m_cost.setCurrencyValue(points * row.trainingPrice);
        m_time.setCoolTime(GameCoolTimeHelper.getInstance().reduceCoolTime(eFarmHouse.Trainning, points * row.trainingTime * 60));
        m_startSkipButton.setInteractableStartButton(points > 0);
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>Another horse may be lent, or come to the vet, from a window that lies over this one.</summary>
    protected override void messageClose(object? data)
    {
        // With no horse shown and no string in data, both sides are null and the window closes as
        // well.
        if (horse?.uuid == data as string)
            base.messageClose(data);
    }

    protected override void messageHorseStatus(object? data)
    {
        if (horse is { } shown && shown.uuid == data as string && !isClosing)
            refresh();
    }

    private void listHorses()
    {
        // Only the uuids are kept, in the order TrainingOrder gives. A caller has to run
        // selectHorse afterwards, because the old index may now mean another horse or none.
        m_horseUuids = [.. TrainingOrder.sort(ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult), RaceHorseStat.Abilities).Select(static horse => horse.uuid)];
        m_nextHorseButton.setInteractable(m_horseUuids.Count > 1);
        m_prevHorseButton.setInteractable(m_horseUuids.Count > 1);
    }
}
