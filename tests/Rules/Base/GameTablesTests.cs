/*
 * Loads the shipped tables and checks what the rules take for granted: rows in each table, answers
 * for missing texts, and numbers that agree between tables and settings. A failure here can come
 * from edited data as well as from code.
 */
using Engine.Resources;
using Fernhoof.Base;
using Fernhoof.Farm;
using Fernhoof.Start;

namespace Fernhoof.Tests;

/// <summary>The tables as they ship.</summary>
public class GameTablesTests
{
    private static GameTableHelper tables => ShippedTables.load();

    [Test]
    public void everyTableLoadsRows()
    {
        Assert.That(GameTables.all.Where(table => tables.getRowCount((int)table.key) == 0).Select(table => table.name), Is.Empty);
        // Help has a key but no table behind it, and asking for it throws instead of returning
        // null.
        Assert.Throws<KeyNotFoundException>(() => tables.getTable<HelpTable>(eTable.Help));
    }

    [Test]
    public void shippedFilesCannotBeRead()
    {
        string text = ResourceStore.Load<string>("Table/StringTableEn")!;
        // FromBase64String throws on text that is not Base64, so a table shipped as plain text
        // fails here.
        Assert.That(Convert.FromBase64String(text), Has.Length.GreaterThan(1000));
    }

    [Test]
    public void textsAnswerForWhatIsMissing()
    {
        Assert.That(tables.getString(123456), Is.EqualTo("123456"));
        Assert.That(tables.getString("no_such_code"), Is.EqualTo("no_such_code"));
        Assert.That(tables.getString((string?)null), Is.Empty);
        // One value can't fill {7}, so the whole text comes back unfilled, {0} included, instead
        // of a format error.
        Assert.That(tables.getString("a text with {0} and {7}", 1), Is.EqualTo("a text with {0} and {7}"));
    }

    [Test]
    public void boxesShareOutWhatTheyPromise()
    {
        foreach (ItemBoxRow box in tables.getRowList<ItemBoxRow>(eTable.ItemBox))
        {
            ItemBoxGradeRow grade = tables.getTable<ItemBoxGradeTable>(eTable.ItemBoxGrade).findItemBoxGradeRows(box.id)[0];
            // The pick need only be of the promised grade. An item id without a row gives null and
            // fails as well.
            int item = tables.getTable<ItemRandTable>(eTable.ItemRand).pickItemId(grade.itemRandGroup, grade.itemGrade);
            Assert.That(tables.getRow<ItemRow>(eTable.Item, item)?.grade, Is.EqualTo(grade.itemGrade));
        }
    }

    /// <summary>The player is sent to the feed, and the horse marked as out of form, just where that costs it something.</summary>
    [Test]
    public void aHorseIsCalledHungryOnlyWhereFeedingHelps()
    {
        ConditionTable conditions = tables.getTable<ConditionTable>(eTable.ConditionTable);
        // The bound is the lowest condition that costs nothing; one point below must cost
        // something. Changing either the setting or the table therefore means changing both.
        int bound = (int)GameSettings.instance.farm.showConditionToastNoticeBound;

        Assert.That(conditions.findConditionRow(bound)!.statusMinus, Is.Zero);
        Assert.That(conditions.findConditionRow(bound - 1)!.statusMinus, Is.Positive);
    }
}
