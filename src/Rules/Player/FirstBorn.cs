/*
 * Answers with the player's horse and, when there is none, first builds the new game around it.
 * The answer method gathers the tournaments, the starting goods, two horses and the shop's horses,
 * and refuses if one of them is missing. Then it writes the level, the career, the goods, the
 * horses, the shop's offer and the generators. The helpers share no state: createStartingHorses
 * only makes horses, and settle later puts them into the databases.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Races;
using Fernhoof.Shop;

namespace Fernhoof.Player;

public class C2S_FirstBorn : C2S
{
    public string foalName = "";

    public C2S_FirstBorn() => m_pid = (int)eProtocol.FirstBorn;
}

public class S2C_FirstBorn : S2C
{
    public LocalMyHorse horse = null!;
}

/// <summary>
/// Makes a new game out of an empty save. Everything that could be missing is found before the first record is
/// written. A save that has a horse already is left alone.
/// </summary>
public class ProtocolFirstBorn : GameProtocol<C2S_FirstBorn, S2C_FirstBorn>
{
    private const int FirstWorldId = 1;
    private const int StartingHorseCount = 2;

    protected override S2C_FirstBorn answer(C2S_FirstBorn request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        // With no current horse, setFirstHorseToCurrent may still supply one; only when both give
        // null does a new game begin.
        if ((horseDB.getCurHorse() ?? horseDB.setFirstHorseToCurrent()) is { } horse)
            return new S2C_FirstBorn { horse = horse };

        var userDB = getDB<UserDB>(eDB.User);
        var tournaments = getTable<TournamentTable>(eTable.Tournament).findAll(FirstWorldId);
        // One list of name ids serves two uses: indexes 0 and 1 name the starting horses, and the
        // rest, from index 2, goes to the shop. It needs at least two entries.
        int[] nameIds = getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable).getRandIds();
        if (tournaments is not { Count: > 0 }
            || StartingGoods.find() is not { } goods
            || createStartingHorses(nameIds) is not { } horses
            || ShopHorseRules.createAll(1, nameIds[StartingHorseCount..]) is not { } shopHorses)
        {
            return refuse(eProtocolError.FailedFindRow);
        }

        userDB.userLevel.level = 1;
        userDB.isNewcomer = true;
        startCareer(getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord));

        var farmDB = getDB<FarmDB>(eDB.Farm);
        var itemDB = getDB<ItemDB>(eDB.Item);
        goods.give(farmDB, itemDB);
        // The goods must be given before this loop, because settle marks each horse with the uuid
        // of the farm that they bring. The mare is horses[0], so she is the one owned as the
        // current horse.
        foreach (var starter in horses)
            settle(starter, horseDB, itemDB, farmDB, starter == horses[0]);

        ShopHorseRules.offer(shopHorses);
        userDB.setHorseShopResetUserLevel();
        FreeGenerators.addStarting(itemDB, getDB<CoolTimeDB>(eDB.CoolTime));
        GameEvents.reached?.Invoke(eAnalystics.Chapter_Id, userDB.missions.curMainChapter);
        return new S2C_FirstBorn { horse = horses[0] };
    }

    private static void startCareer(RaceRankingRecordDB records)
    {
        records.riding.begin();
        LocalRaceRankingRecord career = records.raceRankingRecord;
        // addWorld appends without looking for the same world, so this check keeps the first world
        // from being listed twice.
        if (career.getWorld(FirstWorldId) is null)
            career.addWorld(FirstWorldId);

        career.curRaceRecord.worIdId = FirstWorldId;
    }

    /// <summary>A mare and a stallion, so that the player can breed from the start.</summary>
    private static List<LocalMyHorse>? createStartingHorses(int[] nameIds)
    {
        var birthTable = getTable<HorseBirthStatusTable>(eTable.HorseBirthStatus);
        var names = getTable<HorseNamePoolTable>(eTable.HorseNamePoolTable);
        var horses = new List<LocalMyHorse>();
        for (int i = 0; i < StartingHorseCount; i++)
        {
            // The loop counts from 0 and the table is asked from 1: i = 0 asks for 1 and makes the
            // mare, i = 1 asks for 2 and makes the stallion. One failure gives up the whole list.
            if (birthTable.createLocalHorseDefault(i + 1) is not { } horse)
                return null;

            horse.gender = i == 0 ? eGender.Female : eGender.Male;
            // A name id that leads to no name leaves the horse the one it was created with.
            horse.name = names.getName(nameIds[i]) ?? horse.name;
            horses.Add(horse);
        }

        return horses;
    }

    private static void settle(LocalMyHorse horse, HorseDB horseDB, ItemDB itemDB, FarmDB farmDB, bool isCurHorse)
    {
        horse.horseBio = eHorseBio.Adult;
        horse.owner = farmDB.getFarmUuid();
        horse.birthPlace = eHorseBirthPlace.Default;
        horseDB.own(itemDB, horse, isCurHorse);
        if (!horse.isFullCondition)
            horse.setCoolTime(eItemEvent.Condition);
    }
}
