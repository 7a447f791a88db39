/*
 * Turns the waiting gem present into gems in the player's own data. The present is used up at the
 * service first; only when that succeeds are the gems added, saved and reported.
 */
using Fernhoof.Items;

namespace Fernhoof.Online;

public class C2S_GetPresent : C2S
{
    public C2S_GetPresent() => m_pid = (int)eProtocol.GetPresent;
}

public class S2C_GetPresent : S2C
{
    public LocalBaseItem currencyItem = null!;
}

/// <summary>Takes the gems of an online present.</summary>
public class ProtocolGetPresent : GameServiceProtocol<C2S_GetPresent, S2C_GetPresent>
{
    private const string PresentName = nameof(ePresent.PresentGem);

    protected override void answer(C2S_GetPresent request, Action<S2C_GetPresent> done)
    {
        // Searches only the inventory already held in memory, so it has to be read beforehand.
        if (PlayFabHelper.Instance.FindRewardItemByName(PresentName) is not { } present)
        {
            done(refuse(eProtocolError.FailedFindItem));
            return;
        }

        // Kept before the request, since a later inventory change can overwrite RemainingUses on
        // the same object.
        int count = present.RemainingUses;
        PlayFabHelper.Instance.DeleteRewardItem(present,
            () =>
            {
                var gems = getDB<ItemDB>(eDB.Item).addCurrency(eCurrency.Gem, count);

                // The present is gone from the service: a crash must not take the gems too.
                LocalServer.instance.saveUsedDBs();
                done(new S2C_GetPresent { currencyItem = gems });
            },
            _ => done(refuse(eProtocolError.InvalidRequest)));
    }
}
