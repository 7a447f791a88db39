using Fernhoof.Client;

namespace Fernhoof.Horses;

/// <summary>Finds horses among the possessions. Those that the shop offers are held too, but are not the player's.</summary>
public static class HorseItems
{
    extension(ItemHelper items)
    {
        private IEnumerable<LocalMyHorse> horses => items.all.Where(static item => item.parentsType == (int)eItem.Horse).OfType<LocalMyHorse>();

        private IEnumerable<LocalMyHorse> owned => items.horses.Where(horse => horse.itemEvent != eItemEvent.Shop);

        private IEnumerable<LocalMyHorse> ownedAdults => items.owned.Where(horse => horse.horseBio == eHorseBio.Adult);

        public List<LocalMyHorse> getMyHorseAll() => [.. items.owned];

        public int getHorseCount() => items.owned.Count();

        public int getMyAdultHorseCount() => items.ownedAdults.Count();

        public List<LocalMyHorse> getMyHorseAllByBio(eHorseBio bio) => [.. items.owned.Where(horse => horse.horseBio == bio)];

        /// <summary>Idle horses first, then those that rest, then the busy ones.</summary>
        public List<LocalMyHorse> getMyHorseAllByBioSortStatus(eHorseBio bio) => [.. items.getMyHorseAllByBio(bio).OrderBy(horse => horse.itemEvent switch
        {
            eItemEvent.None => 0,
            eItemEvent.Condition => 1,
            _ => 2,
        })];

        /// <summary>Horses at this event, those of the shop included.</summary>
        public List<LocalMyHorse> getMyHorseAllByEvent(eItemEvent itemEvent) => [.. items.horses.Where(horse => horse.itemEvent == itemEvent)];

        /// <inheritdoc cref="getMyHorseAllByEvent"/>
        public List<LocalMyHorse> getMyHorseAllBySubEvent(eItemEvent subEvent) => [.. items.horses.Where(horse => horse.subEvent == subEvent)];

        /// <inheritdoc cref="getMyHorseAllByEvent"/>
        public List<LocalMyHorse> getHorseAllByEvent(eItemEvent itemEvent, eHorseBio bio) =>
            [.. items.horses.Where(horse => horse.itemEvent == itemEvent && horse.horseBio == bio)];

        /// <summary>The horses at this event that no bundle sells, lowest grade first.</summary>
        public List<LocalMyHorse> getNormalShopHorseByEvent(eItemEvent itemEvent) =>
            [.. items.getMyHorseAllByEvent(itemEvent).Where(horse => horse.subEvent != eItemEvent.SpecialSold).OrderBy(horse => horse.grade)];

        /// <summary>Both: every grown horse.</summary>
        public List<LocalMyHorse> findHorsesAllAdultByGender(eGender gender) =>
            [.. items.ownedAdults.Where(horse => gender == eGender.Both || horse.gender == gender)];

        /// <summary>A grown horse that has time, else any; none for Both.</summary>
        public LocalMyHorse? findHorseAdultByGender(eGender gender)
        {
            var found = items.ownedAdults.Where(horse => horse.gender == gender).ToList();
            return found.Find(static horse => horse.isIdle) ?? found.FirstOrDefault();
        }

        /// <summary>Grown horses of at least this grade; null, not an empty list, when there are none.</summary>
        public List<LocalMyHorse>? findHorseByGrade(eHorseGrade grade) =>
            items.ownedAdults.Where(horse => horse.grade >= grade).ToList() is { Count: > 0 } found ? found : null;

        /// <summary>A grown horse of these grades that has time; busy ones don't count.</summary>
        public LocalMyHorse? findRaceHorseByGrade(MinMax<eHorseGrade> grades) =>
            items.ownedAdults.FirstOrDefault(horse => isWithin(horse, grades) && horse.isIdle);

        public bool checkRaceAvailableHorses(MinMax<eHorseGrade> grades) => items.ownedAdults.Any(horse => isWithin(horse, grades));

        public LocalMyHorse? findSelectHorseByUuid(string? uuid) =>
            items.horses.FirstOrDefault(horse => horse.uuid == uuid) ?? (items.guest?.uuid == uuid ? items.guest as LocalMyHorse : null);

        public LocalMyHorse? findSelectHorseByParentUuid(string? uuid) => items.horses.FirstOrDefault(horse => horse.parentId == uuid);

        /// <summary>The player's horse at this place, from 0.</summary>
        public LocalMyHorse? findSelectHorseByCount(int count) => count < 0 ? null : items.owned.ElementAtOrDefault(count);
    }

    private static bool isWithin(LocalMyHorse horse, MinMax<eHorseGrade> grades) => horse.grade >= grades.min && horse.grade <= grades.max;
}
