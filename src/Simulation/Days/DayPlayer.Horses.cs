using Fernhoof.Breeding;
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Shop;

namespace Fernhoof.Simulation;

// Training, breeding and trade in horses.
public sealed partial class DayPlayer
{
    private const int TiredCondition = 20;
    private const int MateTicket = 703;

    // One foal in seven as good as the best horse is worth a try.
    private const double LeastPromise = 0.15;

    // A good foal is in sight, and costs more than there is.
    private bool m_isSaving;

    // So is a good horse of the shop.
    private bool m_isHorseTooDear;

    private List<LocalMyHorse> adults => horses.find(eHorseBio.Adult).FindAll(static horse => !horse.isOfferedInShop());

    private List<LocalMyHorse> idle => adults.FindAll(static horse => horse.isIdle);

    private LocalBuilding stable => farms.findBuildingWithType((int)eFarmHouse.HorseHouse)!;

    private LocalBuilding foalBarn => farms.findBuildingWithType((int)eFarmHouse.FoalHouse)!;

    private eHorseGrade bestGrade => adults.Max(static horse => horse.grade);

    private static int findWorth(LocalMyHorse horse) => horse.trainingLimit.totalStat;

    private static int countUntrained(LocalMyHorse horse) => Math.Max(findWorth(horse) - horse.stat.totalStat, 0);

    /// <summary>The horse that the entry would propose: the strongest in this race, with its form, its gear and the weight that it carries there.</summary>
    private LocalMyHorse? findRunner(RaceRow row)
    {
        float riding = db<RaceRankingRecordDB>(eDB.RaceRankingRecord).riding.share;
        return idle.Where(horse => (horse.condition >= LeastCondition || canFeed) && row.isSatisfiedNeedHorseGrade(horse.grade))
            .MaxBy(horse => WinChances.ride(findStat(horse, row, findPenalty(horse, row)), row.trackLength, riding));
    }

    private void lookAfterHorses(bool isLeaving)
    {
        cure();
        awaken();
        if (m_habits.looksAfterHorses)
            renewParents();
        buyHorse();
        if (!m_habits.looksAfterHorses)
            return;

        // A mare with a foal does not race: the best ones breed while the player is away, and before anybody trains.
        if (isLeaving || adults.Count > 3)
            breed(isLeaving);
        train(isLeaving);
        if (isLeaving && m_habits.lendsHorses)
            lend();
    }

    /// <summary>Everybody who is back for the next visit. Nobody rests while he is lent: who races next goes only when he is fresh.</summary>
    private void lend()
    {
        LocalMyHorse? runner = findRunner(nextRace);
        foreach (LocalMyHorse horse in idle.Where(horse => horse != runner || horse.condition > GoodCondition))
        {
            if (m_clock.Now.AddMinutes(tables.findHorseGradeRow(horse)!.rentTime) <= m_nextVisit
                && ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = horse.uuid, eEvent = eItemEvent.Rent }) is not null)
            {
                spend(DayPace.Lending);
            }
        }
    }

    private bool canFeed => gold > 20 * 50 || items.findItems((int)eItem.Feed).Exists(static item => item.count > 0);

    private bool feed(LocalMyHorse horse)
    {
        int feed = items.findItems((int)eItem.Feed).Where(static item => item.count > 0).Select(static item => item.id).DefaultIfEmpty().Min();
        if (feed == 0 && gold > 20 * 50 && buy(302, 0.3) is not null)
            feed = 11;
        if (feed == 0 || ask<S2C_UseItem>(new C2S_UseItem { horseUuid = horse.uuid, itemId = feed, count = 1 }) is not { } meal)
            return false;

        // Added when the horse has eaten.
        ask<S2C_AddHorseCondition>(new C2S_AddHorseCondition { horseUuid = horse.uuid, value = meal.addCondition });
        progress(eMission.Condition);
        return true;
    }

    private void train(bool isLeaving)
    {
        // Who is strongest races as long as the player is there, and is back when he is.
        LocalMyHorse? runner = findRunner(nextRace);
        while (farms.findBuildingWithType((int)eFarmHouse.Trainning)!.findEmptySlot() is { } room)
        {
            LocalMyHorse? pupil = idle.Where(horse => countUntrained(horse) > 0 && horse.condition > 40f && (isLeaving || horse != runner)).MaxBy(findWorth);
            if (pupil is null || tables.findHorseGradeRow(pupil) is not { } row)
                return;

            int points = Math.Min((int)Math.Min((gold - nextRace.fee) / Math.Max(row.trainingPrice, 1), (int)pupil.condition - TiredCondition), countUntrained(pupil));
            if (pupil == runner)
                points = Math.Min(points, (int)((m_nextVisit - m_clock.Now).TotalMinutes / row.trainingTime));
            if (points <= 0 || !startTraining(pupil, points, room.uuid))
                return;
        }
    }

    private bool startTraining(LocalMyHorse horse, int points, string roomUuid)
    {
        var plan = new LocalTraining();
        foreach (eTraining ability in RaceHorseStat.Abilities)
        {
            int open = (int)(horse.trainingLimit.getStat(ability) - horse.stat.getStat(ability));
            int value = Math.Clamp(open, 0, points);
            points -= value;
            if (value > 0)
                plan.addStat(ability, value);
        }

        var request = new C2S_StartCoolTime { horseUuid = horse.uuid, eEvent = eItemEvent.Training, slotUuid = roomUuid, localTraining = plan };
        if (plan.isEmpty || ask<S2C_StartCoolTime>(request) is null)
            return false;

        spend(DayPace.Training);
        return true;
    }

    private void finishTraining(LocalMyHorse horse)
    {
        List<eTraining> trained = horse.training.getActiveTrainingTypes();
        ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = horse.uuid, eEvent = eItemEvent.TrainingDone });
        ask<S2C_SetHorseStatus>(new C2S_SetHorseStatus { horseUuid = horse.uuid });
        foreach (eTraining ability in trained)
            progress(eMission.Training, (int)ability);
    }

    private void cure()
    {
        foreach (LocalMyHorse horse in adults.FindAll(static horse => horse.isHurt))
            ask<S2C_SkipCoolTime>(new C2S_SkipCoolTime { horseUuid = horse.uuid, eEvent = horse.itemEvent });
    }

    private void awaken()
    {
        foreach (LocalMyHorse horse in adults)
        {
            if (horse.subEvent == eItemEvent.ReadyPotential && ask<S2C_SetPotentialAwake>(new C2S_SetPotentialAwake { horseUuid = horse.uuid }) is not null)
                progress(eMission.Potential);
        }
    }

    /// <summary>Takes the pair, or the hired stud, whose foal promises most for its price.</summary>
    private void breed(bool isLeaving)
    {
        int foals = horses.horses.getHorses().Count(static horse => !horse.isAdult());
        LocalMyHorse? runner = findRunner(nextRace);
        while (foals < foalBarn.slot && level >= tables.getMateOpenPlayerLevel())
        {
            var mares = idle.FindAll(horse => horse is { gender: eGender.Female, mateChance: > 0, haveFoal: false } && (horse != runner || (isLeaving && isGrownInTime(horse))));
            var choices = mares.SelectMany(findMatches).Where(static match => match.promise > LeastPromise)
                .OrderByDescending(static match => match.promise).ThenBy(static match => match.price).ToList();
            var choice = choices.Find(match => match.price <= gold * 0.7);
            m_isSaving = choice.request is null && (choices.Count > 0 || m_isHorseTooDear);
            if (choice.request is null || !makeRoom())
                return;

            if (ask<S2C_Mating>(choice.request) is not { mateFail: false, newHorse: { } foal })
                return;

            foals++;
            ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = choice.request.femaleUuid, eEvent = eItemEvent.GrowUp });
            ask<S2C_StartCoolTime>(new C2S_StartCoolTime { horseUuid = foal.uuid, eEvent = eItemEvent.GrowUp });
            progress(eMission.MatingHorse);
            help(foal);
        }
    }

    /// <summary>Whether a foal of this mare is grown, and she can race again, when the player comes back.</summary>
    private bool isGrownInTime(LocalMyHorse mare) =>
        MateScore.findRow(mare, mare) is { } row && m_clock.Now.AddSeconds(BuildingRules.reduceTime(foalBarn, row.horseGrowTime * 60)) <= m_nextVisit;

    private IEnumerable<(C2S_Mating request, long price, double promise)> findMatches(LocalMyHorse mare)
    {
        foreach (LocalMyHorse stallion in idle.Where(static horse => horse is { gender: eGender.Male, mateChance: > 0 }))
        {
            if (MateScore.findRow(mare, stallion) is { } row)
            {
                double promise = row.horseGradeProbability.Select((share, i) => share * findGain((eHorseGrade)(i + 1))).Sum();
                yield return (new C2S_Mating { maleUuid = stallion.uuid, femaleUuid = mare.uuid }, row.matePrice, promise);
            }
        }

        if (!m_habits.hiresStuds)
            yield break;

        foreach (MatingHorseRow stud in tables.getRowList<MatingHorseRow>(eTable.MatingHorse))
        {
            MatingCost.calc(mare, stud.createHorse(), eStudHorse.Buy, stud.id, out int price, out int gem);
            if (gem > gems)
                continue;

            double promise = tables.getTable<MatingHorseGradeProbabilityTable>(eTable.MatingHorseGradeProbability)
                .getProbabilities(mare.grade, stud.grade).Sum(odds => odds.Value * findGain(odds.Key));
            yield return (new C2S_Mating { femaleUuid = mare.uuid, studHorseId = stud.id }, price, promise);
        }
    }

    /// <summary>
    /// What a foal of this grade would be worth: 1 when it is as good as the best horse, 2 when it is better. One grade less
    /// still helps when good parents run out.
    /// </summary>
    private double findGain(eHorseGrade grade) => (grade - bestGrade) switch
    {
        -1 when isMissingParent(eGender.Female) || isMissingParent(eGender.Male) => 0.5,
        var step => Math.Max(0, step + 1),
    };

    /// <summary>Milk and brushes for a foal that may become the best horse.</summary>
    private void help(LocalMyHorse foal)
    {
        foreach (int id in (int[])[13003, 13002, 13001, 13013, 13012, 13011])
        {
            int limit = tables.getTable<GrowItemTable>(eTable.GrowItem).findUseLimitCount(foal.matingHighestHorseGrade, id);
            for (int i = 0; i < limit; i++)
            {
                if ((items.findById(id)?.count ?? 0) == 0 && buy(600 + (id % 10) + (id % 100 >= 10 ? 3 : 0), 0.08) is null)
                    break;
                ask<S2C_UseGrowthItem>(new C2S_UseGrowthItem { horseUuid = foal.uuid, itemId = id });
            }
        }
    }

    private void buyHorse()
    {
        var table = tables.getTable<ShopHorseTable>(eTable.ShopHorse);
        if (table.getShopHorseRowData(db<UserDB>(eDB.User).horseShopResetUserLevel) is not { } prices)
            return;

        m_isHorseTooDear = false;
        int best = adults.Max(findWorth);
        var offered = ShopHorseRules.findOffered(horses);
        for (int i = 0; i < offered.Count; i++)
        {
            bool isForGems = table.shopPriceTypes[i] == eShopPrice.Cash;
            bool isUseful = findWorth(offered[i]) > best + 5 || (m_habits.looksAfterHorses && offered[i].grade >= bestGrade - 2 && isMissingParent(offered[i].gender, offered[i].grade));
            if (offered[i].subEvent == eItemEvent.ShopSoldOut || !isUseful)
                continue;

            bool isTooDear = prices.horsePrices[i] > (isForGems ? gems : gold * 0.8);
            m_isHorseTooDear |= isTooDear && !isForGems;
            if (isTooDear || !makeRoom())
                continue;

            if (ask<S2C_BuyHorse>(new C2S_BuyHorse { rowId = i, horseUuid = offered[i].uuid }) is not { buyHorse: { } bought })
                return;

            progress(eMission.BuyHorse);
            progress(eMission.GetHorse, (int)bought.grade);
            return;
        }
    }

    /// <summary>A ticket lets the best horse have foals again when no good one of its gender can.</summary>
    private void renewParents()
    {
        foreach (eGender gender in (eGender[])[eGender.Female, eGender.Male])
        {
            if (isMissingParent(gender) && idle.Where(horse => horse.gender == gender && horse.initMateChanceCount == 0).MaxBy(findWorth) is { } parent
                && buy(MateTicket, 1) is { } ticket)
            {
                ask<S2C_UseItem>(new C2S_UseItem { horseUuid = parent.uuid, itemId = ticket.id, count = 1 });
            }
        }
    }

    /// <summary>No good horse of that gender can have foals any more.</summary>
    private bool isMissingParent(eGender gender) => isMissingParent(gender, bestGrade - 1);

    private bool isMissingParent(eGender gender, eHorseGrade grade) =>
        !adults.Exists(horse => horse.gender == gender && horse.mateChance > 0 && horse.grade >= grade);

    /// <summary>Sells the weakest horse when the stable is full.</summary>
    private bool makeRoom()
    {
        if (StableRules.checkRoom(horses, db<FarmDB>(eDB.Farm)) == eProtocolError.None)
            return true;

        // One mare and one stallion for foals stay, and whoever races best.
        LocalMyHorse? best = adults.MaxBy(findWorth);
        LocalMyHorse? weakest = idle.Where(horse => horse != best && !horse.haveFoal && string.IsNullOrEmpty(horse.parentId)
                && (horse.mateChance == 0 || adults.Exists(other => other != horse && other.gender == horse.gender && other.mateChance > 0)))
            .MinBy(static horse => findWorth(horse) + (horse.mateChance > 0 ? 20 : 0));
        if (weakest is null || ask<S2C_SellHorse>(new C2S_SellHorse { horseUuid = weakest.uuid }) is null)
            return false;

        progress(eMission.SellHorse);
        return true;
    }

    /// <summary>Whether breeding has paid: a foal that grew up runs better than the first horses ever did.</summary>
    private bool isFoalBetter()
    {
        m_bestFirst = Math.Max(m_bestFirst, adults.Where(horse => m_firstHorses.Contains(horse.uuid)).Select(static horse => horse.stat.totalStat).DefaultIfEmpty().Max());
        return adults.Exists(horse => horse.birthPlace == eHorseBirthPlace.Mating && horse.stat.totalStat > m_bestFirst);
    }

    private string describeBest()
    {
        LocalMyHorse best = adults.MaxBy(static horse => horse.stat.totalStat)!;
        return FormattableString.Invariant($"{best.grade} {best.stat.totalStat}{(best.birthPlace == eHorseBirthPlace.Mating ? " bred" : "")}");
    }
}
