/*
 * Plays the entry to a race through the windows of a running farm. FarmVisit brings the host and
 * the server; enter opens the entry, and the tests then click, send messages or change horses and
 * read the screen or the loaded race. The client keeps its items in ItemHelper while the server
 * has databases of its own, and the tests write to both. What is changed behind a window's back
 * shows after a message, a refresh or a new entry, often with a moment of host time.
 */
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using Fernhoof.Scenery;
using Fernhoof.Simulation;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class RaceEntryTests
{
    /// <summary>
    /// The item id of a ticket for looking on. It is used together with the kind RaceViewTicket and
    /// the place 1.
    /// </summary>
    private const int Ticket = 14001;

    private FarmVisit m_farm = null!;

    private static long Gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    /// <summary>
    /// Looked up anew each time from the card on the screen, so it changes with the choice of the
    /// horse. A test that compares before and after must keep the horse in a variable.
    /// </summary>
    private static LocalMyHorse Runner => ItemHelper.instance.findSelectHorseByUuid(profile.itemUuid)!;

    /// <summary>
    /// Null while the entry is not open. The card and the field below rely on it being open.
    /// </summary>
    private static UIRaceStartWindow? window => GameUIHelper.getInstance().getWindow<UIRaceStartWindow>(nameof(eResource.UIRaceStartWindow));

    private static UIHorseProfile profile => window!.Owner.GetComponentInChildren<UIHorseProfile>()!;

    private static IReadOnlyList<UIRaceStartHorse.Data> field => window!.Owner.GetComponentInChildren<UIRaceStartHorseList>()!.getHorseData();

    [SetUp]
    public void visit() => m_farm = new FarmVisit();

    [TearDown]
    public void leave() => m_farm.Dispose();

    [Test]
    public void theRaceIsRunByTheFieldThatWasShown()
    {
        enter(101);
        // Chances are percentages and share out the whole field.
        Assert.That(field.Sum(static horse => horse.odds), Is.EqualTo(100f).Within(0.01f));
        Assert.That(field.Select(static horse => horse.odds), Is.Ordered.Descending);
        // Taken before the start and sorted by name, because the entry lists the horses by chance
        // and the race need not keep that order.
        string[] shown = [.. field.Select(static horse => horse.name).Order()];
        string mine = Runner.name;
        int fee = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 101)!.fee;
        long gold = Gold;

        m_farm.click("Go");
        // Go asks how the race is to be run, and Manual answers that the player rides.
        m_farm.click("Manual");

        Assert.That(m_farm.host.RunUntil(static () => SceneHelper.instance.loadData is RaceSceneData, 10f), "the race is loaded");
        var race = (RaceSceneData)SceneHelper.instance.loadData!;
        Assert.That(race.horseDatas.Select(static horse => horse.horseName).Order(), Is.EqualTo(shown));
        Assert.That(race.horseDatas.Single(static horse => horse.isMyHorse).horseName, Is.EqualTo(mine));
        Assert.That(race.controlMode, Is.EqualTo(eGameWatchType.Manual));
        // The fee is taken once, although two clicks lead to the start.
        Assert.That(gold - Gold, Is.EqualTo(fee));
    }

    /// <summary>What a champion wears helps it to carry the weight of earlier wins, and no ability counts beyond what the race admits.</summary>
    [Test]
    public void theChancesAreThoseWithWhichTheHorseRuns()
    {
        const int LastRace = 1505;
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 10_000;
        enter(LastRace);
        LocalMyHorse runner = Runner;
        runner.grade = eHorseGrade.SSS;
        // The weight of earlier wins is kept on the server, for this horse and this race.
        m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).addPenaltyPoint(runner.uuid, LastRace, 6f);
        m_farm.server.getDB<FarmDB>(nameof(eDB.Farm)).farms.getCurItem().ForEach(static worn => worn.level = 15);
        // Starts at 100 so that the loop is entered.
        float shown = 100f;
        // Speed stays at 250, and the other abilities go down by one from 150 until the chance is
        // 60 or less. Near 100 a wrong calculation would hardly show, as the horse would win
        // either way.
        for (float ability = 150f; shown > 60f; ability--)
        {
            runner.stat = new RaceHorseStat(250f, ability, ability, ability, ability, 90f, ePreferencePosition.One);
            // Choosing the same horse again makes the window work out the chances from the changed
            // abilities.
            window!.setStatus(eRaceStartStatus.ChangeHorse, runner.uuid);
            shown = field.Single(static horse => horse.isMyHorse).odds;
        }

        m_farm.click("Go");
        m_farm.click("Manual");

        Assert.That(m_farm.host.RunUntil(static () => SceneHelper.instance.loadData is RaceSceneData, 10f), "the race is loaded");
        var race = (RaceSceneData)SceneHelper.instance.loadData!;
        // The loaded race, reckoned with the rider's own share of taps, has to give what the entry
        // showed. The lower limit of 30 makes sure that the loop has not dropped to a chance too
        // small to tell.
        Assert.That(shown, Is.EqualTo(ShownChances.find(race, m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).riding.share)[race.myHorseNumber - 1]).Within(0.1f).And.GreaterThan(30f));
    }

    /// <summary>Its card is shown anew then, as it is on the farm.</summary>
    [Test]
    public void theBarsKeepTheWeightOfWinsWhenTheHorseHasRested()
    {
        enter(203);
        string light = bars();
        m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).addPenaltyPoint(Runner.uuid, 203, 6f);
        // The weight was written on the server alone, so the bars take it up with this message.
        window!.recvMessage(eMessageUI.ChangeCondition, Runner.uuid);
        string heavy = bars();
        Assert.That(heavy, Is.Not.EqualTo(light));

        // A second message draws the card anew by another way; the bars must not fall back to the
        // abilities without the weight.
        window.recvMessage(eMessageUI.HorseStatus, Runner.uuid);
        Assert.That(bars(), Is.EqualTo(heavy));

        // All labels of the bars are joined, so a change in any one of them counts.
        static string bars() => string.Join(" ", profile.m_BarAbility!.m_slideStat.SelectMany(static bar => bar.Owner.GetComponentsInChildren<Label>()).Select(static label => label.Text));
    }

    [Test]
    public void gearChangesStatsAndChances()
    {
        enter(101);
        float before = mine().odds;
        // Remembered to see later that the new piece has replaced it and is not worn besides.
        int worn = window!.Owner.GetComponentInChildren<UIItemInfo>()!.curId;

        // A better bridle arrives.
        var better = GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemKind((int)eItem.Equip, (int)eEquip.Head).Last();
        give(better.parentsType, better.childType, better.id);
        // The entry is opened anew with the bridle already owned, and it is then chosen by its id.
        window.onClose();
        m_farm.host.Run(1f);
        enter(101);
        GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.SelectItem, better.id);
        m_farm.click("PutOn");

        Assert.That(window!.Owner.GetComponentInChildren<UIItemInfo>()!.curItemList, Does.Contain(better.id).And.Not.Contain(worn));
        Assert.That(mine().odds, Is.GreaterThan(before));

        static UIRaceStartHorse.Data mine() => field.Single(static horse => horse.isMyHorse);
    }

    /// <summary>Whatever ails the runner, the way to its cure is on the same screen.</summary>
    [TestCase(eItemEvent.RaceInjury)]
    [TestCase(eItemEvent.SelfPlayInjury)]
    [TestCase(eItemEvent.Disease)]
    public void aRunnerIsCuredInTheEntry(eItemEvent harm)
    {
        enter(101);
        LocalMyHorse runner = Runner;
        runner.itemEvent = harm;
        // The harm was set directly on the horse, so the window has to be told before Go can offer
        // the cure.
        window!.recvMessage(eMessageUI.HorseStatus, runner.uuid);
        m_farm.click("Go");
        long gold = Gold;
        m_farm.click("Cash");
        // Exactly the price for the horse's grade is paid. For a row to pass, both the cure and
        // the price must be right.
        Assert.That((runner.isHurt, Gold), Is.EqualTo((false, gold - GameTableHelper.instance.findHorseGradeRow(runner)!.curePrice)));
    }

    /// <summary>From the last question a way leads to the shop, and from there to the stable.</summary>
    [TestCase(true)]
    [TestCase(false)]
    public void aRunnerThatIsSoldOrLentOutLeavesTheStartToAnother(bool isSold)
    {
        enter(101);
        m_farm.click("Go");
        // Kept now, because the sale brings another runner onto the card.
        string gone = Runner.uuid;
        if (isSold)
            FarmHorseController.getInstance().requestSellHorse(gone, null);
        else
            Runner.itemEvent = eItemEvent.Rent;

        // The question was opened while the horse was still there. Answering it now has to lead
        // back to the entry.
        m_farm.click("Manual");
        Assert.That(UIHelper.instance.windowHelper.getCurrentWindow(), Is.SameAs(window), "no error lies over the entry");
        // A sold horse is replaced without the player's help. One that is lent out still belongs
        // to him and stays on the card until he turns to the next.
        if (!isSold)
            profile.onNextHorse();
        m_farm.click("Go");
        m_farm.click("Manual");
        Assert.That(SceneHelper.instance.loadData, Is.InstanceOf<RaceSceneData>());
    }

    [TestCase(true)]
    [TestCase(false)]
    public void lookingOnTakesATicketIfTheRaceStarts(bool canPay)
    {
        give((int)eItem.RaceViewTicket, 1, Ticket);
        give((int)eItem.RaceViewTicket, 1, Ticket);
        enter(102);
        LocalMyHorse runner = Runner;
        int tickets = ItemHelper.instance.findFirstItemCount(eItem.RaceViewTicket);
        // Without gold the fee can't be paid, and the race must not start.
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = canPay ? 1000 : 0;
        m_farm.click("Go");
        // No time is run after this click, so that the horse's condition can be changed while the
        // race is still loading.
        m_farm.click("Auto", seconds: 0f);
        // Its last second of rest may pass while the race is being loaded.
        FarmHorseController.getInstance().requestAddHorseCondition(runner.uuid, 100f, null);
        m_farm.host.Run(0.6f);

        Assert.That(SceneHelper.instance.loadData is RaceSceneData { controlMode: eGameWatchType.Auto }, Is.EqualTo(canPay));
        // Counted on the server, where the ticket is taken. If the start fails, it must still be
        // there.
        int left = m_farm.server.getDB<ItemDB>(nameof(eDB.Item)).getCount((int)eItem.RaceViewTicket, 1, Ticket);
        Assert.That(left, Is.EqualTo(canPay ? tickets - 1 : tickets));
    }

    /// <summary>Fully trained horses, and no others. Who has won here carries weight for that.</summary>
    [TestCase(40f, 100f, false, "race_lesson_breed")]
    [TestCase(40f, 100f, true, "")]
    [TestCase(52f, 15f, false, "race_lesson_tired")]
    public void onlyWhoNeedsAStrongerHorseIsSentToBuyOne(float ability, float condition, bool hasWon, string expected)
    {
        const int LastOfMexico = 205;
        // Auto needs a ticket.
        give((int)eItem.RaceViewTicket, 1, Ticket);
        // All horses are made alike with nothing left to learn, so neither a better horse nor
        // training can be advised. At 40 the runner is too weak even when fresh. At 52 it is held
        // back by its condition of 15. With the weight of a win, nothing is said.
        foreach (LocalMyHorse horse in ItemHelper.instance.getMyHorseAll())
        {
            (horse.stat, horse.statMaxSave, horse.preferTrack) = (new RaceHorseStat(ability, ability, ability, ability, ability, condition, ePreferencePosition.One), new RaceHorseStat(), ePreferenceTrack.Grass);
            if (hasWon)
                m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).addPenaltyPoint(horse.uuid, LastOfMexico, 1f);
        }

        enter(LastOfMexico);
        Assert.That(readLesson("Auto"), Is.EqualTo(expected.Length == 0 ? "" : StringHelper.get(expected)));
    }

    [Test]
    public void aHorseThatDoesNotFitIsReplacedOrExplained()
    {
        LocalMyHorse first = ItemHelper.instance.getMyHorseAll()[0];
        // This grade doesn't fit race 102, so the entry has to open with another horse.
        first.grade = eHorseGrade.SSS;
        enter(102);
        LocalMyHorse other = Runner;
        Assert.That(other.uuid, Is.Not.EqualTo(first.uuid));

        profile.onNextHorse();
        Assert.That(Runner.uuid, Is.EqualTo(first.uuid));
        // The horse proposed before is named as the stronger one that is free, since the one on
        // the card may not run at all.
        Assert.That(told(), Is.EqualTo([other.name, StringHelper.get("race_stronger_free")]), "it isn't the stronger one");
        Assert.That(window!.Owner.GetComponentInChildren<UINotSatisfiedConditionHorse>(), Is.Not.Null, "the reason is shown");
        // With a horse that doesn't fit, Go must not lead on to UIRaceSelectWindow.
        m_farm.click("Go");
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIRaceSelectWindow), Is.False);
    }

    [Test]
    public void theGiftOfARaceIsGivenOnceAfterTheWin()
    {
        RaceRecord career = FarmHorseController.getInstance().raceRecord!;
        openMap();
        long gold = Gold;
        m_farm.click("Reward");
        Assert.That(Gold, Is.EqualTo(gold), "not won yet");

        // A first place is entered in the record by hand, in place of running the race.
        var won = new Race(101);
        won.findRankingAndCreate(1).incCount();
        career.raceList.Add(won);
        // The map has been open all the while and doesn't know of the win until it is told.
        GameUIHelper.getInstance().sendMessageUI(eResource.UIRaceCountryMapWindow, eMessageUI.Refresh, 101);
        m_farm.host.Run(1f);
        m_farm.click("Reward");
        long gift = Gold - gold;
        Assert.That(gift, Is.EqualTo(450));
        // The gift was handed out by the click before, so this one must not add to it.
        m_farm.click("Reward");
        Assert.That(Gold - gold, Is.EqualTo(gift));
    }

    /// <summary>It is a chest that has to be opened at once.</summary>
    [Test]
    public void whoTurnsAwayFromTheMapFindsTheGiftThereNextTime()
    {
        RaceRecord career = FarmHorseController.getInstance().raceRecord!;
        // With 104 passed the way goes on to 201, where the map is opened below, while the chest
        // of 104 still waits.
        career.setPassed(104);
        var won = new Race(104);
        won.findRankingAndCreate(1).incCount();
        career.raceList.Add(won);
        m_farm.host.Run(1f);
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData { resourceId = eResource.UIRaceCountryMapWindow, eContinent = eContinental.NorthAmerica, raceId = 201 });
        // Long enough for the map to come up, but Escape still comes before the chest is opened.
        m_farm.host.Run(0.4f);
        m_farm.host.Key(Key.Escape);
        // Time for whatever was still under way when the map closed, which must not mark the gift
        // as received.
        m_farm.host.Run(2f);

        Assert.That(won.isReceive, Is.False, "nobody has seen the chest");
    }

    /// <summary>The last runner is at work: the best of the others is proposed, not the first.</summary>
    [Test]
    public void theBestFreeHorseRunsInstead()
    {
        List<LocalMyHorse> horses = ItemHelper.instance.getMyHorseAll();
        RaceRecord career = FarmHorseController.getInstance().raceRecord!;
        // The player has raced before, so there is a last runner to propose again.
        var run = new Race(101);
        run.findRankingAndCreate(6).incCount();
        career.raceList.Add(run);
        LocalMyHorse last = m_farm.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        last.itemEvent = eItemEvent.Training;
        // Taken from the end of the list, so that simply proposing the first free horse is less
        // likely to pass.
        LocalMyHorse best = horses.Last(horse => horse.uuid != last.uuid);
        best.stat.speed = 60f;

        enter(101);
        Assert.That(Runner.uuid, Is.EqualTo(best.uuid));
    }

    /// <summary>The horse that ran last is proposed again, however weak it is there.</summary>
    [TestCase(eItemEvent.None, 100f, "race_stronger_free")]
    [TestCase(eItemEvent.Condition, 30f, "race_stronger_tired", Description = "tired, and now no better than the runner")]
    [TestCase(eItemEvent.RaceInjury, 100f, "horse_state_injury")]
    [TestCase(eItemEvent.TrainingDone, 100f, "horse_state_training_end")]
    [TestCase(eItemEvent.Child, 100f, "horse_state_care_end")]
    [TestCase(eItemEvent.Rent, 100f, "horse_state_rent")]
    public void whoEntersAWeakHorseIsToldWhatKeepsTheBestOne(eItemEvent doing, float condition, string reason)
    {
        // One earlier run, in sixth place, makes the current horse the one that is proposed.
        var run = new Race(203);
        run.findRankingAndCreate(6).incCount();
        FarmHorseController.getInstance().raceRecord!.raceList.Add(run);
        LocalMyHorse weak = m_farm.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        LocalMyHorse best = ItemHelper.instance.getMyHorseAll().First(horse => horse.uuid != weak.uuid && horse.isAdult());
        // Little, and yet it wins more than twice as often.
        best.stat = weak.stat * 1.06f;
        (best.itemEvent, best.condition) = (doing, condition);
        if (doing == eItemEvent.TrainingDone)
        {
            // It was the weaker one, and what it learnt is not yet in its abilities.
            best.stat = weak.stat * 0.9f;
            // At 0.9 of the runner's abilities it looks weaker. It is stronger only if the 20
            // points of speed it has learnt are counted, though nobody has fetched it yet.
            best.setTraining(new LocalTraining(eTraining.Speed, 20));
        }

        enter(203);
        Assert.That(Runner.uuid, Is.EqualTo(weak.uuid));
        // The first label names the better horse, the second says what keeps it.
        Assert.That(told(), Is.EqualTo([StringHelper.get("race_stronger", best.name), StringHelper.get(reason)]));

        // With this speed the runner wins without help, so the notice has to go, although the
        // other horse hasn't changed.
        weak.stat.speed = 150f;
        window!.refresh();
        m_farm.host.Run(0.1f);
        Assert.That(told(), Is.Empty, "it will win all the same");
    }

    /// <summary>In a long race a horse needs its last breath long before it looks tired.</summary>
    [TestCase(203, 85f, eItemEvent.None, false)]
    [TestCase(204, 85f, eItemEvent.None, true)]
    [TestCase(204, 85f, eItemEvent.Condition, true)]
    [TestCase(204, 85f, eItemEvent.Training, false, Description = "it can't be fed there")]
    [TestCase(204, 100f, eItemEvent.None, false)]
    public void feedIsAdvisedWhereItHelps(int raceId, float condition, eItemEvent doing, bool isAdvised)
    {
        // All horses get the same condition and occupation, so it doesn't matter which one is
        // proposed.
        foreach (LocalMyHorse horse in ItemHelper.instance.getMyHorseAll())
            (horse.condition, horse.itemEvent) = (condition, doing);
        enter(raceId);
        // The notice is part of the window even when hidden, so its own switch is read. At a
        // condition of 85 it is shown for race 204 but not for 203.
        Assert.That(window!.Owner.Tree().First(static part => part.Name == "ConditionNotice").ActiveSelf, Is.EqualTo(isAdvised));
    }

    /// <summary>Who wins a little more often than not still gains much by a better horse.</summary>
    [Test]
    public void aFairChanceDoesNotHideABetterHorse()
    {
        enter(203);
        LocalMyHorse runner = Runner;
        // The other horse is three times as strong in everything, which leaves no doubt that it
        // would win more often.
        ItemHelper.instance.getMyHorseAll().First(horse => horse.uuid != runner.uuid && horse.isAdult()).stat = runner.stat * 3f;
        // Speed goes up in small steps until the chance just passes 52, so that it ends a little
        // above even and not far beyond.
        while (field.First(static horse => horse.isMyHorse).odds <= 52f)
        {
            runner.stat.speed += 0.2f;
            window!.refresh();
            window.setStatus(eRaceStartStatus.ChangeHorse, runner.uuid);
        }

        m_farm.host.Run(0.1f);
        // The field is in order of chance, so no horse in it reaches 60. That confirms the last
        // step was not too large.
        Assert.That(field[0].odds, Is.LessThan(60f));
        Assert.That(told(), Is.Not.Empty);
    }

    [Test]
    public void whoCanBeFetchedIsNamedBeforeWhoIsAwayForHours()
    {
        enter(203);
        LocalMyHorse lent = ItemHelper.instance.getMyHorseAll().First(static horse => horse.uuid != Runner.uuid && horse.isAdult());
        (lent.itemEvent, lent.stat) = (eItemEvent.Rent, Runner.stat * 2f);
        // A copy of the runner at 1.5 times its abilities. It is weaker than the lent one, but it
        // can be fetched at once, and that decides.
        var trained = new LocalMyHorse(Runner) { itemEvent = eItemEvent.TrainingDone, stat = Runner.stat * 1.5f };
        ItemHelper.instance.add(trained);
        Assert.That(StrongerHorse.find(Runner, GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 203)!, WinChances.Average), Is.SameAs(trained));
    }

    /// <summary>A fast horse wins most for who never taps; for all others one that accelerates well.</summary>
    [TestCase(WinChances.Average, "Bolt")]
    [TestCase(LocalRiding.SatStill, "Arrow")]
    public void theStrongerHorseIsTheOneThatWouldWinMostOften(float riding, string expected)
    {
        enter(203);
        // Speed and acceleration add up to 140 for each, so the rider's habit decides which is
        // best. Middling is there to show that a balanced horse wins for neither.
        foreach ((string name, float speed, float acceleration) in new[] { ("Arrow", 90f, 50f), ("Middling", 70f, 70f), ("Bolt", 50f, 90f) })
        {
            // The abilities are copied because they are written to next, and the runner's own must
            // stay as they are.
            var horse = new LocalMyHorse(Runner) { name = name, stat = Runner.stat.copy() };
            (horse.stat.speed, horse.stat.acceleration, horse.stat.gallop) = (speed, acceleration, 90f);
            ItemHelper.instance.add(horse);
        }

        Assert.That(StrongerHorse.find(Runner, GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 203)!, riding)?.name, Is.EqualTo(expected));
    }

    /// <summary>Of two horses that are better than the runner, one is so only under who taps.</summary>
    [Test]
    public void afterARaceTheSameHorseIsStrongerAsBefore()
    {
        LocalRiding rider = m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).riding;
        // Learnt twice, so that the rider's share moves clearly towards one who never taps.
        rider.learn(LocalRiding.SatStill);
        rider.learn(LocalRiding.SatStill);
        // The horses already owned are made equal and weaker, which leaves Arrow and Bolt as the
        // ones to choose from.
        foreach (LocalMyHorse horse in ItemHelper.instance.getMyHorseAll())
            (horse.grade, horse.stat) = (eHorseGrade.S, new RaceHorseStat(50f, 50f, 50f, 50f, 50f, 100f, ePreferencePosition.One));
        m_farm.server.getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gold, 1_000_000);
        enter(1404);
        foreach ((string name, float speed, float acceleration) in new[] { ("Arrow", 90f, 50f), ("Bolt", 50f, 90f) })
            ItemHelper.instance.add(new LocalMyHorse(Runner) { name = name, stat = new RaceHorseStat(speed, 90f, acceleration, 50f, 50f, 100f, ePreferencePosition.One) });
        // Both horses came after the entry was opened, so the window has to look again.
        window!.refresh();
        m_farm.host.Run(0.1f);
        Assert.That(told(), Has.Member(StringHelper.get("race_stronger", "Arrow")));

        // The race is ridden by hand, and nobody taps in it. The result has to name the same horse
        // as the entry did, which it can only do by judging with the same rider in mind.
        Assert.That(readLesson("Manual"), Is.EqualTo(StringHelper.get("race_lesson_other", "Arrow")));
    }

    /// <summary>It is met, named, and the way goes on where it led.</summary>
    [Test]
    public void theHorseThatEndsACountryIsHandedOver()
    {
        LocalRaceRankingRecord career = m_farm.server.getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord;
        // The races up to 204 are passed, and nine wins in 205 then complete the country.
        career.curRaceRecord.setPassed(204);
        for (int win = 0; win < 9; win++)
            career.incRecord((int)eContinental.NorthAmerica, 2, 205, 1);
        int before = ItemHelper.instance.getMyHorseAll().Count;
        // This is the message for coming back from a race to the farm with the race menu as the
        // goal. The horse is handed over on that way.
        GameMsgHelper.post(new LoadFarmSceneMsg(eScene.BeforeRacing, eMainMenu.Race));

        Assert.That(m_farm.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIHorseCreateWindow), 40f), "nobody brings the horse");
        Assert.That(ItemHelper.instance.getMyHorseAll(), Has.Count.EqualTo(before + 1));
        m_farm.host.Run(1f);
        // The way waits for the player to close this window before it goes on to the map.
        GameUIHelper.getInstance().getWindow<UIHorseCreateWindow>(nameof(eResource.UIHorseCreateWindow))!.onClose();
        Assert.That(m_farm.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIRaceCountryMapWindow), 20f), "the way ends there");
        m_farm.host.Run(1f);
        SceneObject map = GameUIHelper.getInstance().getWindow<UIRaceCountryMapWindow>(nameof(eResource.UIRaceCountryMapWindow))!.Owner;
        // The map has moved on to the third of 15 countries.
        Assert.That(map.Tree().First(static part => part.Name == "Country").Find("Count")!.GetComponent<Label>()!.Text, Is.EqualTo("3/15"));
    }

    /// <summary>About a better horse.</summary>
    private static string[] told() =>
        [.. window!.Owner.GetComponentInChildren<UIStrongerHorse>()?.Owner.GetComponentsInChildren<Label>().Select(static label => label.Text!) ?? []];

    /// <summary>Runs the race that was entered, and reads what its result says to who lost it.</summary>
    private string? readLesson(string rider)
    {
        m_farm.click("Go");
        m_farm.click(rider);
        // The race runs to its end in host time, at most 300 seconds, until the button that leads
        // to the result can be touched.
        Assert.That(m_farm.host.RunUntil(() => m_farm.host.CanTouch("Return"), 300f), "the race never ends");
        m_farm.host.Run(1f);
        m_farm.click("Return");
        SceneObject result = GameUIHelper.getInstance().getWindow<UIRaceResult2Window>(nameof(eResource.UIRaceResult2Window))!.Owner;
        // The label is found even where nothing is said, so a test can tell an empty lesson from a
        // missing one.
        return result.Tree().First(static part => part.Name == "Lesson").GetComponent<Label>()!.Text;
    }

    private void openMap()
    {
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIRaceCountryMapWindowData
        {
            resourceId = eResource.UIRaceCountryMapWindow,
            posLayer = eUIPos.MiddleTop,
            eContinent = eContinental.NorthAmerica,
            eCountrySelect = 1,
        });
        m_farm.host.Run(1f);
    }

    private void give(int kind, int place, int id)
    {
        // The server adds the item first. The client gets it only if it doesn't know that uuid
        // yet, so that nothing is listed twice.
        LocalBaseItem item = m_farm.server.getDB<ItemDB>(nameof(eDB.Item)).add(kind, place, id, 1, 1);
        if (!ItemHelper.instance.isExist(item.uuid))
            ItemHelper.instance.add(item);
    }

    private void enter(int raceId)
    {
        FarmHorseController.getInstance().requestRaceEnter(raceId, eRaceMode.Normal, eLeague.League1);
        // The window opens only after the server's answer, so the host has to run before it can be
        // read.
        m_farm.host.Run(1f);
        // Fails here with a clear reason when the entry was refused, and not later on a missing
        // window.
        Assert.That(window, Is.Not.Null);
    }
}
