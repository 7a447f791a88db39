using Fernhoof.Horses;

namespace Fernhoof.Unused;

/// <summary>Rolls a radar, to see it in all its shapes.</summary>
public class UIManager : Component
{
    public UIPolygon ability = null!;

    public void OnClickRoll() => ability.Roll();
}
