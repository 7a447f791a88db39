/*
 * Request to complete the training of one row; the reply, spelled S2C_CompleteTrainng, repeats the
 * row and may leave gold or gem null.
 */
namespace Fernhoof;

public class C2S_CompleteTraining : C2S
{
    public bool isShowAd;
    public int trainingRowId;

    public C2S_CompleteTraining() => m_pid = (int)eProtocol.CompleteTraining;
}

public class S2C_CompleteTrainng : S2C
{
    public int trainingRowId;
    public LocalBaseItem? gold;
    public LocalBaseItem? gem;
}
