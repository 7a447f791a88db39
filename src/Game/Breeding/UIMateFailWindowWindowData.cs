using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public class UIMateFailWindowWindowData : UIGameWindowData
{
    /// <summary>The mare.</summary>
    public string itemUuid = "";

    /// <summary>What the mating cost.</summary>
    public int gold;

    public Action<eItemEvent, object?>? cbReturnHorseEvent;
}
