namespace Fernhoof.Races;

/// <summary>What the page of a country shows.</summary>
public sealed class UIRaceCountryMapData
{
    /// <summary>The race that is chosen.</summary>
    public required int hightestGradeRaceId { get; init; }

    /// <summary>The furthest race that the player may enter.</summary>
    public required int hightestOpenRaceId { get; init; }

    /// <summary>Told the race that was touched.</summary>
    public required Action<eItemEvent, object?> cbReturnItemEvent { get; init; }
}
