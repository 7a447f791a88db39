/*
 * Offers one training course with its duration, and either a start button or a lock with the level
 * needed. initialize takes the course's row id from Data, while duration and lock are set by the
 * owner through setCoolTime and setStartOrLock. A click on the start button sends the row id to
 * the server, and a successful answer refreshes the training window and restarts the timer.
 */
using Fernhoof.Client;
using Fernhoof.Missions;
using Fernhoof.Training;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A training course: how long it takes, and from which level of the horse on.</summary>
public class UITrainingScrollItem : UIScrollItem
{
    private Label m_coolTime = null!;
    private Label m_unlockLevel = null!;
    private SceneObject m_start = null!;
    private SceneObject m_lock = null!;
    private int m_trainingRowId;

    internal static SceneObject build()
    {
        var item = new UITrainingScrollItem();
        return Ui.box("Course", new RectTransform { SizeDelta = new(0f, 88f) }, Theme.Row,
            Ui.icon("Clock", RectTransform.At(Anchor.Left, 16f, 0f, 48f, 48f), "icon_clock"),
            item.m_coolTime = Ui.label("Time", RectTransform.Fill(80f, 0f, 240f), "", 25f, Theme.Ink, Anchor.Left, FontWeight.Black),
            item.m_start = UIMissionGoal.on(Ui.button("Start", RectTransform.At(Anchor.Right, -16f, 0f, 200f, 60f), StringHelper.get("common_training_start"), item.onClick), 1, eMission.Training).Owner,
            item.m_lock = Ui.group("Lock", RectTransform.At(Anchor.Right, -16f, 0f, 200f, 60f),
                Ui.icon("Icon", RectTransform.At(Anchor.Left, 20f, 0f, 44f, 44f), "icon_lock"),
                item.m_unlockLevel = Ui.label("Level", RectTransform.Fill(74f), "", 23f, Theme.InkSoft, Anchor.Left))).Owner.Add(item);
    }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Data of another type, or none, gives row id 0.
        m_trainingRowId = (baseData as Data)?.trainingRowId ?? 0;
    }

    /// <summary>In hours, or minutes when it takes less than one.</summary>
    public void setCoolTime(int seconds)
    {
        // One unit is shown at a time: 1800 seconds hold no full hour and read as 30 minutes, and
        // above an hour the minutes are not shown.
        int hours = TimeHelper.secondToHour(seconds);
        m_coolTime.Text = hours > 0 ? StringHelper.get("common_hours", hours) : StringHelper.get("common_minutes", TimeHelper.secondToMinute(seconds));
    }

    public void setStartOrLock(int needHorseLevel, int horseLevel)
    {
        // The needed level itself is enough: for a course from level 5 on, a horse of level 5 can
        // start and one of level 4 sees the lock with level 5.
        bool isOpen = horseLevel >= needHorseLevel;
        m_start.SetActive(isOpen);
        m_lock.SetActive(!isOpen);
        if (!isOpen)
            m_unlockLevel.Text = StringHelper.levelToStr(needHorseLevel);
    }

    public override void onClick() => requestStartTraining();

    public void requestStartTraining()
    {
        // A failed or missing answer ends here, so neither window nor timer changes for a training
        // that did not start.
        if (GameServer.getInstance().request<S2C_StartTraining>(new C2S_StartTraining { trainingRowId = m_trainingRowId }) is not { isSuccess: true } answer)
            return;

        // The window may not be open, in which case there is nothing to refresh.
        GameUIHelper.getInstance().getWindow<UITrainingWindow>(nameof(eResource.UITrainingWindow))?.refresh();
        // Type and end of the timer are taken from the server's answer, not from what the row
        // shows.
        GameCoolTimeHelper.getInstance().restartTraining(answer.trainingType, answer.coolTime);
    }

    public sealed class Data : BaseData
    {
        public int horseLevel;
        public int trainingRowId;
    }
}
