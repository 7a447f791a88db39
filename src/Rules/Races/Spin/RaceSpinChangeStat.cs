/*
 * Checks race, boost and horse in turn, and only then swaps the player's buff items for the chosen
 * one, so a refusal leaves them untouched.
 */
using Fernhoof.Items;

namespace Fernhoof.Races;

public class C2S_RaceSpinChangeStat : C2S
{
    public int raceId;
    /// <summary>
    /// Row id in RaceBuffTable, whose itemId leads to the item granted.
    /// </summary>
    public int statType;
    public string horseUuid = "";

    public C2S_RaceSpinChangeStat() => m_pid = (int)eProtocol.RaceSpinChangeStat;
}

public class S2C_RaceSpinChangeStat : S2C;

/// <summary>Gives the player the boost that they chose for a spin race, in place of an earlier one.</summary>
public class ProtocolRaceSpinChangeStat : GameProtocol<C2S_RaceSpinChangeStat, S2C_RaceSpinChangeStat>
{
    protected override S2C_RaceSpinChangeStat answer(C2S_RaceSpinChangeStat request)
    {
        if (getRow<SpinRaceRow>(eTable.SpinRaceTable, request.raceId) is null)
            return refuse(eProtocolError.NotHaveRace);
        if (getRow<RaceBuffRow>(eTable.RaceBuffTable, request.statType) is not { } buffRow
            || getRow<ItemRow>(eTable.Item, buffRow.itemId) is not { } itemRow)
        {
            return refuse(eProtocolError.FailedFindRow);
        }

        // Null both when no field is stored under the spin key yet and when no runner in it has
        // this uuid.
        if (getDB<RaceDB>(eDB.Race).findAiHorses(request.raceId + RaceFields.SpinKey)?.getHorse(request.horseUuid) is null)
            return refuse(eProtocolError.InvalidStudHorseId);

        var itemDB = getDB<ItemDB>(eDB.Item);
        // Must come before the grant, or it could take the new boost too.
        itemDB.deleteAll(eItem.Buff);
        itemDB.grant(itemRow, 1);
        return new S2C_RaceSpinChangeStat();
    }
}
