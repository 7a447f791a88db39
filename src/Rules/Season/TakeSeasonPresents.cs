using Fernhoof.Items;

namespace Fernhoof.Season;

public class C2S_GetSeasonPresents : C2S
{
    public C2S_GetSeasonPresents() => m_pid = (int)eProtocol.GetSeasonPresents;
}

public class S2C_GetSeasonPresents : S2C
{
    public List<LocalSeasonPresent> presents = [];
}

public class ProtocolGetSeasonPresents : GameProtocol<C2S_GetSeasonPresents, S2C_GetSeasonPresents>
{
    protected override S2C_GetSeasonPresents answer(C2S_GetSeasonPresents request) =>
        new() { presents = [.. getDB<SeasonPassDB>(eDB.SeasonPass).presents] };
}

public class C2S_TakeSeasonPresents : C2S
{
    /// <summary>The place in the list; -1 takes all but chests, which are opened one by one.</summary>
    public int index = -1;

    public C2S_TakeSeasonPresents() => m_pid = (int)eProtocol.TakeSeasonPresents;
}

public class S2C_TakeSeasonPresents : S2C
{
    public List<(LocalBaseItem item, int count, bool isNew)> items = [];

    /// <summary>Horses among them wait for a free stall.</summary>
    public List<LocalSeasonPresent> left = [];
}

/// <summary>Hands over what was earned in seasons that are over. Nothing of it is ever lost.</summary>
public class ProtocolTakeSeasonPresents : GameProtocol<C2S_TakeSeasonPresents, S2C_TakeSeasonPresents>
{
    protected override S2C_TakeSeasonPresents answer(C2S_TakeSeasonPresents request)
    {
        var presents = getDB<SeasonPassDB>(eDB.SeasonPass).presents;
        var s2c = new S2C_TakeSeasonPresents();
        var error = eProtocolError.None;
        foreach (var present in presents.Where((present, index) => request.index < 0 ? !present.isChest : index == request.index).ToArray())
        {
            bool isNew = getDB<ItemDB>(eDB.Item).findById(present.itemId) is null;
            var refusal = SeasonGifts.give(present.itemId, present.count, out var item);
            if (item is null)
            {
                // It waits for a stall, which is no fault.
                if (refusal != eProtocolError.NotEnoughItem)
                    error = refusal;
                continue;
            }

            presents.Remove(present);
            s2c.items.Add((item, present.count, isNew));
        }

        if (s2c.items.Count == 0 && error != eProtocolError.None)
            return refuse(error);

        s2c.left = [.. presents];
        return s2c;
    }
}
