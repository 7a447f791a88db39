namespace Fernhoof.Season;

/// <summary>A present that waits.</summary>
/// <param name="Message">What its line says.</param>
/// <param name="ItemInstanceId">Its name at the league's service; empty when the farm itself keeps it.</param>
/// <param name="ItemId">What it is, if that is known.</param>
public sealed record CustomItemData(string Message, string ItemInstanceId, int ItemId = 0);
