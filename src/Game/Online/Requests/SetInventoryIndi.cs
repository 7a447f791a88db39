/*
 * Asks the league service to open the container that the store name and instance id point to.
 * UnlockContainerInstance puts the contents into myInven before done runs, so the reply's items
 * list stays empty. A failure is refused as NotEnoughItem, whatever its cause.
 */
namespace Fernhoof.Online;

public class C2S_SetInventoryIndi : C2S
{
    public string storeName = "";
    public string ItemInstanceId = "";

    public C2S_SetInventoryIndi() => m_pid = (int)eProtocol.SetInventoryIndi;
}

public class S2C_SetInventoryIndi : S2C
{
    public List<LocalBaseItem> items = [];
}

/// <summary>Opens a container of the online inventory. What it held waits there.</summary>
public class ProtocolSetInventoryIndi : GameServiceProtocol<C2S_SetInventoryIndi, S2C_SetInventoryIndi>
{
    protected override void answer(C2S_SetInventoryIndi request, Action<S2C_SetInventoryIndi> done) => PlayFabHelper.Instance.UnlockContainerInstance(
        new PresentItem { storeName = request.storeName, item_Instanceid = request.ItemInstanceId },
        _ => done(new S2C_SetInventoryIndi()),
        _ => done(refuse(eProtocolError.NotEnoughItem)));
}
