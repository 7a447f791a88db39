/*
 * Answers the request to enter a race with the player's horse and the runners it will meet. Spin
 * races take both from a drawn field, while other modes check the fee, choose a horse and then
 * build the field for the mode. The choice keeps the current horse where it can, and otherwise
 * compares the chances of the eligible ones. Nothing is paid or recorded here.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_RaceEnter : C2S
{
    public int raceId;
    public eRaceMode eMode;

    public C2S_RaceEnter() => m_pid = (int)eProtocol.RaceEnter;
}

public class S2C_RaceEnter : S2C
{
    public string currencHorseUuid = "";
    public LocalAiHorses aiHorses = null!;
    public eRaceMode eMode;

    /// <summary>How well the player rides; see <see cref="LocalRiding.share"/>.</summary>
    public float riding;
}

/// <summary>Opens a race: names the player's horse and the field that it will meet.</summary>
public class ProtocolRaceEnter : GameProtocol<C2S_RaceEnter, S2C_RaceEnter>
{
    protected override S2C_RaceEnter answer(C2S_RaceEnter request)
    {
        var raceDB = getDB<RaceDB>(eDB.Race);
        if (request.eMode == eRaceMode.Spin)
        {
            // In spin mode raceId is a row of the spin table, not of the race table.
            if (getRow<SpinRaceRow>(eTable.SpinRaceTable, request.raceId) is not { } spinRow)
                return refuse(eProtocolError.NotHaveRace);

            var field = RaceFields.getSpinAiHorsesNew(raceDB, spinRow);
            // The player's horse is the first of the field, so an empty field must be refused
            // before getHorse(0) is read. The riding share is left at 0 in this mode.
            return field.horseCount == 0
                ? refuse(eProtocolError.NotHaveRaceRacord)
                : new S2C_RaceEnter { currencHorseUuid = field.getHorse(0)!.uuid, aiHorses = field, eMode = request.eMode };
        }

        if (getRow<RaceRow>(eTable.Race, request.raceId) is not { } row)
            return refuse(eProtocolError.NotHaveRace);

        // Only asked here; the start of the race takes it.
        var shortage = getDB<ItemDB>(eDB.Item).checkPrice(eCurrency.Gold, row.fee);
        if (shortage != eProtocolError.None)
            return refuse(shortage);

        var recordDB = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord);
        var horseDB = getDB<HorseDB>(eDB.Horse);
        // Until the player has a finish in this race, a normal race picks the horse with the best
        // chances, even if the current one could run.
        bool isFirstTry = request.eMode == eRaceMode.Normal && !recordDB.raceRankingRecord.isActuallyRanking(row.id);
        var last = horseDB.getCurHorse();
        // Looks only at idleness and grade; age and penalties count only in the search for the
        // best horse.
        bool canRun = last is { isIdle: true } && row.isSatisfiedNeedHorseGrade(last.grade);
        var horse = isFirstTry || !canRun ? findHighestOddsMyHorse(horseDB, row) : last;
        // Null only when the search found no eligible horse and there is no current horse to fall
        // back on.
        if (horse is null)
            return refuse(eProtocolError.NotHaveHorse);

        // The career's advantage goes only into the field of the last case; the league fields are
        // built without it.
        return new S2C_RaceEnter
        {
            currencHorseUuid = horse.uuid,
            aiHorses = request.eMode switch
            {
                eRaceMode.League => RaceFields.getAiHorsesLeague(raceDB, row),
                eRaceMode.LeagueCheer => RaceFields.getAiHorsesLeagueCheer(raceDB, row),
                _ => RaceFields.getAiHorsesNew(raceDB, row, recordDB.raceRankingRecord.curRaceRecord.advantagePoint),
            },
            eMode = request.eMode,
            riding = recordDB.riding.share,
        };
    }

    /// <summary>The free horse with the best chances in this race, or the current one when none may run it.</summary>
    public static LocalMyHorse? findHighestOddsMyHorse(HorseDB horseDB, RaceRow raceRow)
    {
        var buffs = ProtocolGetCurItemEffect.find(eRaceMode.Normal);
        var records = getDB<RaceRankingRecordDB>(eDB.RaceRankingRecord);
        var best = horseDB.getCurHorse();
        // Below zero, so that an eligible horse with odds of 0 still replaces the current one. On
        // equal odds the horse listed first stays.
        float bestOdds = -1f;
        foreach (var horse in horseDB.horses.getHorses())
        {
            float penaltyPoint = raceRow.racePenaltyId > 0 ? records.findPenaltyPoint(horse.uuid, raceRow.id) : 0f;
            if (!isEligible(horse, raceRow, penaltyPoint))
                continue;

            float odds = WinChances.ride(RunnerAbilities.calcStat(horse, raceRow, buffs, penaltyPoint), raceRow.trackLength, records.riding.share);
            if (odds > bestOdds)
            {
                bestOdds = odds;
                best = horse;
            }
        }

        return best;
    }

    private static bool isEligible(LocalMyHorse horse, RaceRow raceRow, float penaltyPoint)
    {
        if (!horse.isAdult() || !horse.isIdle
            || !raceRow.isSatisfiedNeedHorseGrade(horse.grade))
        {
            return false;
        }

        // A race without a penalty row sets no limit beyond age, idleness and grade.
        if (raceRow.racePenaltyId <= 0 || getRow<RacePenaltyRow>(eTable.RacePenalty, raceRow.racePenaltyId) is not { } penalty)
            return true;

        // One full step of points rules the horse out: with a step of 10, 9.9 points pass and 10
        // do not. The stat caps are compared without item buffs, but with the track bonus.
        return !penalty.isRaceRankingPenalty(penaltyPoint)
            && !GameHorseHelper.instance.isMaxStatPenalty(horse, raceRow, penalty);
    }
}
