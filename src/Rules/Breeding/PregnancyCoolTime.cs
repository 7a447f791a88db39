/*
 * Times a pregnancy by the mateTime minutes of the horse's grade row; without a row the length is
 * null.
 */
using Fernhoof.Horses;

namespace Fernhoof.Breeding;

public class PregnancyCoolTime() : FoalCoolTime(eItemEvent.Pragnant, eItemEvent.PragnantDone)
{
    protected override int? findHorseSecond(LocalMyHorse horse) =>
        GameTableHelper.instance.findHorseGradeRow(horse)?.mateTime * Minute;
}
