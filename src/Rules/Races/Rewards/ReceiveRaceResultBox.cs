/*
 * Awards a box for a good finish, at most one per run of the generator's timer. The answer method
 * checks the race, the horse and the generator, returns empty while the timer runs, and otherwise
 * looks up the box for the place and has BoxRules put it into the farm. Only a placed box starts
 * the timer again.
 */
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_ReceiveRaceResultBox : C2S
{
    public int raceId;
    public int myHorseRanking;
    public string horseUuid = "";

    public C2S_ReceiveRaceResultBox() => m_pid = (int)eProtocol.GetRewardBox;
}

public class S2C_ReceiveRaceResultBox : S2C
{
    public LocalBaseItem? box;

    /// <summary>A box was won and found no place. The next good finish brings one.</summary>
    public bool isHouseFull;
}

/// <summary>Puts a race's box into the box house, once in a while, for the first three places.</summary>
public class ProtocolReceiveRaceResultBox : GameProtocol<C2S_ReceiveRaceResultBox, S2C_ReceiveRaceResultBox>
{
    protected override S2C_ReceiveRaceResultBox answer(C2S_ReceiveRaceResultBox request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        var coolTimeDB = getDB<CoolTimeDB>(eDB.CoolTime);
        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row)
            return refuse(eProtocolError.NotHaveRace);
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is null)
            return refuse(eProtocolError.FailedFindHorse);
        // The timer entry has to exist, even if it has run out; whether it is still running is
        // asked separately below.
        if (itemDB.findById((int)eFreeItem.RaceBoxGenerator) is not { } generator
            || !coolTimeDB.existCoolTime(generator.uuid, (int)eItemEvent.Opening))
        {
            return refuse(eProtocolError.InvalidRequest);
        }

        if (getRow<RaceSettingRow>(eTable.RaceSettings, 1) is not { } setting)
            return refuse(eProtocolError.FailedFindRow);

        var s2c = new S2C_ReceiveRaceResultBox();
        // Still waiting is no error: box stays null and isHouseFull false.
        if (coolTimeDB.isCoolTime(generator.uuid, (int)eItemEvent.Opening))
            return s2c;

        // This state remains when no box is placed, so a finish without a box or with a full house
        // doesn't cost another wait.
        generator.itemEvent = eItemEvent.OpenDone;
        // An id of 0, as for fourth place, or an id without an item row counts as no box won, not
        // as a full house.
        if (findBoxId(row, request.myHorseRanking) is > 0 and var boxId && getRow<ItemRow>(eTable.Item, boxId) is { } boxRow)
        {
            s2c.box = BoxRules.place(getDB<FarmDB>(eDB.Farm), itemDB, boxRow);
            s2c.isHouseFull = s2c.box is null;
        }

        if (s2c.box is not null)
        {
            generator.itemEvent = eItemEvent.Opening;
            TimerRules.restart(coolTimeDB, generator, eItemEvent.Opening, setting.rewardBoxCoolTime * 60);
        }

        return s2c;
    }

    private static int findBoxId(RaceRow row, int ranking) => ranking switch
    {
        1 => row.rewardBox_Id,
        2 => row.rewardBox_Id2,
        3 => row.rewardBox_Id3,
        _ => 0,
    };
}
