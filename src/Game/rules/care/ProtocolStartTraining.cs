/*
 * Refuses training while the current horse is injured or ill, with a separate error for each.
 * Otherwise it echoes the row and stores nothing.
 */
namespace Fernhoof;

public class ProtocolStartTraining : GameProtocol<C2S_StartTraining, S2C_StartTraining>
{
    protected override S2C_StartTraining answer(C2S_StartTraining request) => getDB<HorseDB>(eDB.Horse).getCurHorse()?.itemEvent switch
    {
        eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury => refuse(eProtocolError.NeedCureInjury),
        eItemEvent.Disease => refuse(eProtocolError.NeedCureDisease),
        _ => new S2C_StartTraining { trainingRowId = request.trainingRowId },
    };
}
