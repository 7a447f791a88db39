/*
 * Plays the betting race from the farm: open it, turn the wheel, ride or watch, and get paid.
 * SpinBet holds the bet across scenes and is shared by the tests and the game, so its values are
 * read before a race ends and clears them. The helpers at the end go through the same buttons as a
 * player and wait for windows and animations. Some tests write a bet straight into SpinBet to
 * start in the middle of that path.
 */
using System.Globalization;
using System.Numerics;
using Engine.Canvas.Graphics;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Home;
using Fernhoof.Horses;
using Fernhoof.Races;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class SpinRaceTests
{
    private FarmVisit m_farm = null!;

    /// <summary>
    /// Looked up by the current race id at each call. Tests that settle a bet keep the row in a
    /// local first, so the expected pay belongs to the race that was bet on.
    /// </summary>
    private static SpinRaceRow Row => GameTableHelper.instance.getRow<SpinRaceRow>(eTable.SpinRaceTable, SpinBet.raceId)!;

    private static long Gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    /// <summary>
    /// Null as long as no wheel is open, which turnTheWheel uses to decide whether to open one.
    /// </summary>
    private static UIRouletteWindow? wheel => GameUIHelper.getInstance().getWindow<UIRouletteWindow>(nameof(eResource.UIRouletteWindow));

    [SetUp]
    public void visit()
    {
        m_farm = new FarmVisit();
        Assert.That(m_farm.host.RunUntil(static () => UIScene.instance<UIFarmScene>() is not null, 10f), "the farm has no screen");
        // The first race to bet on is awaited for a moment.
        m_farm.clock.Advance(900f);
        m_farm.host.Run(2f);
        closeGreetings();
        // Set after the greetings are closed, so each test starts with exactly these amounts,
        // whatever came in before.
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 100000;
        ItemHelper.instance.getCurrencyItem(eCurrency.Gem)!.count = 1000;
    }

    [TearDown]
    public void leave() => m_farm.Dispose();

    /// <summary>From the farm to the wheel, the race and the pay, and a wait for the next race.</summary>
    [Test]
    public void aBetIsPaidAsItsHorseComesIn()
    {
        enter();
        long before = Gold;
        turnTheWheel("Spin");
        m_farm.click("Close");
        m_farm.click("Go");
        m_farm.click("Auto");
        // Kept now, because the stake in SpinBet is back at zero once the race is settled.
        int pot = SpinBet.betGold;
        SpinRaceRow row = Row;
        Assert.That(before - Gold, Is.EqualTo(pot).And.EqualTo(row.feeMin));

        Assert.That(m_farm.host.RunUntil(static () => UIScene.instance<UIRaceScene>() is not null, 30f), "the race is loaded");
        Assert.That(m_farm.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIRaceSpinResultWindow), 200f), "the race ends");
        int place = RaceHorseHelper.instance.findMyHorseFinalRanking();
        m_farm.host.Run(4f);
        // The gold before was read ahead of the stake, so the stake is added back to get the whole
        // pay. From 100000 with a stake of 500 and a pay of 1500 the server ends at 101000, and
        // 101000 - 100000 + 500 = 1500.
        long paid = m_farm.server.request<S2C_GetCurrency>(new C2S_GetCurrency()).gold - before + pot;
        Assert.That(paid, Is.EqualTo(row.parseGold(pot, place)), $"place {place}");
        // A point 1.6 up and 1.4 ahead of where the horse stands. It has to fall in the left half
        // of the picture.
        Vector3 nose = m_farm.host.World.FindComponent<RaceResultPosition>()!.m_horsePosition.Transform.TransformPoint(new(0f, 1.6f, 1.4f));
        Assert.That(Camera.Main!.WorldToViewport(nose).X, Is.InRange(0.05f, 0.5f), "the whole horse is seen beside the board");

        m_farm.click("Return");
        Assert.That(m_farm.host.RunUntil(static () => UIScene.instance<UIFarmScene>() is not null, 30f), "back on the farm");
        m_farm.host.Run(2f);
        Assert.That((SpinBet.betGold, SpinBet.isPlay), Is.EqualTo((0, false)), "the bet is over");
        closeGreetings();
        m_farm.click("SpinWait");
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UITimeReduceMiniWindow), Is.True, "the next race is awaited");

        long gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
        m_farm.click("Cash");
        Assert.That(ItemHelper.instance.getItem((int)eFreeItem.SpinModeGenerator)!.itemEvent, Is.EqualTo(eItemEvent.OpenDone), "gems end the wait");
        Assert.That(ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.LessThan(gems));
    }

    [Test]
    public void whoLooksAtTheFieldIsNotAskedToRideWhenATimerEnds()
    {
        enter();
        turnTheWheel("Spin");
        m_farm.click("Close");

        // Sends by hand the message about a horse's status while the field is on show. It must not
        // open the choice of how to ride; the button Go below must.
        UIHelper.instance.windowHelper.sendMessageUIAll(eMessageUI.HorseStatus, m_farm.server.request<S2C_GetCurrentHorse>(new C2S_GetCurrentHorse()).horse.uuid);

        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIRaceSpinSelectWindow), Is.False);
        m_farm.click("Go");
        Assert.That(GameUIHelper.getInstance().isExistWindow(eResource.UIRaceSpinSelectWindow), Is.True);
    }

    [Test]
    public void theWheelStopsAtTheHorseOfTheBet()
    {
        enter();
        // Three turns are paid in gold and the fourth with 5 gems. Gold turns raise the pot by the
        // lowest fee each, so it stands at three fees after turn 3 and stays there in turn 4.
        for (int turn = 1; turn <= 4; turn++)
        {
            long gold = Gold, gems = ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem);
            int pot = SpinBet.betGold;
            turnTheWheel(turn <= 3 ? "Spin" : "OtherHorse");

            Assert.That(findPointedNumber(), Is.EqualTo(SpinBet.betHorseNumber));
            Assert.That(SpinBet.betGold - pot, Is.EqualTo(gold - Gold).And.EqualTo(turn <= 3 ? Row.feeMin : 0));
            Assert.That(gems - ItemHelper.instance.getCurrencyItemCount(eCurrency.Gem), Is.EqualTo(turn <= 3 ? 0 : 5));
        }
    }

    [Test]
    public void stakesStayWithinTheRace()
    {
        enter();
        m_farm.click("Roulette");
        Assert.That(stake(), Is.EqualTo(Row.feeMin));
        // Far more steps than the range is meant to need, so the stake has to stop at the upper
        // limit. One step down from there must then be a full one.
        for (int i = 0; i < 100; i++)
            wheel!.onPlus();
        Assert.That(stake(), Is.EqualTo(Row.feeMax));
        wheel!.onMinus();
        Assert.That(stake(), Is.EqualTo(Row.feeMax - Row.feeUpdown));
    }

    [Test]
    public void theCardLeafsThroughTheWholeField()
    {
        // Set before the window opens, so that the card starts with this horse. Number 2 is at
        // index 1.
        SpinBet.betHorseNumber = 2;
        enter();
        UIHorseAIProfile card = GameUIHelper.getInstance().getWindow<UIWindow>(nameof(eResource.UIRaceSpinStartWindow))!.Owner.GetComponentInChildren<UIHorseAIProfile>()!;
        string mine = card.horseName;
        Assert.That(card.itemUuid, Is.EqualTo(FarmHorseController.getInstance().aiHorses!.getHorse(1)!.uuid));

        var seen = new HashSet<string> { mine };
        // One step fewer than there are horses shows the rest of the field. The step after the
        // loop must come round to the first card.
        for (int i = 1; i < Row.horseCount; i++)
        {
            card.onNextHorse();
            seen.Add(card.horseName);
        }

        Assert.That(seen, Has.Count.EqualTo(Row.horseCount));
        card.onNextHorse();
        Assert.That(card.horseName, Is.EqualTo(mine));
    }

    [Test]
    public void aTurnThatCannotBePaidChangesNothing()
    {
        enter();
        ItemHelper.instance.getCurrencyItem(eCurrency.Gold)!.count = 1;
        m_farm.click("Roulette");
        // Clicked directly, since turnTheWheel insists that a turn is paid. One gold is too little
        // for that, and pot, horse and purse must all stay as they are.
        m_farm.click("Spin");
        m_farm.host.Run(1f);

        Assert.That((SpinBet.betGold, SpinBet.betHorseNumber, Gold), Is.EqualTo((0, 0, 1L)));
    }

    /// <summary>Who ends the game in the middle of a race still has a fair chance, and not more.</summary>
    [Test]
    public void aBetOnARaceThatWasLeftIsSettledOnTheFarm()
    {
        SpinBet.betHorseNumber = 2;
        SpinBet.betGold = 1000;
        // A bet marked as being played, with no race running, is what a player leaves behind who
        // quits on the way. Opening the betting race from the farm settles it.
        SpinBet.isPlay = true;
        SpinRaceRow row = Row;
        long gold = Gold;
        // Made before the click, because the settlement happens in there. The items must already
        // be kept by the time the bet is cleared, or a cut between the two would lose the pay.
        var cut = new PowerCut(PlayerPrefsKey.SpinBet[1]);

        m_farm.click("Spin");
        m_farm.host.Run(1f);

        Assert.That(cut.hasKept(nameof(eDB.Item)), "a bet is only over when it has been paid");
        // The place is drawn by lot, so only the possible pays can be named: nothing, or that of
        // place one, two or three.
        Assert.That(Gold - gold, Is.AnyOf(0L, row.parseGold(1000, 1), row.parseGold(1000, 2), row.parseGold(1000, 3)));
        Assert.That((SpinBet.betGold, SpinBet.isPlay), Is.EqualTo((0, false)));
    }

    /// <summary>He has seen the horse come in: no lot may be drawn any more, for better or for worse.</summary>
    [Test]
    public void whoLeavesAfterTheFinishIsPaidForThePlaceThatHeSaw()
    {
        SpinBet.betHorseNumber = 2;
        SpinBet.betGold = 1000;
        enter();
        // Makes the horse of the bet far stronger before the start, so that it comes in first and
        // the expected pay is known.
        setStrength(150f);
        m_farm.click("Go");
        m_farm.click("Auto");
        Assert.That(m_farm.host.RunUntil(static () => WorldScene.instance<RaceScene>()?.getCurState() == (int)eRaceCase.Replay, 200f), "the finish is shown");
        m_farm.host.Run(1f);
        Assert.That(RaceHorseHelper.instance.findMyHorseFinalRanking(), Is.EqualTo(1));
        // Takes the strength away after the finish. A result worked out afresh on the farm would
        // now hardly be a win, so the full pay shows that the seen place was used.
        setStrength(0f);
        GameServer.getInstance().requestGetPlayFarmAndLoadFarmScene();
        Assert.That(m_farm.host.RunUntil(static () => UIScene.instance<UIFarmScene>() is not null, 30f), "back on the farm");
        m_farm.host.Run(2f);
        closeGreetings();
        long gold = Gold;
        SpinRaceRow row = Row;

        m_farm.click("Spin");
        m_farm.host.Run(1f);

        Assert.That(Gold - gold, Is.EqualTo(row.parseGold(1000, 1)));

        static void setStrength(float ability)
        {
            // Changes the field stored by the local server, under the race id plus the key for
            // betting races. Index 1 is number 2, the horse of the bet.
            RaceHorseStat stat = LocalServer.instance.getDB<RaceDB>(nameof(eDB.Race)).findAiHorses(SpinBet.raceId + RaceFields.SpinKey)!.getHorse(1)!.stat;
            foreach (eTraining each in RaceHorseStat.Abilities)
                stat.setStat(each, ability);
        }
    }

    /// <summary>What the day has to say comes first.</summary>
    private void closeGreetings()
    {
        // Greetings can follow one another, so each is given a second to make way for the next
        // until no close button can be touched.
        for (; m_farm.host.CanTouch("Close"); m_farm.host.Run(1f))
            m_farm.host.Click("Close");
    }

    private void enter()
    {
        m_farm.click("Spin");
        Assert.That(m_farm.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIRaceSpinStartWindow), 10f), "the race opens");
        m_farm.host.Run(1f);
    }

    /// <summary>
    /// Gold and gem turns are counted separately, and their sum must grow, which tells a paid turn
    /// from a refused one. The wait at the end lets the wheel come to rest before anything is read
    /// from it.
    /// </summary>
    private void turnTheWheel(string button)
    {
        if (wheel is null)
            m_farm.click("Roulette");
        int turns = SpinBet.betChance + SpinBet.betCash;
        m_farm.click(button);
        Assert.That(SpinBet.betChance + SpinBet.betCash, Is.GreaterThan(turns), "paid");
        m_farm.host.Run(8f);
    }

    /// <summary>
    /// The label is written for people and may hold group separators, so it is parsed by the
    /// current culture.
    /// </summary>
    private static int stake() => int.Parse(
        wheel!.Owner.Tree().First(static part => part.Name == "Amount").GetComponentInChildren<Label>()!.Text!, NumberStyles.Number, CultureInfo.CurrentCulture);

    /// <summary>The number that is seen next to the pointer.</summary>
    private static int findPointedNumber()
    {
        UIRoulettePan pan = wheel!.Owner.GetComponentInChildren<UIRoulettePan>()!;
        // Takes the icon closest to the arrow on screen, so the test judges where the wheel really
        // stopped and not what SpinBet says.
        return pan.m_items.MinBy(item => (item.m_icon.Transform.Position - pan.m_arrow.Transform.Position).Length())!.id;
    }
}
