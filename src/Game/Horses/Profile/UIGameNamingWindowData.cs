namespace Fernhoof;

public class UIGameNamingWindowData : UIGameWindowData
{
    public string horse_uuid = "";

    /// <summary>The name shown first.</summary>
    public string horseName = "";

    /// <summary>Gets the new name.</summary>
    public Action<string>? cbReturn;
}
