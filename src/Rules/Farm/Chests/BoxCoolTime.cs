/*
 * Timer rule for boxes: it takes the opening time from the box table, starts the opening, finishes
 * it when the timer ends, and lets the player skip the wait. The methods start, end and skip
 * branch on the event in the request, and skip goes through payForTimer or payForWaiting before it
 * reaches finishOpening.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>A box opens after its time, or for gems: also one that nobody has begun to open.</summary>
public class BoxCoolTime : CoolTimeRule
{
    public override bool isSkippable => true;

    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) => item.parentsType == (int)eItem.Box;

    public override int? findSecond(LocalBaseItem item) => getRow<ItemBoxRow>(eTable.ItemBox, item.id)?.openTime;

    public override eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer)
    {
        if (findSecond(item) is not { } second)
            return eProtocolError.FailedFindRow;

        // Events other than Opening and Waiting open the box with 0 seconds.
        open(item, request.eEvent is eItemEvent.Opening or eItemEvent.Waiting ? second : 0, answer);
        return eProtocolError.None;
    }

    public override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer) =>
        request.eEvent == eItemEvent.Opening ? finishOpening(item) : eProtocolError.None;

    public override eProtocolError skip(C2S_SkipCoolTime request, LocalBaseItem item, S2C_SkipCoolTime answer)
    {
        if (request.eEvent is not (eItemEvent.Opening or eItemEvent.Waiting) || BoxRules.findBoxHouse(getDB<FarmDB>(eDB.Farm)) is null)
            return eProtocolError.None;

        // A box that nobody has begun to open has no running timer to price, so payForWaiting
        // charges by its full opening time. An error from either payment leaves the box unopened.
        var error = request.eEvent == eItemEvent.Opening ? payForTimer(request, answer) : payForWaiting(request, item, answer);
        return error == eProtocolError.None ? finishOpening(item) : error;
    }

    private eProtocolError payForWaiting(C2S_SkipCoolTime request, LocalBaseItem item, S2C_SkipCoolTime answer)
    {
        if (request.isShowAd)
            return eProtocolError.None;

        return getRow<GameSettingRow>(eTable.GameSettingTable, 1) is { } setting && findSecond(item) is { } second
            ? payGems(answer, SkipPrice.findForSecond(setting, second))
            : eProtocolError.FailedFindRow;
    }
}
