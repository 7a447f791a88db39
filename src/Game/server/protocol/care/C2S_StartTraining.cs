/*
 * Request to start the training of one row; the reply repeats the row and adds its type and cool
 * time.
 */
namespace Fernhoof;

public class C2S_StartTraining : C2S
{
    public int trainingRowId;

    public C2S_StartTraining() => m_pid = (int)eProtocol.StartTraining;
}

public class S2C_StartTraining : S2C
{
    public int trainingRowId;
    public eTraining trainingType;
    public long coolTime;
}
