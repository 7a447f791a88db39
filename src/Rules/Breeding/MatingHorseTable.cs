/*
 * Describes the studs for hire: a horse row with a price added. MatingCost reads the price, and
 * ProtocolMatingNew calls createHorse to get a stallion it can treat like the player's own. That
 * horse is built anew for each call and is not entered in HorseDB.
 */
using System.Globalization;
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

/// <summary>A stud that is offered as the other parent.</summary>
public class MatingHorseRow : HorseRow
{
    /// <summary>
    /// MatingCost adds buyValue only for Gold or Gem; with another currency the stud's own price
    /// adds nothing.
    /// </summary>
    public eCurrency buyType { get; private set; }
    public int buyValue { get; private set; }

    /// <summary>In the player's language. <see cref="HorseRow.name"/> holds the number of the text.</summary>
    public string studName => GameTableHelper.instance.getString(int.Parse(name, CultureInfo.InvariantCulture));

    public override void parse(List<string> cells, ref int column)
    {
        // The base class reads the horse's columns first, so the price stands behind them in the
        // row.
        base.parse(cells, ref column);

        buyType = toEnum<eCurrency>(cells, ref column);
        buyValue = toInt(cells, ref column);
    }

    /// <summary>The stud himself. He is nobody's possession.</summary>
    public LocalMyHorse createHorse()
    {
        List<ItemRow> coats = GameTableHelper.instance.getTable<ItemTable>(eTable.Item).getItemType((int)eItem.Horse);
        // The item id is that of the first coat with the same icon, or 0 if none has it. The name
        // comes from studName, so the row's name must be a whole number, or int.Parse throws.
        var stud = new LocalMyHorse
        {
            parentsType = (int)eItem.Horse,
            id = coats.Find(coat => coat.iconSpriteId == iconId)?.id ?? 0,
            uuid = LocalBaseItem.newUuid(),
            name = studName,
            iconId = iconId,
            grade = grade,
            kindId = kindId,
            levelExp = new LevelExp(level, 0),
            horseBio = eHorseBio.Adult,
            gender = eGender.Male,
            stat = stat.copy(),
            statSave = stat.copy(),
            condition = condition,
            preferencePosition = preferencePosition,
        };
        stud.initList();
        return stud;
    }
}

public class MatingHorseTable : Table<MatingHorseRow>;
