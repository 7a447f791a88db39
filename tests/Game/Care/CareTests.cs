/*
 * Opens the windows and lists for treatment, training, staff and breeding one at a time, and
 * checks both the horse behind them and what they show. The fixture it derives from supplies the
 * host, the horses, the windows and the time. Tests set a state on a horse or the server, open the
 * window, let the host run so that it can react, and then read horse and labels. Some click
 * through the host, others call the window's own methods. Long waits are skipped by advancing the
 * time, but the host must still run afterwards for a window to notice.
 */
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Objects;
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Training;
using Fernhoof.Unused;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Treatment, the choice of a training, the staff, and a mare in foal.</summary>
public class CareTests : HorseFixture
{
    /// <summary>
    /// Asked from the server at each use, so the checks see the server's horse and no earlier copy
    /// of the reference.
    /// </summary>
    private static LocalMyHorse Current => GameServer.getInstance().getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;

    [Test]
    public void medicineMakesAHurtHorseWell()
    {
        Current.itemEvent = eItemEvent.SelfPlayInjury;
        Ui.openGameWindow<UIWindow>(new UICureWindowData { resourceId = eResource.UICureWindow, horseEvent = eItemEvent.SelfPlayInjury });
        Host.Run(0.5f);
        Host.Click("Medicine");
        Host.Run(0.5f);
        Assert.That(Current.itemEvent, Is.EqualTo(eItemEvent.None));
    }

    [TestCase(0)]
    [TestCase(20)]
    public void aTreatedHorseIsWellWhenItsTimeIsOver(int seconds)
    {
        Current.itemEvent = eItemEvent.SelfPlayInjury;
        // An end time of 0 means no wait at all: the horse is well within the first second. With
        // 20 seconds it must still be hurt by then.
        UIHorseCureCoolTime.open(eItemEvent.SelfPlayInjury, seconds == 0 ? 0 : TimeHelper.getCoolTime(seconds), null);
        Host.Run(1f);
        Assert.That(Current.itemEvent, Is.EqualTo(seconds == 0 ? eItemEvent.None : eItemEvent.SelfPlayInjury));
        // One second past the end, so the countdown is over whatever the rounding. The three
        // seconds of running let the window heal the horse and close.
        Time.Advance(TimeSpan.FromSeconds(seconds + 1));
        Host.Run(3f);
        Assert.That(Current.itemEvent, Is.EqualTo(eItemEvent.None));
        Assert.That(Host.World.FindComponent<UIHorseCureCoolTime>().IsAlive(), Is.False);
    }

    [Test]
    public void onlyWhatCanGetBetterIsChosen()
    {
        LocalMyHorse horse = Horses[0];
        horse.stat.speed = 99f;
        UITrainSelectScrollView list = build<UITrainSelectScrollView>();
        var data = new UITrainSelectScrollView.Data { horseUuid = horse.uuid };
        list.initialize(data);
        // All five stats stay in the list, the full one included; only the choice passes over
        // speed to the next.
        Assert.That((list.itemCount, list.selected), Is.EqualTo((5, eTraining.Accel)), "speed is at its best");

        Host.Run(0.1f);
        click(list, 3);
        Assert.That((list.selected, countMarks(list)), Is.EqualTo((eTraining.Endurance, 1)));
        // Row 0 is speed, at 99. The click must leave the earlier choice as it was.
        click(list, 0);
        Assert.That(list.selected, Is.EqualTo(eTraining.Endurance), "a full stat can't be chosen");

        // With nothing left to better, the same list set up again has no choice and no mark.
        foreach (eTraining stat in Enum.GetValues<eTraining>())
            horse.stat.setStat(stat, 99f);
        list.initialize(data);
        Assert.That((list.selected, countMarks(list)), Is.EqualTo((eTraining.None, 0)));
    }

    /// <summary>Training goes by whole points: half a point can't be learned.</summary>
    [TestCase(49.6f, false)]
    [TestCase(48.6f, true)]
    public void onlyWhoCanLearnIsSentToTheRing(float speed, bool canLearn)
    {
        // Every horse gets the same values, so it doesn't matter which one the window offers. The
        // limit of 49.9 counts as 49: from 49.6, also 49, there is nothing to gain, while 48.6
        // counts as 48 and has one point left.
        foreach (LocalMyHorse horse in Horses)
            (horse.stat.speed, horse.statSave.speed, horse.statMaxSave.speed) = (speed, 49.9f, 0f);
        Ui.openGameWindow<UIWindow>(new UITrainSelectWindowData { resourceId = eResource.UITrainingSelectWindow });
        Host.Run(0.5f);
        Host.Click("Train");
        Host.Run(0.5f);
        Assert.That(UIHelper.instance.windowHelper.getCurrentName(), Is.EqualTo(canLearn ? "UITrainingActionWindow" : "UITrainingSelectWindow"));
    }

    /// <summary>Held, the button counts on, and letting go adds nothing.</summary>
    [Test]
    public void manyPointsTakeOneLongPress()
    {
        LocalMyHorse horse = Horses[0];
        // Raises the horse's limit far enough that holding the button for two seconds doesn't run
        // into it.
        horse.statMaxSave.speed = 90f;
        var window = Ui.openGameWindow<UITrainingStartWindow>(new UITrainingStartWindowData { resourceId = eResource.UITrainingStartWindow })!;
        Host.Run(1f);
        var speed = window.Owner.GetComponentsInChildren<UITrainingStartType>().First(static type => type.m_trainingType == eTraining.Speed);
        Host.Click("Speed/More");
        Assert.That(speed.trainingStat, Is.EqualTo(1));

        // No place is given, so this relies on the pointer still being on "More" after the click
        // above.
        InputState.Current.Press();
        Host.Run(2f);
        // Read while the button is still down: if letting go counted as one more click, the value
        // afterwards would be higher. More than ten in two seconds shows that the press repeats.
        int held = speed.trainingStat;
        InputState.Current.Release();
        Host.Run(0.2f);
        Assert.That((held > 10, speed.trainingStat), Is.EqualTo((true, held)));
    }

    /// <summary>Whoever looks at another horse meanwhile, and lends it, comes back to his choice.</summary>
    [TestCase(0, false)]
    [TestCase(1, true)]
    public void aTrainingIsPutTogetherUntilItsHorseIsBusy(int lent, bool isOpen)
    {
        var window = Ui.openGameWindow<UITrainingStartWindow>(new UITrainingStartWindowData { resourceId = eResource.UITrainingStartWindow })!;
        var card = window.Owner.GetComponentInChildren<UITrainingStartHorseProfile>()!;
        // Leafs on until the card shows the first horse, so that index 0 below is the horse being
        // looked at and index 1 another one. The loop ends only if that name comes up.
        while (card.m_horseName.Text != Horses[0].name)
            Host.Click("Next");
        // Lending the horse on the card closes the window; lending the other one leaves it open.
        GameServer.getInstance().requestStartHorseEvent(Horses[lent].uuid, "", eItemEvent.Rent);
        Host.Run(1f);
        Assert.That(Ui.isExistWindow(eResource.UITrainingStartWindow), Is.EqualTo(isOpen));
    }

    /// <summary>The same where the horse for a short training is chosen.</summary>
    [TestCase(eItemEvent.Training, false)]
    [TestCase(eItemEvent.Rent, true)]
    public void aHorseForTheRingIsChosenUntilOneIsSentThere(eItemEvent begun, bool isOpen)
    {
        Ui.openGameWindow<UIWindow>(new UITrainSelectWindowData { resourceId = eResource.UITrainingSelectWindow });
        Host.Run(0.5f);
        // The same horse is made busy in both cases. Only a training begun closes this window,
        // while a rent leaves the choice open.
        GameServer.getInstance().requestStartHorseEvent(Horses[0].uuid, "", begun, null, "", new LocalTraining(eTraining.Speed, 1));
        Host.Run(1f);
        Assert.That(Horses[0].itemEvent, Is.EqualTo(begun));
        Assert.That(Ui.isExistWindow(eResource.UITrainingSelectWindow), Is.EqualTo(isOpen));
    }

    [Test]
    public void aTrainedHorseIsFetchedWhereTrainingsStart()
    {
        LocalMyHorse horse = Horses[0];
        UIWindow window = Ui.openGameWindow<UIWindow>(new UITrainingStartWindowData { resourceId = eResource.UITrainingStartWindow })!;
        var card = window.Owner.GetComponentInChildren<UITrainingStartHorseProfile>()!;
        while (card.m_horseName.Text != horse.name)
            Host.Click("Next");
        Host.Run(0.5f);
        // Three presses make three points, and the cost shown must be three times the price for
        // the horse's grade.
        for (int i = 0; i < 3; i++)
            Host.Click("More");
        int price = 3 * GameTableHelper.instance.findHorseGradeRow(horse)!.trainingPrice;
        Assert.That(window.Owner.Tree().First(static part => part.Name == "Cost").GetComponentInChildren<Label>()!.Text, Is.EqualTo(StringHelper.getCommaInt(price)));

        int speed = (int)horse.stat.speed;
        // A training of two points is put on the horse by hand while the window is open, so the
        // window has to be told by a message that the horse's state has changed.
        horse.setTraining(new LocalTraining(eTraining.Speed, 2));
        horse.itemEvent = eItemEvent.TrainingDone;
        window.recvMessage(eMessageUI.HorseStatus, horse.uuid);
        Host.Run(0.5f);
        // The numbers stand between tags in the label. Taking in the > and < makes sure a whole
        // number is matched: 12 would otherwise be found in 112 as well.
        Assert.That(card.m_totalStat.Text, Does.Contain($">{horse.stat.totalStat}<").And.Contains($">{horse.statSave.totalStat + horse.statMaxSave.totalStat}<"));

        // The button now fetches the finished training instead of starting one. Speed rises by the
        // two points learnt, not by the three chosen before.
        Host.Click("Start");
        Host.Run(0.5f);
        Assert.That((horse.itemEvent == eItemEvent.TrainingDone, (int)horse.stat.speed), Is.EqualTo((false, speed + 2)));
    }

    [Test]
    public void theListOfPatientsHasNobodyElse()
    {
        // Five copies named 0 to 4, of which 1 and 3 are being treated. The list is given all five
        // and must do the sorting out itself.
        LocalMyHorse[] horses = [.. Enumerable.Range(0, 5).Select(i => new LocalMyHorse(Horses[0]) { name = $"{i}", itemEvent = i is 1 or 3 ? eItemEvent.Cure : eItemEvent.None })];
        ItemHelper.instance.addRange(horses);
        UICureScrollView list = build<UICureScrollView>();
        list.initialize(new UICureScrollView.Data { horses = [.. horses] });
        Assert.That(Enumerable.Range(0, list.itemCount).Select(i => list.getItem<UICureScrollItem>(i)!.m_textName.Text), Is.EqualTo(new[] { "1", "3" }));
    }

    [Test]
    public void aTrainingCourseIsCountedDownAndEndedAtOnce()
    {
        GameCoolTimeHelper.getInstance().restartTraining(eTraining.Gallop, Time.Now.AddSeconds(90).Ticks);
        var window = (UIImmediatelyCompleteTrainingWindow)Ui.openGameWindow<UIWindow>(
            new UIImmediatelyCompleteTrainingWindowData { resourceId = eResource.UIImmediatelyCompleteTrainingWindow, trainingType = eTraining.Gallop })!;
        Label left = window.Owner.Tree().First(static part => part.Name == "Left").GetComponent<Label>()!;
        // Read before the host runs, while the full 90 seconds are still left.
        Assert.That(left.Text, Is.EqualTo("00:01:30"));

        Host.Run(0.5f);
        window.requestCompleteTraining(isShowAd: true);
        Assert.That(left.Owner.ActiveSelf, Is.False, "it has ended");
        // The countdown disappears at once, but the window itself takes a moment to close.
        Host.Run(3f);
        Assert.That(window.IsAlive(), Is.False);
    }

    [Test]
    public void theStaffCardTellsWhoIsBusyAndLeafsRound()
    {
        LocalMyHorse horse = Horses[0];
        horse.itemEvent = eItemEvent.GrowUp;
        // The third of the staff is busy with the growing horse and bound to it by its uuid; the
        // other two are free.
        LocalNpc[] staff = [.. Enumerable.Range(0, 3).Select(i => new LocalNpc($"npc{i}", "") { id = 3111, parentsType = (int)eItem.Npc, childType = (int)eNpc.Mating, level = 1 })];
        (staff[2].itemEvent, staff[2].horseuuid) = (eItemEvent.GrowUp, horse.uuid);
        ItemHelper.instance.addRange(staff);
        var mating = (UIMatingWindow)Ui.openGameWindow<UIWindow>(new UIMatingWindowData { resourceId = eResource.UIMatingWindow })!;
        UINpcProfile card = mating.Owner.GetComponentInChildren<UINpcProfile>()!;
        Assert.That((card.m_txtNpcCount.Text, card.m_objStatus.ActiveSelf), Is.EqualTo(("1/3", false)));

        // Going back from the first card leads to the last, 3/3, and going on from there returns
        // to 1/3. The busy sign must follow the card on both steps.
        card.onPrevNpc();
        Assert.That((card.m_txtNpcCount.Text, card.m_objStatus.ActiveSelf), Is.EqualTo(("3/3", true)));
        // The wait to be shortened belongs to the horse, which is found through the staff member
        // on the card.
        card.OnClickSkip();
        Assert.That(Ui.isExistWindow(eResource.UIHorseTimeReduceWindow), "her horse's wait can be shortened");
        card.onNextNpc();
        Assert.That((card.m_txtNpcCount.Text, card.m_objStatus.ActiveSelf), Is.EqualTo(("1/3", false)));
    }

    /// <summary>
    /// The window lists a line for each kind the foal may have: parents of the same kind give one,
    /// of two kinds give two.
    /// </summary>
    [TestCase(1, 1, 1)]
    [TestCase(1, 2, 2)]
    public void aMareInFoalTellsWhatMayCome(int mareKind, int studKind, int lines)
    {
        var window = (UIMatingResultWindow)Ui.openGameWindow<UIWindow>(new UIMatingResultWindowData
        {
            resourceId = eResource.UIMatingResultWindow, myHorseUuid = Horses[0].uuid, myHorseKindId = mareKind, studHorseKindId = studKind,
            myHorseGrade = eHorseGrade.C, studHorseGrade = eHorseGrade.C, coolTime = Time.Now.AddSeconds(5).Ticks,
        })!;
        Host.Run(0.5f);
        Assert.That(window.Owner.Tree().First(static part => part.Name == "Kind").GetComponent<Label>()!.Text!.Split('\n'), Has.Length.EqualTo(lines));
        Assert.That((Host.CanTouch("BornNow"), Host.CanTouch("Born")), Is.EqualTo((true, false)));
        // The birth was set five seconds ahead, so six are past it. Until then it can only be
        // hastened, and afterwards the other button takes over.
        Time.Advance(TimeSpan.FromSeconds(6));
        Host.Run(1.5f);
        Assert.That((Host.CanTouch("BornNow"), Host.CanTouch("Born")), Is.EqualTo((false, true)));
    }

    /// <summary>
    /// Calls the row's handler directly, so the row needn't be within reach of the pointer, and
    /// then runs a frame for the list to take up the choice.
    /// </summary>
    private void click(UIScrollView list, int row)
    {
        list.getItem(row)!.Owner.GetComponent<UITrainProfile>()!.OnClickTrain();
        Host.Frame();
    }

    /// <summary>
    /// Counts the rows that show the mark, so a mark left behind on an earlier choice is noticed as
    /// well.
    /// </summary>
    private static int countMarks(UIScrollView list) => Enumerable.Range(0, list.itemCount).Count(i => list.getItem(i)!.Owner.GetComponent<UITrainProfile>()!.m_objSelect.ActiveSelf);

    /// <summary>
    /// The template is found by the name of the type, so this works for lists whose prefab bears
    /// the same name as their class. The list is put into the main safe area before it is handed
    /// out; setting it up with data is left to the caller.
    /// </summary>
    private T build<T>()
        where T : UIScrollView
    {
        SceneObject list = Templates.Build($"UI/Prefab/{typeof(T).Name}")!;
        UIHelper.setParent(UIHelper.instance.mainSafeArea!, list, SetParentOption.notFullAndReset());
        return list.GetComponent<T>()!;
    }
}
