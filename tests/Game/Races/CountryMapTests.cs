/*
 * Drives the map of countries and races by clicks, drags and keys, and checks which country it
 * shows, what goal it names and which gifts it hands out. SetUp gives the farm controller the
 * current race record and opens the map without a chosen race. Tests that need another career
 * change the record first, then close the map and open it again, and m_map has to follow to the
 * new window. The helpers at the end read labels and the scroll position from whatever window
 * m_map holds.
 */
using Engine.Canvas.Graphics;
using Engine.Input;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Races;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

public class CountryMapTests : HorseFixture
{
    private UIRaceCountryMapWindow m_map = null!;

    [SetUp]
    public void openMap()
    {
        FarmHorseController.getInstance().raceRecord =
            GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord.curRaceRecord;
        open(raceId: 0);
        Host.Run(0.6f);
    }

    [Test]
    public void arrowsAndDragsTurnToWholeCountries()
    {
        Assert.That(shown(), Is.EqualTo("1/15"));
        // There is nothing before the first country, so the step back must change nothing.
        m_map.OnPrev();
        Assert.That(shown(), Is.EqualTo("1/15"));

        Host.Click("Next");
        Host.Run(2f);
        Assert.That(shown(), Is.EqualTo("2/15"));
        float second = position();

        Host.Drag("Countries", -500f, 0f);
        Host.Run(2f);
        Assert.That(shown(), Is.EqualTo("3/15"));
        // Pages are evenly spaced from 0, so the third lies twice as far along as the second; a
        // drag that stopped between two countries would miss this.
        Assert.That(position(), Is.EqualTo(second * 2f).Within(0.005f));

        // From the third country 12 steps reach the last; the other 8 must stop there. No time
        // runs between the calls, so steps must count even while the strip is still turning.
        for (int i = 0; i < 20; i++)
            m_map.OnNext();
        Assert.That(shown(), Is.EqualTo("15/15"));
    }

    /// <summary>As after "Race again": the entry lies over the map from the first moment.</summary>
    [Test]
    public void whoTurnsBackFromARaceFindsItsCountry()
    {
        m_map.onClose();
        Host.Run(0.6f);
        open(raceId: 602);
        // Opened before any frame has run, so the map has to find its page while another window
        // lies over it.
        Ui.openGameWindow<UIWindow>(new UIGameWindowData { resourceId = eResource.UIRaceTournamentWindow });
        Host.Run(0.6f);
        Host.Key(Key.Escape);
        Host.Run(1f);

        // Race 602 belongs to the sixth country, which the strip counts as 5, as it starts from 0.
        Assert.That((shown(), m_map.Owner.GetComponentInChildren<UIRaceCountryMapScrollView>()!.GetCurrentitemCount()), Is.EqualTo(("6/15", 5)));
    }

    /// <summary>Pages turn from wherever the strip is, and stop at its ends.</summary>
    [Test]
    public void pagesTurnOneByOne()
    {
        var strip = m_map.Owner.GetComponentInChildren<UIRaceCountryMapScrollView>()!;
        // The elements are evaluated from left to right, so this is one walk: two pages on, two
        // back, and one more step back that must stay at 0.
        int[] pages = [turn(strip.NextSnap), turn(strip.NextSnap), turn(strip.PreviousSnap), turn(strip.PreviousSnap), turn(strip.PreviousSnap)];

        Assert.That(pages, Is.EqualTo(new[] { 1, 2, 1, 0, 0 }));
        Assert.That(position(), Is.Zero);

        int turn(Action step)
        {
            step();
            Host.Run(1f);
            return strip.GetCurrentitemCount();
        }
    }

    [Test]
    public void aClosedRaceSaysWhatOpensItAndLeadsThere()
    {
        m_map.OnNext();
        Assert.That(text("Goal", "Text"), Does.StartWith("First "));

        Host.Run(1f);
        // The race shown cannot be entered yet; the button leads to the country whose race would
        // open it, here the first.
        Host.Click("Enter");
        Host.Run(1f);

        Assert.That(shown(), Is.EqualTo("1/15"));
        Assert.That(text("Goal", "Text"), Does.StartWith("Goal"));
    }

    [Test]
    public void theChosenRaceStaysChosen()
    {
        m_map.OnNext();
        Host.Run(1f);
        m_map.recvMessage(eMessageUI.Refresh, 1111);
        Assert.That(shown(), Is.EqualTo("2/15"), "gear was put on");

        m_map.onWorld();
        Host.Run(1f);
        Assert.That(UIHelper.instance.backWindow());
        Host.Run(1f);
        // Fetched again, as the window that comes back need not be the one held before.
        m_map = Ui.getWindow<UIRaceCountryMapWindow>(nameof(eResource.UIRaceCountryMapWindow))!;
        Assert.That(shown(), Is.EqualTo("2/15"), "back from the world");
    }

    [Test]
    public void whoSoldHisHorsesMeanwhileSeesThatNoneMayRace()
    {
        // The tick is kept over the sale, so the check at the end asks that this same object is
        // switched off on return.
        SceneObject tick = m_map.Owner.Tree().First(static part => part.Name == "Grade" && part.Find("Check") is not null).Find("Check")!;
        Assert.That(tick.ActiveSelf);
        m_map.onTournaments();
        Host.Run(1f);
        // The ids are copied first, as removing horses while walking through their list could
        // break the walk.
        foreach (string uuid in Horses.Select(static horse => horse.uuid).ToArray())
            ItemHelper.instance.remove(uuid);

        UIHelper.instance.backWindow();
        Host.Run(1f);
        Assert.That(tick.ActiveSelf, Is.False);
    }

    [TestCase(2, "Goal: win (0/1)", false)]
    [TestCase(1, "The world title is yours! The racing goes on in the Gold League.", true)]
    public void theLastRaceOfTheWorldIsThereToBeWon(int place, string goal, bool isPaid)
    {
        LocalRaceRankingRecord career = GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord;
        RaceRow last = GameTableHelper.instance.getRowList<RaceRow>(eTable.Race).Last(static race => race.raceType == (int)eRaceMode.Normal && race.nextRaceId != 0);
        // Marks as passed the race that the last one requires, so that it is open; the next line
        // then enters the place under test.
        career.curRaceRecord.setPassed(last.needRankingRaceId);
        career.incRecord((int)eContinental.Africa, last.tournamentId, last.id, place);
        // Closed and opened again, so that the map shows the career as changed above.
        m_map.onClose();
        Host.Run(1f);
        m_map = Ui.openGameWindow<UIRaceCountryMapWindow>(new UIRaceCountryMapWindowData
        {
            resourceId = eResource.UIRaceCountryMapWindow,
            eContinent = eContinental.Africa,
            eCountrySelect = last.tournamentId,
            raceId = last.id,
        })!;
        Host.Run(1f);

        Assert.That(text("Goal", "Text"), Is.EqualTo(goal));
        SceneObject gift = m_map.Owner.GetComponentsInChildren<UIRaceCountryItem>().First(race => race.raceId == last.id).Owner.Find("Reward")!;
        Assert.That(gift.Find("On")!.ActiveSelf, Is.EqualTo(isPaid));
        Assert.That(gift.GetComponentsInChildren<UIClickHand>().Any(), Is.EqualTo(isPaid), "nothing else leads on after the end");
        // The mission gives way to the paid reward: one of the two shows, not both.
        Assert.That(gift.Parent!.Tree().First(static part => part.Name == "Mission").ActiveSelf, Is.Not.EqualTo(isPaid));
    }

    /// <summary>It was opened when the tables asked for fewer places.</summary>
    [Test]
    public void aRaceThatIsOpenAsksForNoMorePlaces()
    {
        RaceRow next = GameTableHelper.instance.getRow<RaceRow>(eTable.Race, 104)!;
        LocalRaceRankingRecord career = GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord;
        career.curRaceRecord.setPassed(next.needRankingRaceId);
        // The required place is entered once, whatever number of times the tables ask for it. As
        // the next race is already marked open, the goal must still read as fully met.
        career.incRecord((int)eContinental.NorthAmerica, next.tournamentId, next.needRankingRaceId, next.needRanking);
        m_map.onClose();
        Host.Run(1f);
        open(next.needRankingRaceId);
        Host.Run(1f);

        Assert.That(text("Goal", "Text"), Is.EqualTo(PlaceGoal.forNext(next.needRanking, next.needRankingCount, next.needRankingCount)));
    }

    /// <summary>It lies a page back, where nobody looks who goes on. A horse needs a stall: that is asked for once, and marked from then on.</summary>
    [TestCase(105, 201, false, false, true, false)]
    [TestCase(102, 201, false, true, true, false)]
    [TestCase(205, 301, false, false, true, false)]
    [TestCase(205, 301, false, true, false, true)]
    [TestCase(205, 301, true, true, false, false)]
    public void whatWasLeftBehindComesAlong(int won, int next, bool hasRunNext, bool isStableFull, bool isReceived, bool isAsked)
    {
        LocalRaceRankingRecord career = GameServer.getInstance().getDB<RaceRankingRecordDB>(nameof(eDB.RaceRankingRecord)).raceRankingRecord;
        career.curRaceRecord.setPassed(won);
        // The country is the race number without its last two digits: 205 belongs to 2.
        career.incRecord((int)eContinental.NorthAmerica, won / 100, won, 1);
        if (hasRunNext)
            career.incRecord((int)eContinental.NorthAmerica, next / 100, next, 5);
        // As many stalls as horses leaves none free. The case of race 102 gets its gift even so;
        // that of 205 is asked for a stall, unless the next race was run before.
        if (isStableFull)
            ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse)!.slot = Horses.Count;
        m_map.onClose();
        Host.Run(1f);
        m_map = Ui.openGameWindow<UIRaceCountryMapWindow>(new UIRaceCountryMapWindowData { resourceId = eResource.UIRaceCountryMapWindow, eContinent = eContinental.NorthAmerica, raceId = next })!;
        SceneObject mark = m_map.Owner.Tree().First(static part => part.Name == "Gift");
        // Read before any time has run: the gift must be marked on opening and, if it is received,
        // lose the mark within the two seconds that follow.
        Assert.That(mark.ActiveSelf);
        Host.Run(2f);

        Assert.That((career.curRaceRecord.isReceive(won), mark.ActiveSelf, Host.World.FindComponents<UIMsgBox>().Any()), Is.EqualTo((isReceived, !isReceived, isAsked)));
        if (!isAsked)
            return;

        // Two answers are needed, first to the question itself and then to paying with gold.
        Host.Click("Ok");
        Host.Run(1f);
        Host.Click("OkGold");
        Host.Run(2f);
        Assert.That(career.curRaceRecord.isReceive(won), "it comes as soon as its stall is built");
    }

    private void open(int raceId) => m_map = Ui.openGameWindow<UIRaceCountryMapWindow>(new UIRaceCountryMapWindowData
    {
        resourceId = eResource.UIRaceCountryMapWindow,
        eContinent = eContinental.NorthAmerica,
        raceId = raceId,
    })!;

    private string? shown() => text("Country", "Count");

    private float position() => m_map.Owner.GetComponentInChildren<UIRaceCountryMapScrollView>()!.scrollRect.HorizontalPosition;

    /// <summary>
    /// Goes down one name at a time, taking the first match below the part found before: "Goal",
    /// "Text" is the text within the goal, not another of that name. A name that is missing throws.
    /// </summary>
    private string? text(params string[] path) =>
        path.Aggregate(m_map.Owner, static (part, name) => part.Tree().First(child => child.Name == name)).GetComponent<Label>()!.Text;
}
