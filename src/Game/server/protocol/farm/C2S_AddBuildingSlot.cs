/*
 * Request to add a slot to one building, with a value and a type as plain numbers; gold and gem
 * items in the reply may each be null.
 */
namespace Fernhoof;

public class C2S_AddBuildingSlot : C2S
{
    public string buildingUuid = "";
    public int value;
    public int type;

    public C2S_AddBuildingSlot() => m_pid = (int)eProtocol.AddBuildingSlot;
}

public class S2C_AddBuildingSlot : S2C
{
    public string buildingUuid = "";
    public LocalBaseItem? goldItem;
    public LocalBaseItem? gemItem;
    public int value;
}
