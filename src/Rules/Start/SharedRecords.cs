using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Start;

/// <summary>
/// During play one horse, building or piece of equipment is a single object, although several databases hold it.
/// Saved databases are written apart, the item list with plain item records only. This makes them one object again.
/// </summary>
public static class SharedRecords
{
    /// <summary>To be called whenever the databases have been read from the store.</summary>
    public static void join(ItemDB itemDB, FarmDB farmDB, HorseDB horseDB)
    {
        var owners = new Dictionary<string, LocalBaseItem>();
        add(horseDB.horses.getHorses());
        add(horseDB.offers.getHorses());
        add(farmDB.farms.getFarms());
        add(farmDB.farms.getBuildings());
        add(farmDB.farms.getNpc());
        replace(itemDB.items, owners);

        owners.Clear();
        add(itemDB.items);
        replace(farmDB.farms.getCurItem(), owners);

        void add(IEnumerable<LocalBaseItem> records)
        {
            foreach (LocalBaseItem record in records.Where(record => !string.IsNullOrEmpty(record.uuid)))
                owners.TryAdd(record.uuid, record);
        }
    }

    private static void replace(List<LocalBaseItem> records, Dictionary<string, LocalBaseItem> owners)
    {
        for (int i = 0; i < records.Count; i++)
            records[i] = owners.GetValueOrDefault(records[i].uuid, records[i]);
    }
}
