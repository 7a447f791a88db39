/*
 * Puts a box of a chosen item id into the box house for debugging, and refuses when the house is
 * missing or the id is not a box.
 */
using Fernhoof.Items;

namespace Fernhoof.Farm;

public class C2S_DebugAddBox : C2S
{
    public int boxId;

    public C2S_DebugAddBox() => m_pid = (int)eProtocol.DebugAddBox;
}

public class S2C_DebugAddBox : S2C
{
    public LocalBaseItem? box;
}

public class ProtocolDebugAddBox : GameProtocol<C2S_DebugAddBox, S2C_DebugAddBox>
{
    protected override S2C_DebugAddBox answer(C2S_DebugAddBox request)
    {
        if (BoxRules.findBoxHouse(getDB<FarmDB>(eDB.Farm)) is null)
            return refuse(eProtocolError.DontAnymoreReceiveBox);
        if (getRow<ItemRow>(eTable.Item, request.boxId) is not { } row || row.parentsType != (int)eItem.Box)
            return refuse(eProtocolError.FailedFindRow);

        // With no empty slot, place grants nothing and the answer carries a null box.
        return new S2C_DebugAddBox { box = BoxRules.place(getDB<FarmDB>(eDB.Farm), getDB<ItemDB>(eDB.Item), row) };
    }
}
