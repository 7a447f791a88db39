namespace Fernhoof;

/// <summary>A present that waits.</summary>
/// <param name="Message">What its line says.</param>
/// <param name="ItemInstanceId">Its name at the league's service.</param>
public sealed record CustomItemData(string Message, string ItemInstanceId);
