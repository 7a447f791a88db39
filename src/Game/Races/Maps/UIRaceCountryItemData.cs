namespace Fernhoof.Races;

/// <summary>What a race on the map is made from.</summary>
public sealed class UIRaceCountryItemData
{
    public required int raceId { get; init; }

    /// <summary>The furthest race that the player may enter.</summary>
    public required int hightestOpenRaceId { get; init; }

    /// <summary>Told the race that was touched.</summary>
    public required Action<eItemEvent, object?> cbReturnItemEvent { get; init; }
}
