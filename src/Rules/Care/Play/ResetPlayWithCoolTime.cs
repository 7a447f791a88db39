/*
 * Clears a trick's wait and its refusals, paid for by an advert or in the currency that the
 * trick's row names. Both ways check their limit before they change anything, so a refusal leaves
 * counters and stock alone.
 */
using Fernhoof.Items;

namespace Fernhoof.Care;

public class C2S_ResetPlayWithCoolTime : C2S
{
    public ePlayWithId playWithId;
    public bool isShowAd;

    public C2S_ResetPlayWithCoolTime() => m_pid = (int)eProtocol.ResetPlayWithCoolTime;
}

public class S2C_ResetPlayWithCoolTime : S2C
{
    public LocalBaseItem? item;
    public LocalPlayWith playWith = null!;
}

/// <summary>Ends the rest after a trick, for its price or after an advert.</summary>
public class ProtocolResetPlayWithCoolTime : GameProtocol<C2S_ResetPlayWithCoolTime, S2C_ResetPlayWithCoolTime>
{
    protected override S2C_ResetPlayWithCoolTime answer(C2S_ResetPlayWithCoolTime request)
    {
        if (getRow<PlayWithRow>(eTable.PlayWith, (int)request.playWithId) is not { } row
            || getDB<PlayWithDB>(eDB.PlayWith).find(request.playWithId) is not { } playWith)
        {
            return refuse(eProtocolError.FailedFindRow);
        }

        // The answer holds the stored entry itself, so the changes made below show in it too.
        var s2c = new S2C_ResetPlayWithCoolTime { playWith = playWith };
        if (request.isShowAd)
        {
            // With a maximum of 3, counts 0 to 2 pass and 3 is refused.
            if (playWith.showAdCount >= row.maxAdShowCount)
                return refuse(eProtocolError.CantAdShowAnymore);

            playWith.showAdCount++;
        }
        else
        {
            var itemDB = getDB<ItemDB>(eDB.Item);
            if (itemDB.checkPrice(row.coolTimeResetCurrencyType, row.coolTimeResetCurrencyValue) is not eProtocolError.None and var error)
                return refuse(error);

            // After an advert item stays null, as nothing was paid.
            s2c.item = itemDB.pay(row.coolTimeResetCurrencyType, row.coolTimeResetCurrencyValue);
        }

        playWith.coolTime = 0;
        playWith.refuseCount = 0;
        return s2c;
    }
}
