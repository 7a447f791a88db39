/*
 * Fetches the online inventory and asks to consume one of each entry. The answer comes through
 * done, from either the success or the failure callback.
 */
using Fernhoof.Online;

namespace Fernhoof.Unused;

public class C2S_SetInventory : C2S
{
    public C2S_SetInventory() => m_pid = (int)eProtocol.SetInventory;
}

public class S2C_SetInventory : S2C
{
    public List<LocalBaseItem> items = [];
}

/// <summary>Uses up one of everything in the online inventory.</summary>
public class ProtocolSetInventory : GameServiceProtocol<C2S_SetInventory, S2C_SetInventory>
{
    protected override void answer(C2S_SetInventory request, Action<S2C_SetInventory> done) =>
        PlayFabHelper.Instance.GetInventory(
            items =>
            {
                // The calls are given no callback, so the answer below does not tell how they
                // ended. Its item list stays empty.
                foreach (var item in items)
                    PlayFabHelper.Instance.ConsumeItem(item.ItemInstanceId, 1);

                done(new S2C_SetInventory());
            },
            _ => done(refuse(eProtocolError.NotEnoughItem)));
}
