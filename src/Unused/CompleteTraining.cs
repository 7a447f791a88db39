/*
 * Answers the end of a training with the row id of the request and the player's gold and gem
 * items. The handler itself only looks these up and gives no reward.
 */
using Fernhoof.Items;

namespace Fernhoof.Unused;

public class C2S_CompleteTraining : C2S
{
    public bool isShowAd;
    public int trainingRowId;

    public C2S_CompleteTraining() => m_pid = (int)eProtocol.CompleteTraining;
}

public class S2C_CompleteTrainng : S2C
{
    public int trainingRowId;
    /// <summary>
    /// Gold and gem are nullable and come straight from findCurrency, so readers have to allow for
    /// null.
    /// </summary>
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
}

public class ProtocolCompleteTraining : GameProtocol<C2S_CompleteTraining, S2C_CompleteTrainng>
{
    protected override S2C_CompleteTrainng answer(C2S_CompleteTraining request)
    {
        var itemDB = getDB<ItemDB>(eDB.Item);
        return new S2C_CompleteTrainng
        {
            trainingRowId = request.trainingRowId,
            gold = itemDB.findCurrency(eCurrency.Gold),
            gem = itemDB.findCurrency(eCurrency.Gem),
        };
    }
}
