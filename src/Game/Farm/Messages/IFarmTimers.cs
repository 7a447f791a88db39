namespace Fernhoof.Farm;

/// <summary>What the timers ask of the farm's controller when something has taken its time.</summary>
public interface IFarmTimers
{
    /// <summary>Lets the server end what an item or a horse is doing.</summary>
    void requestEndHorseEvent(string uuid, eItemEvent itemEvent, Action<eItemEvent, object?>? callback);

    void requestResetShopHorses(bool isFree);

    void requestAddHorseCondition(string horseUuid, float value, Action<eItemEvent, object?>? callback);
}
