using Fernhoof.Horses;

namespace Fernhoof.Races;

/// <summary>A runner that the computer or another player's record provides.</summary>
public class LocalAiHorse : LocalBaseItem
{
    public RaceHorseStat stat = new();

    /// <summary>Item id of the horse.</summary>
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

    /// <summary>Item id of a horse whose coat it wears; 0 for its own.</summary>
    public int coatId;

    public int lookId => coatId > 0 ? coatId : horseId;

    /// <summary>
    /// After loading. The farm may be somebody else's: a picture is taken by its name in the game, never from an address.
    /// </summary>
    public void checkValid()
    {
        stat.limit();
        if (!avatarUrl.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '_'))
            avatarUrl = "";
    }

    /// <summary>The same runner with abilities of its own, so that a race can change them.</summary>
    public LocalAiHorse copyWith(RaceHorseStat abilities)
    {
        var copy = (LocalAiHorse)MemberwiseClone();
        copy.stat = abilities;
        return copy;
    }
}
