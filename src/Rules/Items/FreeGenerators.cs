namespace Fernhoof.Items;

/// <summary>
/// Free things that come again and again (a shop offer, a box after a race) are each kept by an item with a timer.
/// </summary>
public static class FreeGenerators
{
    private const int AtOnce = 1;

    public static void addStarting(ItemDB itemDB, CoolTimeDB coolTimeDB)
    {
        var setting = GameTableHelper.instance.getRow<GameSettingRow>(eTable.GameSettingTable, 1);
        var raceSetting = GameTableHelper.instance.getRow<RaceSettingRow>(eTable.RaceSettings, 1);
        add(itemDB, coolTimeDB, eFreeItem.HorseGenerator, 3, eItemEvent.ShopHorseReset, setting?.shopHorseTime ?? AtOnce);
        add(itemDB, coolTimeDB, eFreeItem.GoldGenerator, 1, eItemEvent.Shop, AtOnce);
        add(itemDB, coolTimeDB, eFreeItem.GemGenerator, 2, eItemEvent.Shop, AtOnce);
        add(itemDB, coolTimeDB, eFreeItem.CarrotGenerator, 11, eItemEvent.Shop, AtOnce);
        add(itemDB, coolTimeDB, eFreeItem.RaceBoxGenerator, 1, eItemEvent.Opening, (raceSetting?.rewardBoxCoolTime ?? 0) * 60);
        add(itemDB, coolTimeDB, eFreeItem.RaceViewGenerator, 1, eItemEvent.Shop, AtOnce);
    }

    /// <summary>Adds a generator whose timer runs this many seconds.</summary>
    public static LocalBaseItem add(ItemDB itemDB, CoolTimeDB coolTimeDB, eFreeItem id, int childType, eItemEvent itemEvent, int second)
    {
        var generator = itemDB.add((int)eItem.Free, childType, (int)id, 1, 0);
        generator.itemEvent = itemEvent;
        coolTimeDB.addCoolTimeFromNow(generator.uuid, (int)itemEvent, second);
        return generator;
    }
}
