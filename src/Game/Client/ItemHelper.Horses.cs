using Fernhoof.Horses;

namespace Fernhoof.Client;

/// <summary>Horses. Those that the shop offers are held too, but are not the player's.</summary>
public partial class ItemHelper
{
    private IEnumerable<LocalMyHorse> horses => m_items.Where(isHorse).OfType<LocalMyHorse>();

    private IEnumerable<LocalMyHorse> owned => horses.Where(horse => horse.itemEvent != eItemEvent.Shop);

    private IEnumerable<LocalMyHorse> ownedAdults => owned.Where(horse => horse.horseBio == eHorseBio.Adult);

    public List<LocalMyHorse> getMyHorseAll() => [.. owned];

    public int getHorseCount() => owned.Count();

    public int getMyAdultHorseCount() => ownedAdults.Count();

    public List<LocalMyHorse> getMyHorseAllByBio(eHorseBio bio) => [.. owned.Where(horse => horse.horseBio == bio)];

    /// <summary>Idle horses first, then those that rest, then the busy ones.</summary>
    public List<LocalMyHorse> getMyHorseAllByBioSortStatus(eHorseBio bio) => [.. getMyHorseAllByBio(bio).OrderBy(horse => horse.itemEvent switch
    {
        eItemEvent.None => 0,
        eItemEvent.Condition => 1,
        _ => 2,
    })];

    /// <summary>Horses at this event, those of the shop included.</summary>
    public List<LocalMyHorse> getMyHorseAllByEvent(eItemEvent itemEvent) => [.. horses.Where(horse => horse.itemEvent == itemEvent)];

    /// <inheritdoc cref="getMyHorseAllByEvent"/>
    public List<LocalMyHorse> getMyHorseAllBySubEvent(eItemEvent subEvent) => [.. horses.Where(horse => horse.subEvent == subEvent)];

    /// <inheritdoc cref="getMyHorseAllByEvent"/>
    public List<LocalMyHorse> getHorseAllByEvent(eItemEvent itemEvent, eHorseBio bio) =>
        [.. horses.Where(horse => horse.itemEvent == itemEvent && horse.horseBio == bio)];

    /// <summary>The horses at this event that no bundle sells, lowest grade first.</summary>
    public List<LocalMyHorse> getNormalShopHorseByEvent(eItemEvent itemEvent) =>
        [.. getMyHorseAllByEvent(itemEvent).Where(horse => horse.subEvent != eItemEvent.SpecialSold).OrderBy(horse => horse.grade)];

    /// <summary>Both: every grown horse.</summary>
    public List<LocalMyHorse> findHorsesAllAdultByGender(eGender gender) =>
        [.. ownedAdults.Where(horse => gender == eGender.Both || horse.gender == gender)];

    /// <summary>A grown horse that has time, else any; none for Both.</summary>
    public LocalMyHorse? findHorseAdultByGender(eGender gender)
    {
        var found = ownedAdults.Where(horse => horse.gender == gender).ToList();
        return found.Find(static horse => horse.isIdle) ?? found.FirstOrDefault();
    }

    /// <summary>Grown horses of at least this grade; null, not an empty list, when there are none.</summary>
    public List<LocalMyHorse>? findHorseByGrade(eHorseGrade grade) =>
        ownedAdults.Where(horse => horse.grade >= grade).ToList() is { Count: > 0 } found ? found : null;

    /// <summary>A grown horse of these grades that has time; busy ones don't count.</summary>
    public LocalMyHorse? findRaceHorseByGrade(MinMax<eHorseGrade> grades) =>
        ownedAdults.FirstOrDefault(horse => isWithin(horse, grades) && horse.isIdle);

    public bool checkRaceAvailableHorses(MinMax<eHorseGrade> grades) => ownedAdults.Any(horse => isWithin(horse, grades));

    /// <summary>A horse of somebody else, while the player looks at it. It is found by its uuid, and in no list.</summary>
    public LocalMyHorse? guest { get; set; }

    public LocalMyHorse? findSelectHorseByUuid(string? uuid) =>
        horses.FirstOrDefault(horse => horse.uuid == uuid) ?? (guest?.uuid == uuid ? guest : null);

    public LocalMyHorse? findSelectHorseByParentUuid(string? uuid) => horses.FirstOrDefault(horse => horse.parentId == uuid);

    /// <summary>The player's horse at this place, from 0.</summary>
    public LocalMyHorse? findSelectHorseByCount(int count) => count < 0 ? null : owned.ElementAtOrDefault(count);

    private static bool isWithin(LocalMyHorse horse, MinMax<eHorseGrade> grades) => horse.grade >= grades.min && horse.grade <= grades.max;
}
