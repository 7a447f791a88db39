using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>What the computer-driven horses of a race look like: each another coat, as far as there are enough.</summary>
internal static class RaceCoats
{
    // Up to this grade horses have the coats that one sees on every meadow.
    private const int PlainGrade = 3;

    /// <summary>The item whose looks the next horse of a field gets: seldom seen in the field, and near its own grade. Never a rarer one.</summary>
    public static int draw(int grade, LocalAiHorses field)
    {
        GameTableHelper tables = GameTableHelper.instance;
        var coats = tables.getTable<HorseTotalTable>(eTable.HorseTotalTable);
        List<int> worn = [.. Enumerable.Range(0, field.horseCount).Select(i => coats.getRow<HorseTotalRow>(field.getHorse(i)!.lookId)?.textureId ?? 0)];
        return coats.rows
            .Select(coat => (coat, grade: tables.getRow<ItemRow>(eTable.Item, coat.id)?.grade ?? 0))
            .Where(each => each.grade > 0 && each.grade <= Math.Max(grade, PlainGrade))
            .OrderBy(each => worn.Count(textureId => textureId == each.coat.textureId))
            .ThenBy(each => Math.Abs(each.grade - grade))
            .ThenBy(static _ => RandomSource.Current.Value)
            .Select(static each => each.coat.id)
            .FirstOrDefault();
    }
}
