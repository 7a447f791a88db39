/*
 * Checks the tables behind the farm: buildings and their levels, places in the barns, player and
 * horse levels, and three settings rows. Check calls the parts one after the other; they share
 * nothing but the TableCheck, which hands out rows and tables and takes each broken rule through
 * Require. No part depends on the result of another, so their order matters only for the order of
 * the faults.
 */
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Races;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>Buildings, player levels and settings.</summary>
internal static class FarmRules
{
    public static void Check(TableCheck check)
    {
        Buildings(check);
        Rooms(check);
        Levels(check);

        GameSettingRow? settings = check.Single<GameSettingRow>(eTable.GameSettingTable);
        // The pattern does not match null either, so a missing row fails here together with a time
        // of 0.
        check.Require(
            settings is { completeTime: > 0, shopHorseTime: > 0, incomeTime: > 0 },
            eTable.GameSettingTable, "completeTime, shopHorseTime and incomeTime must be above 0.");
        MissionSettingRow? missions = check.Single<MissionSettingRow>(eTable.MissionSettingTable);
        // A day has 24 * 60 = 1440 minutes, so the last that passes is 1439.
        check.Require(
            missions?.dailyRewardResetTime is >= 0 and < 1440,
            eTable.MissionSettingTable, "dailyRewardResetTime is a minute of the day.");
        RaceSettingRow? races = check.Single<RaceSettingRow>(eTable.RaceSettings);
        check.Require(
            races?.crownRewardResetTime is >= 0 and < 1440,
            eTable.RaceSettings, "crownRewardResetTime is a minute of the day.");
    }

    private static void Buildings(TableCheck check)
    {
        ItemBuildingTable table = check.Table<ItemBuildingTable>(eTable.ItemBuildingTable);
        // These kinds are checked even when the table has no row of them. Union adds the other
        // kinds that occur and drops duplicates.
        eFarmHouse[] needed = [eFarmHouse.HorseHouse, eFarmHouse.Trainning, eFarmHouse.FoalHouse, eFarmHouse.Ground, eFarmHouse.Box];
        foreach (eFarmHouse kind in needed.Union(check.Rows<ItemBuildingRow>(eTable.ItemBuildingTable).Select(static row => (eFarmHouse)row.kind)))
        {
            // The Ground counts its levels from 0, the other buildings from 1.
            int first = kind == eFarmHouse.Ground ? 0 : 1;
            // With more levels than rows one of the first is missing: a slip of the hand may make thousands of them.
            int last = Math.Min(table.findMaxLevel((int)kind), table.rowCount);
            // Math.Max makes the first level be looked for even if the highest found lies below
            // it. If findMaxLevel gives 5 in a table of 20 rows, and levels 3 and 4 have no row,
            // both are reported.
            for (int level = first; level <= Math.Max(first, last); level++)
                check.Require(
                    table.findItemRow((int)kind, level) != null,
                    eTable.ItemBuildingTable, $"{kind} ({(int)kind}) has no level {level}.");
        }

        foreach (ItemBuildingRow row in check.Rows<ItemBuildingRow>(eTable.ItemBuildingTable))
        {
            // A building that saves all the time would let its timers end for ever.
            bool isIncome = row.kind == (int)eFarmHouse.Ground;
            check.Require(
                isIncome ? row.valueType == eValueType.Constant && row.value >= 0 : row.value is >= 0 and < 1,
                row, "The Ground gives an amount of gold (valueType 1), the others save a share of time below 1.", "value");
            // Rows of other buildings pass at once; their effect is left open.
            check.Require(
                !isIncome || row.effTypeId == (int)eBuff.IncomeUp,
                row, $"The effect of the Ground is {(int)eBuff.IncomeUp}.", "effTypeId");
        }
    }

    private static void Rooms(TableCheck check)
    {
        RoomSlotTable table = check.Table<RoomSlotTable>(eTable.RoomSlotTable);
        foreach (eFarmHouse kind in new[] { eFarmHouse.HorseHouse, eFarmHouse.Trainning, eFarmHouse.FoalHouse })
        {
            List<RoomSlotRow> slots = [.. check.Rows<RoomSlotRow>(eTable.RoomSlotTable).Where(row => row.kind == (int)kind)];
            // Compared in the order of the table: 1, 2, 3 passes, while 1, 3 and 2, 1 do not.
            check.Require(
                slots.Select(row => row.count).SequenceEqual(Enumerable.Range(1, slots.Count)),
                eTable.RoomSlotTable, $"The places of {kind} must count from 1 without a gap.");

            // Two horses come with the farm, and their foal must find room. The barn grows up to its default places.
            int defaults = table.findDefaultSlotCount((int)kind);
            check.Require(
                kind switch { eFarmHouse.HorseHouse => defaults >= 4, eFarmHouse.FoalHouse => defaults == slots.Count, _ => defaults == 1 },
                eTable.RoomSlotTable, $"{kind} has {defaults} default places: the stable needs at least 4, the training ring has one, all of the foal barn's are.");
        }

        // A default place needs no price, except in the FoalHouse, where that holds for the first
        // place alone: its second needs both prices even when isDefault is 1.
        foreach (RoomSlotRow row in check.Rows<RoomSlotRow>(eTable.RoomSlotTable))
            check.Require(
                (row.isDefault == 1 && (row.kind != (int)eFarmHouse.FoalHouse || row.count == 1)) || (row.unlockPrice1 > 0 && row.unlockPrice2 > 0),
                row, "A place that must be unlocked needs both prices.", "unlockPrice1");
    }

    private static void Levels(TableCheck check)
    {
        IReadOnlyList<PlayerRow> levels = check.Rows<PlayerRow>(eTable.PlayerTable);
        for (int i = 0; i < levels.Count; i++)
        {
            // Position, id and level are tied together: the third row must have id 3 and level 3.
            check.Require(
                levels[i].id == i + 1 && levels[i].level == i + 1,
                levels[i], "Levels count from 1 without a gap, as ids too.");
            check.Require(
                levels[i].needExp > 0 && levels[i].horseNumber > 0,
                levels[i], "It needs experience to leave and horses to show.", "needExp");
        }

        // DefaultIfEmpty gives 0 when there are no races, where Max alone would throw. The count
        // of levels below guards the other Max in the same way.
        int mostOfARace = check.Rows<RaceRow>(eTable.Race).Select(race => race.rewardExp).DefaultIfEmpty().Max();
        check.Require(
            levels.Count > 0 && mostOfARace <= levels.Max(level => level.needExp),
            eTable.PlayerTable, "A race gives more experience than any level takes.");

        IReadOnlyList<HorseLevelRow> horses = check.Rows<HorseLevelRow>(eTable.HorseLevel);
        for (int i = 0; i < horses.Count; i++)
        {
            // Each row must point to the one after it and the last to 0: ids 1, 2, 3 need the
            // nextIds 2, 3, 0.
            int next = i + 1 < horses.Count ? horses[i + 1].id : 0;
            check.Require(
                horses[i].maxExp > 0 && horses[i].nextId == next,
                horses[i], $"It needs experience, and its next level is {next}.", "nextId");
        }
    }
}
