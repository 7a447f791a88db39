/*
 * Holds the item tables to the ids and enum values the code uses and to each other: items, gear,
 * upgrade steps, collections, boxes, random cards, growth items and buffs. Check runs the passes
 * in turn, and they hand nothing to one another, so each reads its rows anew through the
 * TableCheck it is given. A rule is a condition that must be true, followed by the row or table to
 * report, a message and sometimes a column. Many rules have the form "does not apply, or holds",
 * so a row they do not concern passes.
 */
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Breeding;
using Fernhoof.Farm;
using Fernhoof.Items;

namespace Fernhoof.Content.Tables.Rules;

/// <summary>Items, gear and chests.</summary>
internal static class ItemRules
{
    /// <summary>
    /// Items refuses state 0 for these kinds. A kind in neither this list nor s_single, such as
    /// Buff, Free or Farm, may have any state.
    /// </summary>
    private static readonly eItem[] s_stacking =
        [eItem.Currency, eItem.Feed, eItem.Equip, eItem.Npc, eItem.LeagueTicket, eItem.Growth, eItem.RaceViewTicket, eItem.InitMateChanceTicket];

    /// <summary>
    /// The counterpart of s_stacking: these need state 0. No kind may be in both lists, or no state
    /// could satisfy both rules.
    /// </summary>
    private static readonly eItem[] s_single = [eItem.Box, eItem.Horse, eItem.Bundle, eItem.RandomCard, eItem.Building];

    public static void Check(TableCheck check)
    {
        FixedItems(check);
        Items(check);
        Gear(check);
        Upgrades(check);
        Collections(check);
        Boxes(check);
        Effects(check);
    }

    /// <summary>
    /// These ids stand in code, not in another table, so no comparison between tables would show
    /// that one is missing.
    /// </summary>
    private static void FixedItems(TableCheck check)
    {
        // The code names these items by their ids.
        Need(eItem.Currency, (int)eCurrency.Gold, (int)eCurrency.Gold);
        Need(eItem.Currency, (int)eCurrency.Gem, (int)eCurrency.Gem);
        // The enum's numbers are the item ids, so a new member of eFreeItem needs an item row at
        // once.
        foreach (eFreeItem generator in Enum.GetValues<eFreeItem>())
            Need(eItem.Free, (int)generator);

        // The id and the child type rise together: kind 3 asks for item 50003 with child type 3.
        for (int kind = 1; kind <= 5; kind++)
            Need(eItem.Building, 50000 + kind, kind);

        Need(eItem.Farm, Define.FARM_ITEM_ID, 1);
        Need(eItem.Box, 90001);
        Need(eItem.Box, 90002);
        Need(eItem.Bundle, 60101);
        Need(eItem.Bundle, 60202);

        // These tickets are counted by kind and child type instead of being sought by id: a second
        // row fails just as a missing one does.
        foreach (eItem ticket in new[] { eItem.RaceViewTicket, eItem.InitMateChanceTicket })
        {
            check.Require(check.Table<ItemTable>(eTable.Item).findCount((int)ticket, 1) == 1, eTable.Item,
                $"The screens know exactly one item of kind {ticket}, child type 1.");
        }

        // A child type left out goes to HasItem as 0 and is dropped from the message.
        void Need(eItem kind, int id, int childType = 0) => check.Require(check.HasItem(kind, childType, id), eTable.Item,
            $"The game needs an item {id} of kind {kind}{(childType == 0 ? "" : $", child type {childType}")}.");
    }

    private static void Items(TableCheck check)
    {
        foreach (ItemRow item in check.Rows<ItemRow>(eTable.Item))
        {
            // The cast accepts any number, even one the enum lacks, so the next rule has to ask
            // whether the kind is defined.
            eItem kind = (eItem)item.parentsType;
            check.Require(Enum.IsDefined(kind), item, $"{item.parentsType} is no kind of item.", "parentsType");
            check.Require(item.max > 0, item, "The player can own none of it.", "max");
            check.Require(
                !s_stacking.Contains(kind) || item.state != 0,
                item, $"A {kind} grows in count: state must be 1.", "state");
            check.Require(
                !s_single.Contains(kind) || item.state == 0,
                item, $"Each {kind} is a record of its own: state must be 0.", "state");
            // Sponsor gifts depend on this too: RaceRules looks up a feed gift by passing its
            // itemId as the child type.
            check.Require(
                kind != eItem.Feed || item.childType == item.id,
                item, "Feed is found by its child type, which must be the item id.", "childType");
        }
    }

    /// <summary>
    /// Compares in both directions: first each equipment row with its item, then each item that is
    /// worn with the equipment table. The default gear is counted last.
    /// </summary>
    private static void Gear(TableCheck check)
    {
        IReadOnlyList<ItemEquipRow> gear = check.Rows<ItemEquipRow>(eTable.ItemEquip);
        foreach (ItemEquipRow row in gear)
        {
            // An equipment row whose item is not found passes this rule; only an item that was
            // found is compared.
            ItemRow? item = check.Find<ItemRow>(eTable.Item, row.id);
            check.Require(item == null || (item.parentsType == row.parentsType && item.childType == row.childType && item.grade == row.grade),
                row, "Kind, child type or grade differ from those of the item.");
            check.Require(
                Enum.IsDefined((eHorseItemPart)row.shapeType),
                row, $"{row.shapeType} is no part of the horse model.", "shapeType");
            // "0" is let through before parsing. Whichever colour is wrong, the report names the
            // column hexcode1.
            check.Require(
                row.hexcodes.All(colour => colour == "0" || Color.TryParse(colour, out _)),
                row, "The colours must be HTML colours or 0.", "hexcode1");
            // Only the first status type is tested. RaceRules.SpinRaces uses the same range when
            // it asks for one buff item for each stat from 1 to 5.
            check.Require(
                row.parentsType != (int)eItem.Buff || row.statusTypes[0] is >= 1 and <= 5,
                row, "A buff raises one of the stats 1 to 5.", "statusType1");
            // Buffs are exempt from the range of grades; other equipment rows must keep to it.
            check.Require(
                row.parentsType == (int)eItem.Buff || row.grade is >= 1 and <= 4,
                row, "Grades of gear and jockeys are 1 to 4.", "grade");
        }

        foreach (ItemRow item in check.Rows<ItemRow>(eTable.Item))
        {
            // Among the Npc items only jockeys are worn, so other people need no equipment row.
            bool isWorn = (eItem)item.parentsType is eItem.Equip or eItem.Buff
                || (item.parentsType == (int)eItem.Npc && item.childType == (int)eNpc.Jockey);
            check.Require(
                !isWorn || check.Find<ItemEquipRow>(eTable.ItemEquip, item.id) != null,
                item, "It has no row in the equipment table.");
        }

        // Without default shoes no race starts, and nothing says why.
        foreach (eEquip part in new[] { eEquip.Head, eEquip.Saddle, eEquip.Knee, eEquip.Shoes })
            Default(eItem.Equip, (int)part, part.ToString());

        Default(eItem.Npc, (int)eNpc.Jockey, nameof(eNpc.Jockey));

        // Counts instead of searching, so two defaults for one part fail as surely as none. Kind
        // and child type must both match: a default saddle does not stand in for a default head
        // piece.
        void Default(eItem kind, int childType, string name) => check.Require(
            gear.Count(row => row.isDefault && row.parentsType == (int)kind && row.childType == childType) == 1,
            eTable.ItemEquip, $"There must be exactly one default {name}.");
    }

    /// <summary>
    /// Checks the steps of each type and grade as a sequence, then makes sure that gear which can
    /// be upgraded has such a sequence.
    /// </summary>
    private static void Upgrades(TableCheck check)
    {
        // One highest level holds for the whole table, so raising it for one type and grade
        // obliges the others to have the new levels too.
        int maxLevel = check.Table<ItemUpgradeTable>(eTable.ItemUpgradeTable).MaxLevel;
        // Grouping keeps the table's row order inside a group, and a group has at least one row,
        // so steps[0] exists to carry the report.
        foreach (var group in check.Rows<ItemUpgradeRow>(eTable.ItemUpgradeTable).GroupBy(row => (row.itemType, row.itemGrade)))
        {
            List<ItemUpgradeRow> steps = [.. group];
            // Order counts as well as completeness: with a highest level of 3, the levels 1, 2, 3
            // pass, while 1, 3, 2 and 1, 2 fail.
            check.Require(steps.Select(row => row.itemLevel).SequenceEqual(Enumerable.Range(1, maxLevel)), steps[0],
                $"The levels of type {group.Key.itemType}, grade {group.Key.itemGrade} must be 1 to {maxLevel}.", "itemLevel");
            // Starts at the second step, since each is compared with the one before it. An equal
            // effect fails too.
            for (int i = 1; i < steps.Count; i++)
                check.Require(
                    steps[i].itemEffectValue > steps[i - 1].itemEffectValue,
                    steps[i], "The effect must rise.", "itemEffectValue");
        }

        foreach (ItemEquipRow row in check.Rows<ItemEquipRow>(eTable.ItemEquip))
        {
            // Shoes and buffs have no upgrades, so they are not asked for steps.
            bool canRise = row.parentsType == (int)eItem.Npc || (row.parentsType == (int)eItem.Equip && row.childType != (int)eEquip.Shoes);
            // Asking for level 1 is enough: once a group has any row, the loop above requires its
            // remaining levels.
            check.Require(!canRise || check.Table<ItemUpgradeTable>(eTable.ItemUpgradeTable).findItemRow(row.parentsType, row.childType, row.grade, 1) != null,
                row, "It has no upgrade steps.");
        }
    }

    /// <summary>
    /// A collection is a pair of category and grade, and its steps are neighbouring rows linked by
    /// nextId. One walk in table order compares each row with the one before, so the order of the
    /// rows is itself part of the rules.
    /// </summary>
    private static void Collections(TableCheck check)
    {
        CollectionBonusRow? previous = null;
        // Remembers the first collection that named an item; later rows are compared with that
        // one.
        Dictionary<int, (eCollectionCategory, eItemGrade)> collectionByItem = [];
        // Remembers the first buff of each category, both for the comparison in the loop and for
        // the test after it.
        Dictionary<eCollectionCategory, int> buffs = [];
        HashSet<(eCollectionCategory, eItemGrade)> seen = [];
        foreach (CollectionBonusRow row in check.Rows<CollectionBonusRow>(eTable.CollectionBonus))
        {
            (eCollectionCategory, eItemGrade) collection = (row.collectionCategory, row.itemGrade);
            // When this is false there is a previous row, which is why the rules below may write
            // previous! after testing isNew.
            bool isNew = previous == null || collection != (previous.collectionCategory, previous.itemGrade);
            check.Require(row.itemGrade != eItemGrade.Grade0, row, "Collections have grades 1 to 4.", "itemGrade");
            // Add runs only where a collection begins, and returns false if it was met before. In
            // the order A, A, B, A the fourth row begins A a second time and fails.
            check.Require(!isNew || seen.Add(collection), row, "The steps of a collection must stand together.");
            // Applies only where one collection follows another. The grades must differ even if
            // the categories do: grade 1 of one category may not stand directly before grade 1 of
            // another.
            check.Require(!isNew || previous == null || (previous.nextId == 0 && previous.itemGrade != row.itemGrade), row,
                "The step before ends its collection (nextId 0), and neighbouring collections differ in grade.");
            // Inside a collection the link must lead to the very next row, so nextId and table
            // order tell the same story.
            check.Require(isNew || previous!.nextId == row.id, row, "The step before must name this one as its next.");
            check.Require(
                isNew || previous!.itemIds.SequenceEqual(row.itemIds),
                row, "All steps of a collection have the same items.", "itemId1");
            check.Require(isNew || previous!.needLevel < row.needLevel, row, "The levels must rise.", "needLevel");

            // TryAdd leaves an existing entry alone, so the first row of a category sets the buff
            // and the later ones must match it.
            buffs.TryAdd(row.collectionCategory, row.buffId);
            check.Require(buffs[row.collectionCategory] == row.buffId, row, "A category has one buff.", "buffId");
            foreach (int item in row.itemIds)
            {
                // Further steps of the same collection repeat its items and still pass, because
                // the stored pair is equal to theirs.
                collectionByItem.TryAdd(item, collection);
                check.Require(collectionByItem[item] == collection, row, $"Item {item} is in another collection too.", "itemId1");
            }

            previous = row;
        }

        // Together with the rule of one buff per category, this pairs categories and buffs one to
        // one.
        check.Require(
            buffs.Values.Distinct().Count() == buffs.Count,
            eTable.CollectionBonus, "Each category has a buff of its own.");
    }

    /// <summary>
    /// First asks that boxes and cards have their rows, then checks that each box can really be
    /// drawn from: its counts, its grades, their rates and the pools of items behind them.
    /// </summary>
    private static void Boxes(TableCheck check)
    {
        foreach (ItemRow item in check.Rows<ItemRow>(eTable.Item))
        {
            check.Require(
                item.parentsType != (int)eItem.Box || check.Find<ItemBoxRow>(eTable.ItemBox, item.id) != null,
                item, "It has no row in the box table.");
            check.Require(
                item.parentsType != (int)eItem.RandomCard || check.Find<ItemRandomCardRow>(eTable.ItemRandomCard, item.id) != null,
                item, "It has no row in the random card table.");
        }

        foreach (ItemBoxRow box in check.Rows<ItemBoxRow>(eTable.ItemBox))
        {
            check.Require(
                box.getItem >= 1 && box.itemTotal >= box.getItem,
                box, "The box must hold at least as many items as it draws.", "itemTotal");
            // The gold range matters only when getGold is 1, and then equal bounds fail as well.
            check.Require(
                box.getGold != 1 || box.goldCountMax > box.goldCountMin,
                box, "The most gold must be more than the least.", "goldCountMax");

            List<ItemBoxGradeRow> grades = check.Table<ItemBoxGradeTable>(eTable.ItemBoxGrade).findItemBoxGradeRows(box.id);
            // A grade with gradeRand 0 still needs its row, but its rate and its pool are left out
            // of the rules below.
            List<ItemBoxGradeRow> possible = grades.FindAll(grade => grade.gradeRand > 0);
            // Sorted first, so the rows may stand in any order; a missing or doubled grade breaks
            // the sequence.
            check.Require(
                grades.Select(grade => grade.itemGrade).Order().SequenceEqual([1, 2, 3, 4]),
                box, "The box grade table must have this box once for each grade, 1 to 4.");
            // Summed as long, so large rates cannot overflow into a plausible total. A box without
            // any possible grade sums to 0 and fails here.
            check.Require(
                possible.Sum(grade => (long)grade.itemTotalRate) == 100,
                box, "The rates of its possible grades must sum to 100.");

            // An opening draws until it has found another item, so there must be enough.
            HashSet<int> items = [];
            foreach (ItemBoxGradeRow grade in possible)
            {
                List<int> pool = [.. Pool(check, grade.itemRandGroup, grade.itemGrade)];
                // Each pool must suffice alone, not just all of them together: a box that draws 3
                // needs 3 different items in each possible grade.
                check.Require(
                    pool.Count >= box.getItem,
                    box, $"The pool {grade.itemRandGroup} of grade {grade.itemGrade} has {pool.Count} items, the box draws {box.getItem}.");
                // Add returns false for an item already taken by an earlier grade. A repeat inside
                // one pool cannot cause this, since Pool removes duplicates.
                check.Require(
                    pool.TrueForAll(items.Add),
                    box, $"The pool {grade.itemRandGroup} of grade {grade.itemGrade} shares items with another one of the box.");
            }
        }

        // For a card a pool with a single item is enough.
        foreach (ItemRandomCardRow card in check.Rows<ItemRandomCardRow>(eTable.ItemRandomCard))
            check.Require(
                Pool(check, card.itemRandGroup, card.itemGrade).Any(),
                card, "The pool of the card is empty.", "itemRandGroup");
    }

    /// <summary>
    /// Gives the different items with a weight above 0, so an item listed twice counts once. The
    /// query runs again each time it is walked, so Boxes copies it into a list before using it
    /// repeatedly.
    /// </summary>
    private static IEnumerable<int> Pool(TableCheck check, int group, int grade) =>
        check.Table<ItemRandTable>(eTable.ItemRand).findItemRandRows(group, grade).Where(row => row.itemRand > 0).Select(row => row.itemId).Distinct();

    private static void Effects(TableCheck check)
    {
        foreach (ItemRow item in check.Rows<ItemRow>(eTable.Item))
        {
            // The pattern also fails on null, so a missing row and a value outside 1 to 100 are
            // caught by one test.
            check.Require(item.parentsType != (int)eItem.Feed || check.Find<ItemConditionRow>(eTable.ItemCondition, item.id) is { value: > 0 and <= 100 },
                item, "The condition table must give this feed 1 to 100 points.");
            // A missing growth row makes the left side null, which equals no child type, so
            // absence and mismatch fail alike.
            check.Require(item.parentsType != (int)eItem.Growth || (int?)check.Find<ItemGrowthRow>(eTable.ItemGrowth, item.id)?.childType == item.childType,
                item, "The growth table must have this item with the same child type.");
        }

        foreach (ItemGrowthRow row in check.Rows<ItemGrowthRow>(eTable.ItemGrowth))
        {
            // The last arm takes all other child types and compares numbers, so it depends on the
            // track buffs lying next to each other in eBuff. A buff numbered between them would be
            // accepted as well.
            bool fits = row.childType switch
            {
                eGrowth.Grade => row.effectTypeId == (int)eBuff.GradeUp,
                eGrowth.Quality => row.effectTypeId == (int)eBuff.QualityUp,
                _ => row.effectTypeId is >= (int)eBuff.GrassTrackUp and <= (int)eBuff.SynticTrackUp,
            };
            check.Require(fits, row, $"The effect does not fit a {row.childType} item.", "effectTypeId");
        }

        // The order of an item's rows matters: only its last row may have a grade of 0. Grades 2,
        // 0 pass, 0, 2 fail, and an item with a single row has nothing to check.
        foreach (var uses in check.Rows<GrowItemRow>(eTable.GrowItem).GroupBy(row => row.itemId))
        {
            foreach (GrowItemRow row in uses.SkipLast(1))
                check.Require(
                    row.mateResultHorseGrade > 0,
                    row, "The row for any grade hides the ones after it.", "mateResultHorseGrade");
        }

        // Some code finds a buff by its row, some by its type.
        foreach (BuffRow buff in check.Rows<BuffRow>(eTable.Buff))
            check.Require(buff.id == (int)buff.effectType, buff, "The row id must be the effect type.");

        // The other direction of the rule above: each buff but None needs a row, so a new member
        // of eBuff must come with one.
        foreach (eBuff buff in Enum.GetValues<eBuff>().Where(buff => buff != eBuff.None))
            check.Require(check.Find<BuffRow>(eTable.Buff, (int)buff) != null, eTable.Buff, $"{buff} ({(int)buff}) is missing.");
    }
}
