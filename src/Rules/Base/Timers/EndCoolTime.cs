/*
 * Moves the horse, building, box or other item behind a finished countdown on to its next state.
 * The answer method looks the item up by uuid, picks a branch by its parentsType and the event,
 * and turns an error from the branch into a refusal. Horses step to a follow-up state found by
 * findNext, while the income, boxes, bundles and leagues end in open, which marks them OpenDone
 * and stops their Opening timer. Ticket makers are left to LeagueTicketRules.
 */
using Fernhoof.Care;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Leagues;

namespace Fernhoof.Base;

public class C2S_EndCoolTime : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public eItemEvent eEvent;

    public C2S_EndCoolTime() => m_pid = (int)eProtocol.EndCoolTime;
}

public class S2C_EndCoolTime : S2C
{
    public string npcUuid = "";
    public CoolTimeListener.RegistCallback cbDelete = new();
    public LocalBaseItem? gem;
    public LocalBaseItem? gold;
}

/// <summary>Ends what has taken its time, and gives what that brings.</summary>
public class ProtocolEndCoolTime : GameProtocol<C2S_EndCoolTime, S2C_EndCoolTime>
{
    protected override S2C_EndCoolTime answer(C2S_EndCoolTime request)
    {
        if (getDB<ItemDB>(eDB.Item).findByUuid(request.horseUuid) is not { } item)
            return refuse(eProtocolError.InvalidStudHorseId);

        var s2c = new S2C_EndCoolTime { cbDelete = new() { id = request.horseUuid, type = (int)request.eEvent } };
        bool isOpening = request.eEvent == eItemEvent.Opening;
        // A combination without a branch, such as a box with another event than Opening, succeeds
        // and changes nothing, but the reply still names its timer in cbDelete.
        var error = (eItem)item.parentsType switch
        {
            eItem.Horse => endHorse(request, s2c),
            eItem.Building when isOpening => endIncome(),
            eItem.Box when isOpening => open(item),
            eItem.Free when isOpening && item.id == (int)eFreeItem.SpinModeGenerator => open(item),
            eItem.Free when isOpening && LeagueTicketRules.isMaker(item) =>
                LeagueTicketRules.collect(getDB<ItemDB>(eDB.Item), getDB<CoolTimeDB>(eDB.CoolTime), item),
            eItem.Bundle when isOpening => endBundle(item),
            eItem.League when isOpening => endLeague(item),
            _ => eProtocolError.None,
        };
        return error == eProtocolError.None ? s2c : refuse(error);
    }

    private static eProtocolError endHorse(C2S_EndCoolTime request, S2C_EndCoolTime s2c)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { } horse)
            return eProtocolError.InvalidStudHorseId;

        // An event without a follow-up leaves the horse's state and timer alone, yet the helper
        // and the tiredness check below still get their turn.
        if (findNext(request.eEvent) is { } next)
        {
            // The rent ran to its end, so payRent is called without a share and pays the whole
            // price.
            if (request.eEvent == eItemEvent.Rent)
                s2c.gold = HorseActivities.payRent(horse, getDB<ItemDB>(eDB.Item));

            horse.setCoolTime(next, 0);
            TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, request.eEvent);
        }

        // Has to follow the state change, because it copies the horse's itemEvent to the helper.
        s2c.npcUuid = HorseActivities.tellNpc(getDB<FarmDB>(eDB.Farm), horse);
        ConditionRules.restWhenTired(horse);
        return eProtocolError.None;
    }

    /// <summary>
    /// Null and None differ: null means that there is nothing to end, None is a state that the
    /// horse is set to, as after Rent.
    /// </summary>
    private static eItemEvent? findNext(eItemEvent ended) => ended switch
    {
        eItemEvent.Training => eItemEvent.TrainingDone,
        eItemEvent.Pragnant => eItemEvent.PragnantDone,
        eItemEvent.GrowUp => eItemEvent.Child,
        eItemEvent.Rent or eItemEvent.Condition => eItemEvent.None,
        _ => null,
    };

    private static eProtocolError endIncome()
    {
        // The income belongs to the ground, whichever building the request named.
        var ground = getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground);
        if (ground is null)
            return eProtocolError.None;

        // The game may have been closed since then.
        ground.earnedTime = getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(ground.uuid, (int)eItemEvent.Opening)?.coolTime ?? ground.earnedTime;
        // Comes last, since open stops the timer whose end was just kept in earnedTime.
        return open(ground);
    }

    /// <summary>An offer that nobody took loses its horse.</summary>
    private static eProtocolError endBundle(LocalBaseItem bundle)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        if (horseDB.offers.findHorseByParentsUuid(bundle.uuid) is { } horse)
        {
            // An offered horse is known both as an item and as an offer, so it has to leave both.
            getDB<ItemDB>(eDB.Item).delete(horse.uuid);
            horseDB.offers.delete(horse.uuid);
        }

        return open(bundle);
    }

    /// <summary>
    /// The item only tells by its childType which league is meant; the state and the timer that
    /// change are those of the league's own record.
    /// </summary>
    private static eProtocolError endLeague(LocalBaseItem item) =>
        getDB<LeagueDB>(eDB.League).leagues.find((eLeague)item.childType) is { } league
            ? open(league)
            : eProtocolError.FailedFindItem;

    private static eProtocolError open(LocalBaseItem item)
    {
        item.itemEvent = eItemEvent.OpenDone;
        TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), item.uuid, eItemEvent.Opening);
        return eProtocolError.None;
    }
}
