/*
 * Fills the list of horses shown before a race, for a bet or for cheering in a league, and checks
 * the order, the odds and the marks of its rows. SetUp fetches the field from the game server and
 * hangs an empty list into the world; the tests then read the rows that the list has made.
 */
using Engine.Canvas;
using Engine.Objects;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Races;

namespace Fernhoof.Tests;

public class BetListTests : HorseFixture
{
    private UIRaceStartHorseList m_list = null!;
    private LocalAiHorses m_field = null!;

    /// <summary>
    /// Searched anew at each use, so rows added by a later call are counted too.
    /// </summary>
    private UIRaceStartHorse[] rows => [.. m_list.m_listParent.GetComponentsInChildren<UIRaceStartHorse>()];

    [SetUp]
    public void openList()
    {
        m_field = GameServer.getInstance().request<S2C_RaceEnter>(new C2S_RaceEnter { raceId = 101, eMode = eRaceMode.Normal })!.aiHorses;
        m_list = new UIRaceStartHorseList { m_listParent = new SceneObject("Rows", new RectTransform()) };
        Host.World.Add(new SceneObject("List", new RectTransform()) { Components = [m_list], Children = [m_list.m_listParent] });
    }

    /// <summary>
    /// Bet 0 shows no trumpet and puts the mark on hat 1; bet 2 shows one trumpet, with the mark on
    /// hat 2.
    /// </summary>
    [TestCase(0, 1, 0)]
    [TestCase(2, 2, 1)]
    public void theHorseOfTheBetIsMarkedAndTheFavouriteComesFirst(int betNumber, int lookedAt, int bets)
    {
        m_list.initializeSpin(betNumber, m_field, []);
        // Fills the list a second time, so rows added instead of reused would double the count
        // below.
        m_list.refreshSpinHorse(betNumber, betNumber, m_field, []);

        var horses = m_list.getHorseData();
        Assert.That(rows, Has.Length.EqualTo(m_field.horseCount), "rows are used again");
        Assert.That(horses.Select(static horse => horse.odds), Is.Ordered.Descending);
        Assert.That(horses.Sum(static horse => horse.odds), Is.EqualTo(100f).Within(0.01f));
        Assert.That(rows.Count(static row => row.m_objTrumpet!.ActiveSelf), Is.EqualTo(bets));
        Assert.That(rows.Single(static row => row.m_myHorseNumber!.ActiveSelf).m_txtHat!.Text, Is.EqualTo($"{lookedAt}"));
    }

    [Test]
    public void playersOfALeagueKeepTheirOrder()
    {
        m_list.initializeLeagueCheer(2, m_field);

        Assert.That(rows.Select(static row => row.m_txtRank!.Text), Is.EqualTo(Enumerable.Range(1, m_field.horseCount).Select(static rank => $"{rank}")));
        Assert.That(rows[1].m_objTrumpet!.ActiveSelf, Is.True);
    }
}
