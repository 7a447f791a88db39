using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIGameNamingWindowData : UIGameWindowData
{
    /// <summary>Empty for the player's own name, which only the caller keeps.</summary>
    public string horse_uuid = "";

    /// <summary>The name shown first.</summary>
    public string horseName = "";

    /// <summary>Gets the new name.</summary>
    public Action<string>? cbReturn;
}
