/*
 * Times the opening of the free spin-race item, which isFor matches by type and id. start opens
 * the item with a wait read from RaceSettings, and end or skip closes it through finishOpening.
 * Events other than Opening get no wait and succeed without doing anything more.
 */
using Fernhoof.Items;

namespace Fernhoof.Races;

/// <summary>The wait before the next race to bet on.</summary>
public class SpinCoolTime : CoolTimeRule
{
    private const int Minute = 60;

    public override bool isSkippable => true;

    protected override bool isFor(LocalBaseItem item, eItemEvent itemEvent) =>
        item.parentsType == (int)eItem.Free && item.id == (int)eFreeItem.SpinModeGenerator;

    public override eProtocolError start(C2S_StartCoolTime request, LocalBaseItem item, S2C_StartCoolTime answer)
    {
        if (getRow<RaceSettingRow>(eTable.RaceSettings, 1) is not { } setting)
            return eProtocolError.FailedFindRow;

        // The setting is in minutes and the timer in seconds: a spinCoolTime of 5 gives 300.
        open(item, request.eEvent == eItemEvent.Opening ? setting.spinCoolTime * Minute : 0, answer);
        return eProtocolError.None;
    }

    public override eProtocolError end(C2S_EndCoolTime request, LocalBaseItem item, S2C_EndCoolTime answer) =>
        request.eEvent == eItemEvent.Opening ? finishOpening(item) : eProtocolError.None;

    public override eProtocolError skip(C2S_SkipCoolTime request, LocalBaseItem item, S2C_SkipCoolTime answer)
    {
        if (request.eEvent != eItemEvent.Opening)
            return eProtocolError.None;

        // Payment comes first; if it fails, its error is returned and the opening stays
        // unfinished.
        var error = payForTimer(request, answer);
        return error == eProtocolError.None ? finishOpening(item) : error;
    }
}
