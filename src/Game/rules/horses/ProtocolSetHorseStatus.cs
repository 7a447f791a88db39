/*
 * Checks each trained stat against the limits in row 1 of the default table and adds the gains to
 * a copy of the horse's stats. Only after the whole loop passes are the stats written back and the
 * training emptied.
 */
namespace Fernhoof;

/// <summary>Turns a finished training into stats, all of it or nothing.</summary>
public class ProtocolSetHorseStatus : GameProtocol<C2S_SetHorseStatus, S2C_SetHorseStatus>
{
    protected override S2C_SetHorseStatus answer(C2S_SetHorseStatus request)
    {
        if (getDB<HorseDB>(eDB.Horse).findHorse(request.horseUuid) is not { training.isEmpty: false } horse)
            return refuse(eProtocolError.NotEnoughItem);
        if (getRow<HorseDefaultRow>(eTable.HorseDefault, 1) is not { } limits)
            return refuse(eProtocolError.FailedFindRow);

        // Working on a copy lets a refusal in mid-loop leave the horse untouched.
        var trained = horse.stat.copy();
        foreach (var entry in horse.training.getStatEnumerator())
        {
            if (entry.type is < eTraining.Speed or > eTraining.Balance)
                continue;

            float value = horse.stat.getStat(entry.type);
            int limit = findLimit(limits, entry.type);
            // A stat already at its limit refuses the whole training. One below it is capped: 95
            // plus 10 with a limit of 100 gives 100.
            if (value <= 0f || value >= limit)
                return refuse(eProtocolError.NotEnoughItem);

            setStat(trained, entry.type, Math.Min(trained.getStat(entry.type) + entry.value, limit));
        }

        // Copied before the horse's training is replaced, because the answer still has to show it.
        var done = new LocalTraining(horse.training);
        horse.stat.copyStat(trained);
        horse.setTraining(new LocalTraining());
        return new S2C_SetHorseStatus { localHorse = horse, localTraining = done };
    }

    private static int findLimit(HorseDefaultRow row, eTraining training) => training switch
    {
        eTraining.Speed => row.speed_Max,
        eTraining.Accel => row.accel_Max,
        eTraining.Gallop => row.gallop_Max,
        eTraining.Endurance => row.endurance_Max,
        _ => row.balance_Max,
    };

    /// <summary>
    /// The default branch writes balance, so the caller must filter out types outside Speed to
    /// Balance first.
    /// </summary>
    private static void setStat(RaceHorseStat stat, eTraining training, float value)
    {
        switch (training)
        {
            case eTraining.Speed:
                stat.speed = value;
                break;
            case eTraining.Accel:
                stat.acceleration = value;
                break;
            case eTraining.Gallop:
                stat.gallop = value;
                break;
            case eTraining.Endurance:
                stat.endurance = value;
                break;
            default:
                stat.balance = value;
                break;
        }
    }
}
