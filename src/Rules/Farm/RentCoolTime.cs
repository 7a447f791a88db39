/*
 * Pays gold for a horse in the Rent state: endHorse pays the full price, skipHorse the share of
 * the time already worked. Both check the state, pay, and then call finish, which takes the horse
 * out of Rent and stops its timer, so a repeated request finds nothing to pay.
 */
using Fernhoof.Horses;
using Fernhoof.Items;

namespace Fernhoof.Farm;

/// <summary>A horse that is lent to others comes back with gold.</summary>
public class RentCoolTime() : HorseCoolTime(eItemEvent.Rent)
{
    /// <summary>
    /// The table gives minutes: a rentTime of 10 becomes 600 seconds. Without a grade row the
    /// result is null, and the start is refused.
    /// </summary>
    protected override int? findHorseSecond(LocalMyHorse horse) =>
        GameTableHelper.instance.findHorseGradeRow(horse)?.rentTime * Minute;

    protected override void endHorse(LocalMyHorse horse, S2C_EndCoolTime answer)
    {
        if (horse.itemEvent == eItemEvent.Rent)
            answer.gold = pay(horse, 1d);
        // Runs even when the horse is no longer in Rent, so that a leftover Rent timer is stopped;
        // finish then leaves the horse's state alone.
        finish(horse, eItemEvent.Rent, eItemEvent.None);
    }

    /// <summary>Rent is earned once, however often the button is pressed, and for the time that was worked.</summary>
    protected override eProtocolError skipHorse(C2S_SkipCoolTime request, LocalMyHorse horse, S2C_SkipCoolTime answer)
    {
        if (horse.itemEvent != eItemEvent.Rent)
            return eProtocolError.InvalidRequest;

        // Must come before finish, because the share is worked out from the timer that finish
        // stops.
        answer.gold = pay(horse, findWorkedShare(horse));
        finish(horse, eItemEvent.Rent, eItemEvent.None);
        return eProtocolError.None;
    }

    /// <summary>
    /// The cast drops the fraction: a price of 105 and a share of 0.5 give 52 gold. A horse without
    /// a price earns 0.
    /// </summary>
    internal static LocalBaseItem pay(LocalMyHorse horse, double share) =>
        getDB<ItemDB>(eDB.Item).addCurrency(eCurrency.Gold, (int)((HorsePrices.findRentPrice(horse) ?? 0) * share));

    private double findWorkedShare(LocalMyHorse horse)
    {
        if (getDB<CoolTimeDB>(eDB.CoolTime).findCoolTime(horse.uuid, (int)eItemEvent.Rent) is not { } timer
            || findHorseSecond(horse) is not (> 0 and var second))
        {
            // With no timer or no positive duration there is nothing to measure against, so the
            // full rent counts.
            return 1d;
        }

        // The timer holds its end time in ticks. With 150 of 600 seconds left, the share is 1 -
        // 0.25 = 0.75. An overdue timer makes left negative, and the clamp keeps the share at 1.
        double left = TimeSpan.FromTicks(timer.coolTime - Clock.Current.Now.Ticks).TotalSeconds;
        return Math.Clamp(1d - (left / second), 0d, 1d);
    }
}
