/*
 * Runs the ground's gold cycle for requests on building items. Starting opens the ground for the
 * configured income time, ending closes the Opening phase, and skipping collects the gold and puts
 * the ground back to Opening. The item in the request only selects this rule; the building that
 * changes is the one findGround returns. The ground's itemEvent carries the state from call to
 * call, so gold is paid only while it is OpenDone.
 */
using Fernhoof.Items;
using Fernhoof.Missions;

namespace Fernhoof.Farm;

/// <summary>The farm earns gold on its ground, whichever building was named.</summary>
public class IncomeCoolTime : CoolTimeRule
{
    public override bool isSkippable => true;

    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => item.parentsType == (int)eItem.Building;

    public override int? findSecond(LocalBaseItem item) => getRow<GameSettingRow>(eTable.GameSettingTable, 1)?.incomeTime;

    public override eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer)
    {
        if (findSecond(item) is not { } second)
            return eProtocolError.FailedFindRow;

        // Without a ground the request still succeeds, but nothing is opened.
        if (findGround() is { } ground)
            open(ground, second, answer);

        return eProtocolError.None;
    }

    public override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer) =>
        request.eEvent == eItemEvent.Opening && findGround() is { } ground ? finishOpening(ground) : eProtocolError.None;

    /// <summary>Takes the gold that lies ready.</summary>
    public override eProtocolError skip(C2S_SkipCoolTime request, LocalBaseItem item, S2C_SkipCoolTime answer)
    {
        if (request.eEvent != eItemEvent.OpenDone || findGround() is not { } ground)
            return eProtocolError.None;

        // A second tap on the same coins finds them gone.
        if (ground.itemEvent != eItemEvent.OpenDone)
            return eProtocolError.IsCoolTime;

        // The amount follows the player's level row and the ground's kind and level; calcIncome
        // gives 0 when a row is missing, and the answer then reports an addition of 0.
        int income = IncomeRules.calcIncome(getDB<UserDB>(eDB.User).userLevel.level, ground.childType, ground.level);
        ground.itemEvent = eItemEvent.Opening;
        answer.gold = getDB<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, income);
        progress(answer, eMission.FarmIncome, income);
        return eProtocolError.None;
    }

    private static LocalBuilding? findGround() =>
        getDB<FarmDB>(eDB.Farm).farms.findBuildingWithType((int)eFarmHouse.Ground);
}
