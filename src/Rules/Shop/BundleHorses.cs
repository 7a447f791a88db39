using Fernhoof.Horses;

namespace Fernhoof.Shop;

/// <summary>Some bundles bring a special horse. Until the bundle is opened it waits in the shop, tied to the bundle.</summary>
public static class BundleHorses
{
    public static void own(HorseDB horseDB, LocalMyHorse horse)
    {
        horseDB.takeOffer(horse);
        horse.itemEvent = eItemEvent.None;
        horse.subEvent = eItemEvent.None;
        horse.parentId = "";
    }

    public static void close(CoolTimeDB coolTimeDB, LocalBaseItem bundle)
    {
        bundle.itemEvent = eItemEvent.OpenDone;
        TimerRules.stop(coolTimeDB, bundle.uuid, eItemEvent.Opening);
    }
}
