/*
 * Damages a farm in ways an old save could contain, and checks that loading repairs it. Each entry
 * of s_harms spoils a game in which the horse is already training for 2 points, and
 * isHealedWhenItIsLoaded expects HorseBooks to find faults before the restart and none after it.
 * The helpers bear and run build a foal and running times directly in the stores, passing by the
 * requests that would keep them consistent.
 */
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Tests;

/// <summary>Farms as earlier versions left them, when a horse could begin one thing while it did another.</summary>
public class OldFarmTests
{
    /// <summary>
    /// Beside the damage stand the points of speed the horse must have gained after loading, and
    /// whether the rent is paid out. The training is honoured in each case where the horse still
    /// exists.
    /// </summary>
    private static readonly Dictionary<string, (Action<RulesGame> harm, int points, bool isRentPaid)> s_harms = new()
    {
        ["chosen in training"] = (static game => game.horse.itemEvent = eItemEvent.Race, 2, false),
        ["hurt in training"] = (static game => game.horse.itemEvent = eItemEvent.SelfPlayInjury, 2, false),
        ["lent out in training"] = (static game =>
        {
            game.horse.itemEvent = eItemEvent.Rent;
            run(game, game.horse, eItemEvent.Rent);
        }, 2, false),
        ["raced on loan"] = (static game =>
        {
            // The horse's event says Condition while a Rent time is running, so the loan was cut
            // short in the books. Here the rent is due on loading.
            game.horse.itemEvent = eItemEvent.Condition;
            run(game, game.horse, eItemEvent.Rent);
        }, 2, true),
        ["mated in training"] = (static game =>
        {
            // The mare is taken before bear is called, since bear makes the foal the current
            // horse.
            LocalMyHorse mare = game.horse;
            bear(game).itemEvent = mare.itemEvent = eItemEvent.GrowUp;
        }, 2, false),
        ["in training with a foal, who was chosen"] = (static game => bear(game).itemEvent = eItemEvent.Race, 2, false),
        ["waiting for her grown foal, and chosen"] = (static game =>
        {
            LocalMyHorse mare = game.horse;
            bear(game).itemEvent = eItemEvent.Child;
            mare.itemEvent = eItemEvent.Condition;
        }, 2, false),
        ["sold in training"] = (static game =>
        {
            // The horse leaves both stores, but its training time and its place in the ring are
            // left behind.
            game.db<ItemDB>(eDB.Item).delete(game.horse.uuid);
            game.db<HorseDB>(eDB.Horse).deleteHorse(game.horse.uuid);
        }, 0, false),
    };

    private static IEnumerable<string> Harms => s_harms.Keys;

    /// <summary>The horse trains in the only ring when something else begins.</summary>
    [TestCaseSource(nameof(Harms))]
    public void isHealedWhenItIsLoaded(string harm)
    {
        using var game = RulesGame.started();
        LocalMyHorse horse = game.horse;
        LocalSlot ring = game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning)!.slotList[0];
        game.ask<S2C_StartCoolTime>(new C2S_StartCoolTime
        {
            horseUuid = horse.uuid, eEvent = eItemEvent.Training, slotUuid = ring.uuid, localTraining = new LocalTraining(eTraining.Speed, 2),
        });
        var (spoil, points, isRentPaid) = s_harms[harm];
        spoil(game);
        // Makes sure that the damage is real; otherwise the check after the restart would prove
        // nothing.
        Assert.That(HorseBooks.findFaults(game.server), Is.Not.Empty);
        // Read after the damage, so the difference holds only what loading pays out.
        long gold = game.gold;

        game.restart();
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());

        Assert.That(HorseBooks.findFaults(game.server), Is.Empty);
        Assert.That(game.gold - gold, Is.EqualTo(isRentPaid ? HorsePrices.findRentPrice(horse) : 0));
        // A sold horse is not found and has no points to compare. Otherwise the object from before
        // the restart still holds the untrained speed.
        if (game.db<HorseDB>(eDB.Horse).findHorse(horse.uuid) is { } healed)
            Assert.That(healed.stat.speed - horse.stat.speed, Is.EqualTo(points));
    }

    /// <summary>She was sent away meanwhile, and began to wait anew when she was back.</summary>
    [Test]
    public void aMareWaitsNoLongerThanHerFoal()
    {
        using var game = RulesGame.started();
        LocalMyHorse mare = game.horse;
        // The mare still waits for a foal that is already grown. Loading must bring her to the
        // same event as the foal.
        mare.itemEvent = eItemEvent.GrowUp;
        bear(game).itemEvent = eItemEvent.Child;
        game.restart();
        Assert.That(game.db<HorseDB>(eDB.Horse).findHorse(mare.uuid)!.itemEvent, Is.EqualTo(eItemEvent.Child));
    }

    private static LocalMyHorse bear(RulesGame game)
    {
        LocalMyHorse mare = game.horse;
        var foal = new LocalMyHorse(mare) { horseBio = eHorseBio.Baby, parentId = mare.uuid };
        // A foal belongs to the horses and to the items, so both stores are handed over. The link
        // between mother and child is kept on both sides, by parentId and foalId.
        game.db<HorseDB>(eDB.Horse).own(game.db<ItemDB>(eDB.Item), foal, isCurHorse: true);
        mare.foalId = foal.uuid;
        run(game, foal, eItemEvent.GrowUp);
        run(game, mare, eItemEvent.GrowUp);
        return foal;
    }

    /// <summary>
    /// Starts only the time and leaves itemEvent alone, which lets the cases above set the two at
    /// odds.
    /// </summary>
    private static void run(RulesGame game, LocalMyHorse horse, eItemEvent itemEvent) =>
        game.db<CoolTimeDB>(eDB.CoolTime).addCoolTimeFromNow(horse.uuid, (int)itemEvent, 600);
}
