/*
 * Decides by the current horse's itemEvent whether a training may start. Either kind of injury and
 * a disease are refused, each with its own error.
 */
using Fernhoof.Horses;

namespace Fernhoof.Unused;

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

public class ProtocolStartTraining : GameProtocol<C2S_StartTraining, S2C_StartTraining>
{
    /// <summary>
    /// The last arm takes whatever is left, including null when there is no current horse. Its
    /// answer fills only the row id, so coolTime is 0.
    /// </summary>
    protected override S2C_StartTraining answer(C2S_StartTraining request) => getDB<HorseDB>(eDB.Horse).getCurHorse()?.itemEvent switch
    {
        eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury => refuse(eProtocolError.NeedCureInjury),
        eItemEvent.Disease => refuse(eProtocolError.NeedCureDisease),
        _ => new S2C_StartTraining { trainingRowId = request.trainingRowId },
    };
}
