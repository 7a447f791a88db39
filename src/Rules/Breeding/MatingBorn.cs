using Fernhoof.Horses;

namespace Fernhoof.Breeding;

public class C2S_MatingBorn : C2S
{
    public string momUuid = "";
    public string babyUuid = "";

    public C2S_MatingBorn() => m_pid = (int)eProtocol.MatingBorn;
}

public class S2C_MatingBorn : S2C
{
    public string mommyUuid = "";
    public string babyUuid = "";
}

/// <summary>The foal is born: from now on mare and foal grow out of it together.</summary>
public class ProtocolMatingBornNew : GameProtocol<C2S_MatingBorn, S2C_MatingBorn>
{
    protected override S2C_MatingBorn answer(C2S_MatingBorn request)
    {
        var horseDB = getDB<HorseDB>(eDB.Horse);
        if (horseDB.findHorse(request.momUuid) is not { } mare || horseDB.findHorse(request.babyUuid) is not { } foal)
            return refuse(eProtocolError.NotEnoughItem);
        if (foal.parentId != mare.uuid)
            return refuse(eProtocolError.InvalidRequest);

        // The first milk may come when the foal has long grown up.
        foreach (var horse in new[] { mare, foal }.Where(static horse => horse.itemEvent is not (eItemEvent.GrowUp or eItemEvent.Child)))
        {
            TimerRules.stop(getDB<CoolTimeDB>(eDB.CoolTime), horse.uuid, eItemEvent.Pragnant);
            horse.itemEvent = eItemEvent.GrowUp;
        }

        return new S2C_MatingBorn { mommyUuid = mare.uuid, babyUuid = foal.uuid };
    }
}
