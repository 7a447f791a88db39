/*
 * Plays through breeding, growing, feeding and training on a started game, by touching named
 * controls and reading the outcome from the item helper. Where the way there doesn't matter, a
 * test changes the server's data directly and then restarts. A restart quits the game, reopens its
 * store and starts a new game on it at a later time, so what is checked afterwards has outlived
 * the old game. Touching waits until a control can be reached and fails the test if it can't,
 * which makes each touch a check of its own.
 */
using System.Globalization;
using Engine.Canvas.Graphics;
using Engine.Storage;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Services;
using Fernhoof.Widgets;

namespace Fernhoof.Tests;

/// <summary>A player breeds a foal by touching the screen, quits and comes back at every step, and ends with one more grown horse.</summary>
[Category("Slow")]
public class BreedingRoadTests
{
    private MemoryPreferenceStore m_store = null!;
    private StartedGame m_game = null!;
    /// <summary>
    /// The time the running game was started at, not the time it has reached. Playing doesn't move
    /// it; restarts add to it.
    /// </summary>
    private DateTime m_now;

    /// <summary>
    /// Looked up anew at each use, so it follows restarts. It is null before the birth and again
    /// once the foal is grown.
    /// </summary>
    private static LocalMyHorse? Foal => ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Baby).FirstOrDefault();

    private static long Gold => ItemHelper.instance.getCurrencyItemCount(eCurrency.Gold);

    [SetUp]
    public void begin()
    {
        m_store = new MemoryPreferenceStore();
        m_now = KnownMorning.Start;
        m_game = new StartedGame(m_store, now: m_now);
        m_game.skipStory();
        settle();
    }

    [TearDown]
    public void end() => m_game.Dispose();

    [Test]
    public void aFoalIsBredNamedRaisedAndGrown()
    {
        // The level is set in the server's data, and the restart without any time passing brings
        // the game up with breeding already open.
        GameServer.getInstance().getDB<UserDB>(nameof(eDB.User)).userLevel.level = GameTableHelper.instance.getMateOpenPlayerLevel();
        restart(TimeSpan.Zero);

        LocalMyHorse mare = ItemHelper.instance.findHorseAdultByGender(eGender.Female)!;
        int chances = mare.mateChance;
        long gold = Gold;
        touch("HorseHouse", "Mating");
        Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch("Mate"), 10f), "the pair can be mated");
        // The label shows the price with the culture's thousands separators, so it is parsed by
        // the same culture. What the player reads is thereby compared with what he pays.
        int price = int.Parse(m_game.host.World.Find("Price")!.GetComponent<Label>()!.Text!, NumberStyles.AllowThousands, CultureInfo.CurrentCulture);
        touch("Mate");
        Assert.That(m_game.host.RunUntil(() => Foal is not null, 5f), "there is a foal");
        Assert.That(Gold, Is.EqualTo(gold - price));
        Assert.That(ItemHelper.instance.findSelectHorseByUuid(mare.uuid)!.mateChance, Is.EqualTo(chances - 1));

        // The stable opens anew to show it, and asks for a name.
        touch("Name");
        m_game.host.Type("Bo");
        touch("Ok");
        m_game.host.Run(1f);
        Assert.That(Foal?.name, Does.EndWith("Bo"));
        // Kept because Foal finds babies only: after growing up, the horse can be found by its
        // uuid alone.
        string uuid = Foal!.uuid;

        restart(TimeSpan.FromMinutes(1));
        Assert.That(Foal?.name, Does.EndWith("Bo"));
        touch("HorseHouse", "Foals", "Grow");
        Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch("Skip"), 5f), "it is still growing");

        // Taken before the milk is bought, as the wait below ends when the odds rise above this
        // value.
        float best = findBestOdds();
        touch("Shop", "Buy", "Use");
        Assert.That(m_game.host.RunUntil(() => findBestOdds() > best, 5f), "milk betters its grade");
        best = findBestOdds();

        // Eleven minutes after the first start the growing is over, so "Complete" can be touched
        // where "Skip" was before. The odds must have come through the restart unchanged.
        restart(TimeSpan.FromMinutes(10));
        Assert.That(findBestOdds(), Is.EqualTo(best));
        touch("HorseHouse", "Foals", "Grow", "Complete");
        Assert.That(m_game.host.RunUntil(() => ItemHelper.instance.findSelectHorseByUuid(uuid)?.horseBio == eHorseBio.Adult, 5f), "it has grown up");

        restart(TimeSpan.Zero);
        // Two grown horses from the beginning and the foal.
        Assert.That(ItemHelper.instance.getMyAdultHorseCount(), Is.EqualTo(3));
        Assert.That(Foal, Is.Null);
    }

    [Test]
    public void aTrainedMareIsFetchedAndBredWith()
    {
        GameServer.getInstance().getDB<UserDB>(nameof(eDB.User)).userLevel.level = GameTableHelper.instance.getMateOpenPlayerLevel();
        LocalMyHorse mare = ItemHelper.instance.findHorseAdultByGender(eGender.Female)!;
        // Starts the training without its screens. The restart three hours later finds it done but
        // not yet fetched, which is the state this test needs.
        GameServer.getInstance().requestStartHorseEvent(mare.uuid, "", eItemEvent.Training, localTraining: new LocalTraining(eTraining.Speed, 1));
        restart(TimeSpan.FromHours(3));
        Assert.That(find(mare.uuid).itemEvent, Is.EqualTo(eItemEvent.TrainingDone));
        // The stallion is made tired as well, and the breeding must go through all the same.
        LocalMyHorse stallion = ItemHelper.instance.findHorseAdultByGender(eGender.Male)!;
        (stallion.condition, stallion.itemEvent) = (40f, eItemEvent.Condition);

        // This "Mate" brings no foal yet: as the mare's training is still to be fetched, its
        // result is shown first. "Back" leads to the mating window again, where the second "Mate"
        // breeds.
        touch("HorseHouse", "Mating", "Mate");
        Assert.That(m_game.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UITrainEndProfileWindow), 30f), "what she has learnt is shown");
        m_game.host.Run(3f);
        touch("Back");
        Assert.That(m_game.host.RunUntil(static () => GameUIHelper.getInstance().isExistWindow(eResource.UIMatingWindow), 20f), "and the breeding goes on");
        touch("Mate");
        Assert.That(m_game.host.RunUntil(static () => Foal is not null, 5f));
        Assert.That(Foal!.parentId, Is.EqualTo(mare.uuid));
    }

    /// <summary>The barn holds one foal at first. Whoever wants another one needs no room in the stable, but there.</summary>
    [Test]
    public void aSecondFoalGetsItsOwnStall()
    {
        GameServer server = GameServer.getInstance();
        server.getDB<UserDB>(nameof(eDB.User)).userLevel.level = 10;
        LocalMyHorse mare = ItemHelper.instance.findHorseAdultByGender(eGender.Female)!;
        // A copy of the mare gives the stable a second female, as the first one is mated just
        // below.
        server.getDB<HorseDB>(nameof(eDB.Horse)).own(server.getDB<ItemDB>(nameof(eDB.Item)), new LocalMyHorse(mare), isCurHorse: true);
        LocalMyHorse stallion = ItemHelper.instance.findHorseAdultByGender(eGender.Male)!;
        // The first foal comes straight from the server and takes the one stall there is.
        Assert.That(server.request<S2C_Mating>(new C2S_Mating { femaleUuid = mare.uuid, maleUuid = stallion.uuid }).newHorse, Is.Not.Null);
        server.getDB<ItemDB>(nameof(eDB.Item)).addCurrency(eCurrency.Gold, 10_000);
        restart(TimeSpan.Zero);

        // With the barn full, the first "Mate" leads to the two confirmations, the latter paid
        // from the gold added above. Only the second "Mate" breeds.
        touch("Menu", "Breeding", "Mate", "Ok", "OkGold", "Mate");
        Assert.That(m_game.host.RunUntil(static () => ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Baby).Count == 2, 5f));
    }

    [Test]
    public void aTiredHorseIsFedAndTrained()
    {
        LocalMyHorse horse = GameServer.getInstance().getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        // Restarts put a new game in place of this one, so the horse is remembered by its uuid and
        // looked up each time.
        string uuid = horse.uuid;
        (horse.condition, horse.itemEvent) = (40f, eItemEvent.Condition);
        restart(TimeSpan.FromMinutes(1));

        // The first carrots are free, after a short break.
        touch("Bubble", "Buy");
        // Waits out the break and two seconds more before the carrot can be used.
        m_game.host.Run(UISponsorBreak.Seconds + 2f);
        touch("Use");
        Assert.That(m_game.host.RunUntil(() => find(uuid).condition > 55f, 5f), "a carrot helps");

        int speed = (int)find(uuid).stat.speed;
        long gold = Gold;
        restart(TimeSpan.Zero);
        // Each "More" adds a point, so the two of them are the + 2 expected when the horse is
        // back.
        touch("Training", "Train", "More", "More", "Start");
        Assert.That(m_game.host.RunUntil(() => find(uuid).itemEvent == eItemEvent.Training, 5f), "it trains");
        Assert.That(Gold, Is.LessThan(gold));

        restart(TimeSpan.FromHours(3));
        Assert.That(m_game.host.RunUntil(() => find(uuid).itemEvent == eItemEvent.TrainingDone, 5f), "it is back");
        touch("Bubble");
        Assert.That(m_game.host.RunUntil(() => (int)find(uuid).stat.speed == speed + 2, 5f), "it has learnt");
        // Starting again at the same time shows that the points were saved and not just displayed.
        restart(TimeSpan.Zero);
        Assert.That((int)find(uuid).stat.speed, Is.EqualTo(speed + 2));
        // No assertion follows, as the touches themselves fail if the horse can't be chosen for
        // training again.
        touch("Training", "Train");
    }

    private static LocalMyHorse find(string uuid) => ItemHelper.instance.findSelectHorseByUuid(uuid)!;

    /// <summary>
    /// Needs a foal that is still growing; without one it throws. Callers compare its values before
    /// and after, so the number itself doesn't matter.
    /// </summary>
    private static float findBestOdds() => Foal!.growthProbability.findItem(eGrowth.Grade)!.getProbability(1);

    /// <summary>
    /// Goes through the names in order, giving each up to 20 seconds to appear, so whole ways
    /// through the menus fit in one call. The short run before the click lets the screen move on,
    /// and a failure names the missing control and the open scenes.
    /// </summary>
    private void touch(params string[] names)
    {
        foreach (string name in names)
        {
            Assert.That(m_game.host.RunUntil(() => m_game.host.CanTouch(name), 20f), $"'{name}' can be touched; there are {string.Join(", ", m_game.scenes)}");
            m_game.host.Run(0.4f);
            m_game.host.Click(name);
        }
    }

    /// <summary>
    /// Quitting comes before reopening, so that whatever is written on the way out reaches the next
    /// game. The time is added to the last start, not to the time played: one minute and then ten
    /// give eleven after the first.
    /// </summary>
    private void restart(TimeSpan later)
    {
        m_game.quit();
        m_store = m_store.Reopen();
        m_now += later;
        m_game = new StartedGame(m_store, now: m_now);
        settle();
    }

    /// <summary>On the farm, with all greetings closed.</summary>
    private void settle()
    {
        Assert.That(m_game.reach("Farm_UI", 20f), "the farm is there");
        // Greetings need time to open; closing windows at once would miss those that come later.
        // The farm's menu is announced only after they are gone.
        m_game.host.Run(3f);
        UIHelper.instance.closeAllWindow();
        GameMsgHelper.post(new FarmMenuStatusChangeMsg(eMainMenu.Farm));
        m_game.host.Run(0.5f);
    }
}
