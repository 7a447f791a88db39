/*
 * Collects the possessions of each requested kind into one list, in the order of the request.
 * ProtocolGetItemList uses the same find. Asking can change what the player holds, since
 * MissingItems may add generators and leagues on the way.
 */
using Fernhoof.Leagues;

namespace Fernhoof.Items;

public class C2S_GetMultiItemList : C2S
{
    public List<int> parentsIds = [];

    public C2S_GetMultiItemList() => m_pid = (int)eProtocol.GetMultiItemList;
}

public class S2C_GetMultiItemList : S2C
{
    public List<LocalBaseItem> items = [];
}

/// <summary>Lists possessions of some kinds, and first adds what every player should have of them.</summary>
public class ProtocolGetMultiItemList : GameProtocol<C2S_GetMultiItemList, S2C_GetMultiItemList>
{
    protected override S2C_GetMultiItemList answer(C2S_GetMultiItemList request) => find(request.parentsIds) is { } items
        ? new S2C_GetMultiItemList { items = items }
        : refuse(eProtocolError.FailedFindRow);

    /// <summary>None when a table lacks what the missing things are made from.</summary>
    public static List<LocalBaseItem>? find(List<int> parentsIds)
    {
        // Tested for the whole list up front, so that a refusal comes before anything is restored.
        if (!MissingItems.canRestore(parentsIds))
            return null;

        var itemDB = getDB<ItemDB>(eDB.Item);
        var items = new List<LocalBaseItem>();
        foreach (int parentsId in parentsIds)
        {
            // Has to run before findItems below, so that generators just added are in the answer.
            if (parentsId == (int)eItem.Free)
                MissingItems.restoreGenerators(itemDB, getDB<CoolTimeDB>(eDB.CoolTime));

            // Leagues are taken from what restoreLeagues returns; other kinds are read from the
            // ItemDB.
            items.AddRange(parentsId == (int)eItem.League
                ? MissingItems.restoreLeagues(itemDB, getDB<CoolTimeDB>(eDB.CoolTime), getDB<LeagueDB>(eDB.League).leagues)
                : itemDB.findItems(parentsId));
        }

        return items;
    }
}
