/*
 * Request to draw from a random card item, naming it by uuid with a count; the reply needs addItem
 * set and tells through isNew whether it is new.
 */
namespace Fernhoof;

public class C2S_PickRandomCardItem : C2S
{
    public string randomCardItemUuid = "";
    public int addItemCount;

    public C2S_PickRandomCardItem() => m_pid = (int)eProtocol.PickRandomCardItem;
}

public class S2C_PickRandomCardItem : S2C
{
    public string randomCardItemUuid = "";
    public LocalBaseItem addItem = null!;
    public int addItemCount;
    public bool isNew;
}
