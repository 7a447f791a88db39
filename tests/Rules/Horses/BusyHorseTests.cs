/*
 * Brings a horse into each of many states and sends it every request that could arrive then,
 * sensible or not. s_states builds the states, Requests lists what is asked, and
 * HorseBooks.findFaults judges the farm after each request. The test keeps one copy of the farm in
 * the chosen state and loads it again after every request, so each is tried alone from the same
 * start. Replies do not matter, since a refusal is as good as a grant while the farm stays sound.
 */
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Races;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Whatever a horse does, and whatever is asked of it then.</summary>
public class BusyHorseTests
{
    private const int FirstRaceId = 101;

    /// <summary>
    /// Each of these is started, ended, reduced and skipped in each state, so a new event of a
    /// horse has to be added here to be covered.
    /// </summary>
    private static readonly eItemEvent[] s_events =
    [
        eItemEvent.None, eItemEvent.Race, eItemEvent.Training, eItemEvent.Disease, eItemEvent.RaceInjury, eItemEvent.SelfPlayInjury,
        eItemEvent.Pragnant, eItemEvent.GrowUp, eItemEvent.Rent, eItemEvent.Condition, eItemEvent.TrainingDone, eItemEvent.PragnantDone,
        eItemEvent.Child, eItemEvent.TrainingInjury, eItemEvent.ReadyPotential,
    ];

    /// <summary>
    /// Each action gets a started game that already has gold and gems, and works on the player's
    /// current horse. The names are the test cases.
    /// </summary>
    private static readonly Dictionary<string, Action<RulesGame>> s_states = new()
    {
        ["full of life"] = static game => game.horse.condition = 100f,
        ["tired"] = static game => game.horse.condition = 40f,
        ["in training"] = train,
        ["trained"] = static game =>
        {
            train(game);
            end(game, eItemEvent.Training);
        },
        ["on loan"] = static game => start(game, eItemEvent.Rent),
        ["with a foal"] = mate,
        ["with a foal just born"] = static game =>
        {
            mate(game);
            // Mating here already starts the growth of both horses, so this steps back to the
            // moment before. Both need the event and both must lose their timer, because
            // findFaults reports a GrowUp timer on a horse in any other event.
            foreach (LocalMyHorse horse in new[] { game.horse, game.db<HorseDB>(eDB.Horse).findHorse(game.horse.foalId)! })
            {
                horse.itemEvent = eItemEvent.PragnantDone;
                game.db<CoolTimeDB>(eDB.CoolTime).delCoolTime(horse.uuid, (int)eItemEvent.GrowUp);
            }
        },
        ["with a grown foal"] = static game =>
        {
            mate(game);
            // The uuid is kept before the mare's growth ends, so the request for the foal does not
            // depend on what foalId holds by then.
            string foal = game.horse.foalId;
            end(game, eItemEvent.GrowUp);
            game.ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = foal, eEvent = eItemEvent.GrowUp });
        },
        ["hurt"] = static game => game.ask<S2C_SetHorseInjuryDiseaseEvent>(new C2S_SetHorseInjuryDiseaseEvent { horseEvent = eItemEvent.SelfPlayInjury }),
        ["ill"] = static game => game.ask<S2C_SetHorseInjuryDiseaseEvent>(new C2S_SetHorseInjuryDiseaseEvent { horseEvent = eItemEvent.Disease }),
        ["in a race"] = static game => race(game),
        ["hurt in a race"] = static game =>
        {
            // The race has to be started before its result can bring the injury.
            race(game);
            finishRace(game, eItemEvent.RaceInjury);
        },
    };

    private static IEnumerable<string> States => s_states.Keys;

    /// <summary>Also what no button offers just then: a window may have been left open, or a button was pressed twice.</summary>
    private static IEnumerable<(string name, Action<RulesGame> ask)> Requests(string uuid, string foal)
    {
        // Without a foal its uuid is empty and only the horse itself is asked. With one, the foal
        // gets the same requests, and "foal: " marks them in the fault list.
        foreach (string asked in new[] { uuid, foal }.Where(static asked => asked.Length > 0))
        {
            string who = asked == uuid ? "" : "foal: ";
            foreach (eItemEvent itemEvent in s_events)
            {
                // The request is built when the action runs, not when it is listed, so createStart
                // reads the training slot from the game as it is then.
                yield return ($"{who}start {itemEvent}", game => game.ask<S2C_StartCoolTime>(createStart(game, asked, itemEvent)));
                yield return ($"{who}end {itemEvent}", game => game.ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = asked, eEvent = itemEvent }));
                yield return ($"{who}reduce {itemEvent}", game => game.ask<S2C_ReduceCoolTime>(new C2S_ReduceCoolTime { horseUuid = asked, eEvent = itemEvent }));
                foreach (bool isAd in new[] { false, true })
                    yield return ($"{who}skip {itemEvent}", game => skip(game, asked, itemEvent, isAd));
            }

            yield return ($"{who}choose", game => game.ask<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = asked }));
            yield return ($"{who}sell", game => game.ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = asked }));
            yield return ($"{who}race", game => game.ask<S2C_RaceStart>(new C2S_RaceStart { raceId = FirstRaceId, myHorseUuid = asked, eMode = eRaceMode.Normal }));
            yield return ($"{who}name", game => game.ask<S2C_HorseNaming>(new C2S_HorseNaming { horseUuid = asked, horseName = "Ada" }));
            // A large and a tiny gain are both tried: 100 is the condition of the "full of life"
            // state, while 0.01 hardly moves it.
            yield return ($"{who}feed", game => game.ask<S2C_AddHorseCondition>(new C2S_AddHorseCondition { horseUuid = asked, value = 100f }));
            yield return ($"{who}recover", game => game.ask<S2C_AddHorseCondition>(new C2S_AddHorseCondition { horseUuid = asked, value = 0.01f }));
            yield return ($"{who}grow up", game => game.ask<S2C_GrownUpFoal>(new C2S_GrownUpFoal { foalUuid = asked }));
        }

        // These requests carry no uuid, so they are sent once and not for each of the two horses.
        foreach (eItemEvent hurt in new[] { eItemEvent.Disease, eItemEvent.SelfPlayInjury, eItemEvent.Training })
            yield return ($"befall {hurt}", game => game.ask<S2C_SetHorseInjuryDiseaseEvent>(new C2S_SetHorseInjuryDiseaseEvent { horseEvent = hurt }));
        yield return ("mate", mate);
        yield return ("hire a stud", game => mate(game, new C2S_Mating { femaleUuid = uuid, studHorseId = 1 }));
        yield return ("first milk", game => drinkFirstMilk(game, uuid, foal));
        yield return ("finish the race", game => finishRace(game, eItemEvent.None));
        yield return ("be hurt in the race", game => finishRace(game, eItemEvent.RaceInjury));
        yield return ("list", static game => game.ask<S2C_GetHorseList>(new C2S_GetHorseList()));
        yield return ("start the game again", static game => game.restart());
    }

    [TestCaseSource(nameof(States))]
    public void isNeverLockedInAndLosesNothing(string state)
    {
        using var game = RulesGame.started();
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, 1_000_000);
        game.db<ItemDB>(eDB.Item).addCurrency(eCurrency.Gem, 1_000);
        s_states[state](game);
        // The list is asked for before the copy is made, so whatever that request changes is
        // already part of the common start.
        game.ask<S2C_GetHorseList>(new C2S_GetHorseList());
        string uuid = game.horse.uuid;
        string before = game.server.getCloudData(Crypto.empty());
        string sound = game.snapshot();
        // The state itself must be sound first, or its faults would be blamed on every request
        // below.
        Assert.That(HorseBooks.findFaults(game.server), Is.Empty);
        // Loading the copy must leave the snapshot unchanged. Otherwise the requests would start
        // from a farm that differs from the one just checked.
        game.server.setCloudData(before, Crypto.empty());
        Assert.That(game.snapshot(), Is.EqualTo(sound), "a sound farm needs no mending");

        var faults = new List<string>();
        // Both uuids are read once, before the first request. They stay valid because the copy is
        // loaded again after each one.
        foreach (var (name, ask) in Requests(uuid, game.horse.foalId))
        {
            ask(game);
            // Faults are gathered with the name of their request and asserted at the end, so one
            // run shows all that a state has wrong.
            faults.AddRange(HorseBooks.findFaults(game.server).Select(fault => $"{name}: {fault}"));
            game.server.setCloudData(before, Crypto.empty());
        }

        Assert.That(faults, Is.Empty);
    }

    private static void train(RulesGame game) => start(game, eItemEvent.Training);

    private static void start(RulesGame game, eItemEvent itemEvent) => game.ask<S2C_StartCoolTime>(createStart(game, game.horse.uuid, itemEvent));

    /// <summary>
    /// Slot and training are filled in whatever the event is, and the slot is the first ring even
    /// if a horse already holds it. That is how a second start on an occupied ring gets tried.
    /// </summary>
    private static C2S_StartCoolTime createStart(RulesGame game, string uuid, eItemEvent itemEvent) => new()
    {
        horseUuid = uuid,
        eEvent = itemEvent,
        slotUuid = game.db<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Trainning)!.slotList[0].uuid,
        localTraining = new LocalTraining(eTraining.Speed, 1),
    };

    private static void end(RulesGame game, eItemEvent itemEvent) =>
        game.ask<S2C_EndCoolTime>(new C2S_EndCoolTime { horseUuid = game.horse.uuid, eEvent = itemEvent });

    /// <summary>Who has seen how a training went has what it taught.</summary>
    private static void skip(RulesGame game, string uuid, eItemEvent itemEvent, bool isAd)
    {
        // Only a granted skip is followed by the request for the new stats; after a refusal
        // nothing more is sent.
        if (game.ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = uuid, eEvent = itemEvent, isShowAd = isAd }) is not null && itemEvent == eItemEvent.TrainingDone)
            game.ask<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = uuid });
    }

    private static void mate(RulesGame game)
    {
        string stallion = game.db<HorseDB>(eDB.Horse).find(eHorseBio.Adult).Find(static horse => horse.gender == eGender.Male)!.uuid;
        // One request may not give a foal, so up to five are sent, stopping as soon as the mare
        // has one. The current horse has to be a mare, as she is sent as the female.
        for (int i = 0; i < 5 && !game.horse.haveFoal; i++)
            mate(game, new C2S_Mating { femaleUuid = game.horse.uuid, maleUuid = stallion });
    }

    private static void mate(RulesGame game, C2S_Mating request)
    {
        // With a foal, growth starts at once for mother and child. Both must be waiting together,
        // since findFaults rejects a family in which only one does.
        if (game.ask<S2C_Mating>(request)?.newHorse is { } foal)
            startGrowth(game, foal.parentId, foal.uuid);
    }

    private static void drinkFirstMilk(RulesGame game, string mare, string foal)
    {
        // The reply is not looked at, and growth is asked for even after a refusal. The foal's
        // uuid may be empty here, when the state has no foal.
        game.ask<S2C_MatingBorn>(new C2S_MatingBorn { momUuid = mare, babyUuid = foal });
        startGrowth(game, mare, foal);
    }

    private static void startGrowth(RulesGame game, params string[] family)
    {
        // Each horse has a GrowUp timer of its own, so one request is needed for each of the
        // family.
        foreach (string uuid in family)
            game.ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = uuid, eEvent = eItemEvent.GrowUp });
    }

    private static void race(RulesGame game) =>
        game.ask<S2C_RaceStart>(new C2S_RaceStart { raceId = FirstRaceId, myHorseUuid = game.horse.uuid, eMode = eRaceMode.Normal });

    /// <summary>
    /// An injury of None is an ordinary finish. The call is also made when no race was started, as
    /// a late or repeated result would be.
    /// </summary>
    private static void finishRace(RulesGame game, eItemEvent injury) => game.ask<S2C_ReceiveRaceResultReward>(new C2S_ReceiveRaceResultReward
    {
        raceId = FirstRaceId,
        horseUuid = game.horse.uuid,
        myHorseRanking = 3,
        eMode = eRaceMode.Normal,
        eInjury = injury,
    });
}
