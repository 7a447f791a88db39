using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>All counters of gold and gems on screen.</summary>
public interface ICurrencyCounters
{
    /// <summary>Coins fly from the start object to the counter of this id; the others show the new amount at once.</summary>
    void startEvent(eCurrencyValueId valueId, LocalBaseItem item, SceneObject? eventStartObject, bool isPlaySfx);
}
