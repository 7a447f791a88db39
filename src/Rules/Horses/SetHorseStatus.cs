/*
 * Ends a training: the handler finds the horse, has it learn with the ability scale from the
 * tables, and answers with the horse and the training it went through.
 */
namespace Fernhoof.Horses;

public class C2S_SetHorseStatus : C2S
{
    public string horseUuid = "";
    public string npcUuid = "";

    public C2S_SetHorseStatus() => m_pid = (int)eProtocol.SetHorseStatus;
}

public class S2C_SetHorseStatus : S2C
{
    public LocalMyHorse localHorse = null!;
    public LocalTraining localTraining = null!;
    public string npcUuid = "";
}

/// <summary>Turns a finished training into stats.</summary>
public class ProtocolSetHorseStatus : GameProtocol<C2S_SetHorseStatus, S2C_SetHorseStatus>
{
    protected override S2C_SetHorseStatus answer(C2S_SetHorseStatus request)
    {
        // One pattern refuses three cases alike: no such horse, no training to turn in, and a
        // training that still runs.
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { training.isEmpty: false, isTraining: false } horse)
            return refuse(eProtocolError.NotEnoughItem);
        if (GameTableHelper.instance.findAbilityScale() is not { } scale)
            return refuse(eProtocolError.FailedFindRow);

        // Must come before learn, which works on the same horse; built later, it would start from
        // whatever learn leaves in horse.training.
        var done = new LocalTraining(horse.training);
        horse.learn(scale);
        return new S2C_SetHorseStatus { localHorse = horse, localTraining = done };
    }
}
