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

/// <summary>Turns a finished training into stats, all of it or nothing.</summary>
public class ProtocolSetHorseStatus : GameProtocol<C2S_SetHorseStatus, S2C_SetHorseStatus>
{
    protected override S2C_SetHorseStatus answer(C2S_SetHorseStatus request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { training.isEmpty: false } horse)
            return refuse(eProtocolError.NotEnoughItem);
        if (getRow<HorseDefaultRow>(eTable.HorseDefault, 1) is not { stat: var limits })
            return refuse(eProtocolError.FailedFindRow);

        var trained = horse.stat.copy();
        foreach (var entry in horse.training.getStatEnumerator())
        {
            if (!RaceHorseStat.Abilities.Contains(entry.type))
                continue;

            float value = horse.stat.getStat(entry.type);
            float limit = limits.getStat(entry.type);
            if (value <= 0f || value >= limit)
                return refuse(eProtocolError.NotEnoughItem);

            trained.setStat(entry.type, Math.Min(trained.getStat(entry.type) + entry.value, limit));
        }

        var done = new LocalTraining(horse.training);
        horse.stat.copyStat(trained);
        horse.setTraining(new LocalTraining());
        return new S2C_SetHorseStatus { localHorse = horse, localTraining = done };
    }
}
