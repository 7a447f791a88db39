/*
 * Handles a mating from request to foal. answer gets the stallion, either the player's own or one
 * built from a stud row, checks both parents, finds the mating row by their joint score and
 * prepares a foal. Only then does it take the price and a mating chance from each parent. If the
 * mating succeeds, bear hands the foal to the player and ties it to the mare, and inheritFromStud
 * corrects what differs for a hired stud.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Breeding;

public class C2S_Mating : C2S
{
    public string maleUuid = "";
    public string femaleUuid = "";
    /// <summary>
    /// Sent back unchanged with a newborn foal, as is exp; after a failed mating the answer leaves
    /// both at their defaults.
    /// </summary>
    public string npcUuid = "";
    public int goldId;
    public int exp;

    /// <summary>Row of a hired stud, who takes the place of the player's own; 0 for none.</summary>
    public int studHorseId;

    public C2S_Mating() => m_pid = (int)eProtocol.Mating;
}

public class S2C_Mating : S2C
{
    public string femaleUuid = "";
    public string npcUuid = "";
    public int exp;
    public bool mateFail;
    public LocalMyHorse? newHorse;
    public LocalBaseItem? currencyItem;

    /// <summary>Some studs want gems as well.</summary>
    public LocalBaseItem? gem;
}

/// <summary>Brings a mare and a stallion together. It costs the same whether or not a foal comes of it.</summary>
public class ProtocolMatingNew : GameProtocol<C2S_Mating, S2C_Mating>
{
    protected override S2C_Mating answer(C2S_Mating request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        var error = findStallion(horseDB, request, out var stallion);
        // The mare is checked only when the stallion has passed, so his error is the one reported
        // when both would be refused.
        if (error == eProtocolError.None)
            error = findParent(horseDB, request.femaleUuid, out var _);
        if (error != eProtocolError.None)
            return refuse(error);

        var mare = horseDB.findHorse(request.femaleUuid)!;
        // One horse sent as both parents would pass the two checks above, so it is turned down
        // here.
        if (mare == stallion || mare.haveFoal)
            return refuse(eProtocolError.InvalidRequest);

        var itemDB = getDB<ItemDB>(eDB.Item);
        // The foal is made before anything is paid, so that a missing table row costs the player
        // nothing. It belongs to nobody until bear() runs, and a failed mating simply drops it.
        if (MateScore.findRow(mare, stallion!) is not { } row || createFoal(row) is not { } foal)
            return refuse(eProtocolError.FailedFindRow);

        bool isHired = request.studHorseId > 0;
        var (gold, gem) = (row.matePrice, 0);
        // For a hired stud the row's matePrice is replaced, not raised. With 100 gold for the
        // mare's condition row, 200 for the stud's and a buyValue of 50 gold, the price is 350.
        if (isHired)
            MatingCost.calc(mare, stallion!, eStudHorse.Buy, request.studHorseId, out gold, out gem);
        // Both currencies are checked before either is paid; otherwise a lack of gems could show
        // up after the gold was gone.
        var shortage = itemDB.checkPrice(eCurrency.Gold, gold);
        if (shortage == eProtocolError.None && gem > 0)
            shortage = itemDB.checkPrice(eCurrency.Gem, gem);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        // The chance is spent even if no foal comes. For a hired stud this changes only the object
        // built for this request.
        mare.mateChance--;
        stallion!.mateChance--;
        var s2c = new S2C_Mating { femaleUuid = mare.uuid, currencyItem = itemDB.pay(eCurrency.Gold, gold) };
        if (gem > 0)
            s2c.gem = itemDB.pay(eCurrency.Gem, gem);
        // Whoever hires a stud pays for a foal.
        if (!isHired && RandomSource.Current.Value < row.mateFail)
        {
            s2c.mateFail = true;
            return s2c;
        }

        // The order matters: bear() writes the odds, the highest grade and the father from the
        // mating row, and inheritFromStud() then overwrites them.
        bear(foal, mare, stallion, row);
        if (isHired)
            inheritFromStud(foal, mare, stallion);
        s2c.newHorse = foal;
        s2c.npcUuid = request.npcUuid;
        s2c.exp = request.exp;
        return s2c;
    }

    private static eProtocolError findStallion(HorseDB horseDB, C2S_Mating request, out LocalMyHorse? stallion)
    {
        if (request.studHorseId <= 0)
            return findParent(horseDB, request.maleUuid, out stallion);

        stallion = getRow<MatingHorseRow>(eTable.MatingHorse, request.studHorseId)?.createHorse();
        return stallion is null ? eProtocolError.InvalidStudHorseId : eProtocolError.None;
    }

    /// <summary>The foal's odds follow the grades of its parents alone. Nobody will find the stud again.</summary>
    private static void inheritFromStud(LocalMyHorse foal, LocalMyHorse mare, LocalMyHorse stud)
    {
        var odds = getTable<MatingHorseGradeProbabilityTable>(eTable.MatingHorseGradeProbability).getProbabilities(mare.grade, stud.grade);
        foal.growthProbability = new LocalGrowthProbability(odds);
        foal.matingHighestHorseGrade = odds.Keys.Max();
        // Without a father on record, MateScore.findRow counts the mare in his place: a mare worth
        // 30 is looked up with a score of 60, and the growing time follows from that row.
        foal.fatherId = mare.fatherId = "";
    }

    /// <summary>
    /// An unknown horse and a foal give the same error; after that a busy horse is reported before
    /// one without mating chances.
    /// </summary>
    private static eProtocolError findParent(HorseDB horseDB, string uuid, out LocalMyHorse? horse)
    {
        horse = horseDB.findHorse(uuid);
        if (horse is null || !horse.isAdult())
            return eProtocolError.NotEnoughItem;
        if (!horse.isFree)
            return eProtocolError.IsCoolTime;

        return horse.mateChance > 0 ? eProtocolError.None : eProtocolError.NotEnoughMateCount;
    }

    private static LocalMyHorse? createFoal(MatingRow row)
    {
        var candidates = getTable<ItemTable>(eTable.Item).getItemType((int)eItem.Horse, row.horseKinds);
        if (candidates.Count == 0)
            return null;

        // Range leaves out its upper end, so Count itself is never drawn as an index.
        int itemId = candidates[RandomSource.Current.Range(0, candidates.Count)].id;
        var foal = getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus).createMateHorse(itemId);
        if (foal is not null)
            foal.name = getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable).getName(GivenNames.draw()[0]) ?? foal.name;

        return foal;
    }

    /// <summary>Mare and foal stay together until the foal has grown up. The screens start the time that takes.</summary>
    private static void bear(LocalMyHorse foal, LocalMyHorse mare, LocalMyHorse stallion, MatingRow row)
    {
        foal.owner = getDB<FarmDB>(eDB.Farm).getFarmUuid();
        foal.birthPlace = eHorseBirthPlace.Mating;
        foal.itemEvent = eItemEvent.GrowUp;
        getDB<HorseDB>(eDB.Horse).own(getDB<ItemDB>(eDB.Item), foal);

        // Mare and foal point at each other. Growing up finds the mare through parentId, and the
        // linked timer is found from either side.
        foal.parentId = mare.uuid;
        foal.fatherId = stallion.uuid;
        foal.growthProbability = new LocalGrowthProbability(row.horseGradeProbability);
        foal.matingHighestHorseGrade = row.highestHorseGrade;
        mare.foalId = foal.uuid;
        // The mare notes the father too, so that MateScore can find the mating row from her as
        // well as from the foal.
        mare.fatherId = stallion.uuid;
        mare.itemEvent = eItemEvent.GrowUp;
        // Her event is now GrowUp, so a recovery timer still running under Condition has to end.
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), mare.uuid, eItemEvent.Condition);
    }
}
