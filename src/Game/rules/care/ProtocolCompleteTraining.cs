/*
 * Echoes the training row and reports the gold and gems now held. It neither pays nor charges
 * anything, and applies no stats.
 */
namespace Fernhoof;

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
