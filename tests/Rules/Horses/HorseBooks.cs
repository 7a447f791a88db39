/*
 * Examines the horses, training rings and timers of a server and returns a text for each
 * contradiction between them; an empty array means the farm is sound. It goes through each horse
 * with its rings, timers and relative, then looks at the farm as a whole. The tests call it after
 * each request, and it only reads.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>What must hold of all horses at any time, or one of them is locked in, or something paid is lost.</summary>
public static class HorseBooks
{
    /// <summary>
    /// A horse in one of these events must have a timer for it, and may have none for the others.
    /// </summary>
    private static readonly eItemEvent[] s_timed = [eItemEvent.Training, eItemEvent.GrowUp, eItemEvent.Rent];

    public static string[] findFaults(LocalServer server)
    {
        var faults = new List<string>();
        var horseDB = server.getDB<HorseDB>(nameof(eDB.Horse));
        LocalMyHorse[] horses = [.. horseDB.horses.getHorses()];
        List<LocalSlot> rings = server.getDB<FarmDB>(nameof(eDB.Farm)).farms.findBuildingWithType((int)eFarmHouse.Trainning)!.slotList;
        foreach (LocalMyHorse horse in horses)
        {
            int held = rings.Count(ring => ring.horseUuid == horse.uuid);
            // Exactly one ring while training and none otherwise, so both a lost ring and a doubly
            // held one are found.
            check(held == (horse.isTraining ? 1 : 0), $"it holds {held} rings");
            check(horse.isTraining != horse.training.isEmpty, "what it should learn and what it does differ");
            check(!s_timed.Contains(horse.itemEvent) || hasTimer(horse, horse.itemEvent), "it never ends");
            check(horse.isAdult() || isFamily(horse), "a foal only grows");
            foreach (eItemEvent timed in s_timed.Where(timed => timed != horse.itemEvent && hasTimer(horse, timed)))
                faults.Add($"a timer of {timed} runs for a horse in {horse.itemEvent}");

            // For a grown horse this is the first foal that names it as parent, for a foal its
            // parent; null means there is none.
            LocalMyHorse? relative = horse.isAdult() ? Array.Find(horses, foal => foal.parentId == horse.uuid) : horseDB.findHorse(horse.parentId);
            // The link must agree in both directions, and a foal's own foalId must be empty.
            check(horse.foalId == (horse.isAdult() ? relative?.uuid ?? "" : ""), "it has another foal");
            check(relative is null || isFamily(horse), "its relative waits for it");

            void check(bool isSound, string fault)
            {
                if (!isSound)
                    faults.Add($"{horse.itemEvent}: {fault}");
            }
        }

        if (rings.Exists(ring => !ring.isFree && horseDB.findHorse(ring.horseUuid) is null))
            faults.Add("a ring waits for a horse that is gone");
        // A farm without grown horses passes. If there is one, both a missing choice and a chosen
        // foal are faults.
        if (horses.Any(static horse => horse.isAdult()) && horseDB.getCurHorse()?.isAdult() != true)
            faults.Add("no grown horse is chosen");
        return [.. faults];

        static bool isFamily(LocalMyHorse horse) => horse.itemEvent is eItemEvent.PragnantDone or eItemEvent.GrowUp or eItemEvent.Child;

        bool hasTimer(LocalMyHorse horse, eItemEvent timed) => server.getDB<CoolTimeDB>(nameof(eDB.CoolTime)).existCoolTime(horse.uuid, (int)timed);
    }
}
