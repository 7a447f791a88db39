/*
 * Holds ready-made grown horses as table rows and turns a row into a playable horse. Parsing fills
 * a row with fixed traits, a lower and an upper value for each ability, and four potential slots
 * built from two parallel lists. The table finds a row by item id, starts the horse on a copy of
 * the minima, hands over the distance to the maxima, and lays the row's slots over those that
 * initList adds. The row itself stays unchanged, so it can serve for the next horse.
 */
using Fernhoof.Items;

namespace Fernhoof.Horses;

/// <summary>A grown horse that a bundle of the shop sells.</summary>
public class HorseSpecialRow : TableRow
{
    private readonly List<LocalSlot> m_potens = [];

    /// <summary>Item id.</summary>
    public int horseId { get; private set; }

    public eHorseGrade grade { get; private set; }
    public eHorseQuality quality { get; private set; }
    public int mateCount { get; private set; }
    public eGender gender { get; private set; }
    public ePreferencePosition preference { get; private set; }
    public ePreferenceTrack track { get; private set; }

    /// <summary>The stats that it has.</summary>
    public RaceHorseStat minima { get; } = new();

    /// <summary>The stats that training can bring it to.</summary>
    public RaceHorseStat maxima { get; } = new();

    /// <summary>What offers tell about how far it can be trained.</summary>
    public (int min, int max) training { get; private set; }

    /// <summary>The four potential slots, open or closed.</summary>
    public IReadOnlyList<LocalSlot> potens => m_potens;

    /// <summary>How many of them are open.</summary>
    public ePotential ePotenNow { get; private set; }

    public override void parse(List<string> cells, ref int column)
    {
        // Each read moves column on, so these calls must keep the order of the table's columns.
        base.parse(cells, ref column);

        horseId = toInt(cells, ref column);
        grade = toEnum<eHorseGrade>(cells, ref column);
        quality = toEnum<eHorseQuality>(cells, ref column);
        mateCount = toInt(cells, ref column);
        gender = toEnum<eGender>(cells, ref column);
        preference = toEnum<ePreferencePosition>(cells, ref column);
        track = toEnum<ePreferenceTrack>(cells, ref column);

        (minima.speed, maxima.speed) = toRange(cells, ref column);
        (minima.acceleration, maxima.acceleration) = toRange(cells, ref column);
        (minima.gallop, maxima.gallop) = toRange(cells, ref column);
        (minima.endurance, maxima.endurance) = toRange(cells, ref column);
        (minima.balance, maxima.balance) = toRange(cells, ref column);
        training = toRange(cells, ref column);

        // Arguments are evaluated from left to right: the column of buff kinds is read before that
        // of their stats.
        setPotentials(toList<int>(cells, ',', ref column) ?? [], toList<int>(cells, ',', ref column) ?? []);
    }

    /// <summary>
    /// A missing list or one with a single number gives (0, 0); numbers after the second are
    /// ignored.
    /// </summary>
    private (int min, int max) toRange(List<string> cells, ref int column) =>
        toList<int>(cells, ',', ref column) is [var min, var max, ..] ? (min, max) : (0, 0);

    /// <summary>
    /// Both lists go by slot position, and a kind of 0 or a missing entry leaves the slot closed.
    /// Kinds 7,0,9 with stats 5,0,8 open slots 1 and 3 and bring ePotenNow to 2. Runs once for a
    /// row, because slots and count are added to what is there.
    /// </summary>
    private void setPotentials(List<int> buffTypes, List<int> stats)
    {
        for (ePotential potential = ePotential.First; potential <= ePotential.Fourth; potential++)
        {
            int index = (int)potential - 1;
            int buffType = buffTypes.ElementAtOrDefault(index);
            LocalSlot slot = new() { slot = (int)potential, itemEvent = eItemEvent.Disable };
            if (buffType > 0)
            {
                slot.itemEvent = eItemEvent.UnLock;
                slot.buffType = (eBuff)buffType;
                slot.stat = stats.ElementAtOrDefault(index);
                ePotenNow++;
            }

            m_potens.Add(slot);
        }
    }
}

public class HorseSpecialTable : Table<HorseSpecialRow>
{
    public HorseSpecialRow? findBirthStatusRow(int itemId) => rows.FirstOrDefault(row => row.horseId == itemId);

    /// <summary>
    /// Answers null, before any horse is made, when the item, its row here or the horse defaults
    /// are missing.
    /// </summary>
    public LocalMyHorse? createLocalSpecHorse(int itemId)
    {
        GameTableHelper tables = GameTableHelper.instance;
        if (tables.getRow<ItemRow>(eTable.Item, itemId) is not { } item
            || findBirthStatusRow(itemId) is not { } row
            || HorseFactory.defaults is not { } defaults)
        {
            return null;
        }

        // Condition and preference are written next; without the copy they would end up in the
        // table row.
        RaceHorseStat stat = row.minima.copy();
        stat.condition = defaults.naturalCondition;
        stat.prefer = row.preference;

        HorseNamePoolTable names = tables.getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        LocalMyHorse horse = HorseFactory.create(item, stat, row.maxima - row.minima);
        horse.name = names.getName(names.getRandIds().FirstOrDefault()) ?? "";
        horse.grade = row.grade;
        horse.quality = row.quality;
        horse.gender = row.gender;
        horse.preferTrack = row.track;
        horse.mateChance = row.mateCount;
        horse.horseBio = eHorseBio.Adult;
        horse.birthPlace = eHorseBirthPlace.Shop;
        // Must come before the loop below, which fills the slots that this adds.
        horse.initList();

        horse.potential = row.ePotenNow;
        foreach (LocalSlot slot in horse.potenSlot)
        {
            // Slots are paired by number, not by their place in the list.
            LocalSlot? source = row.potens.FirstOrDefault(source => source.slot == slot.slot);
            if (source == null)
                continue;

            slot.itemEvent = source.itemEvent;
            slot.buffType = source.buffType;
            slot.stat = source.stat;
        }

        return horse;
    }
}
