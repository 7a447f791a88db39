namespace Fernhoof.Widgets;

/// <summary>Something that floats over the farm: chests, missions, the farm's income. It only needs a place in the overlay.</summary>
public interface IFarmOverlayPart
{
    /// <summary>The overlay opens, with all that the player has at hand.</summary>
    void initializePart();

    void recvMessage(eMessageUI message, object? data);

    /// <summary>Closes what the player has unfolded. False when there was nothing.</summary>
    bool foldIn() => false;
}
