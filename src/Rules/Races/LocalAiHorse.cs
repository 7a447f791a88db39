namespace Fernhoof;

/// <summary>A runner that the computer or another player's record provides.</summary>
public class LocalAiHorse : LocalBaseItem
{
    public RaceHorseStat stat = new();

    /// <summary>Item id of the horse's looks.</summary>
    public int horseId;

    /// <summary>Row of its name; 0 when <see cref="horseName"/> holds it.</summary>
    public int namePoolId;
    public int iconPoolId;
    public ePreferenceTrack trackType;
    public List<LocalBaseItem> equipItems = [];

    /// <summary>How well it taps, point by point.</summary>
    public List<float> perfections = [];
    public string horseName = "";
    public string avatarUrl = "";
    public string country = "";
}
