using Fernhoof.Widgets;

namespace Fernhoof.Horses;

public class UIHorseCreateWindowData : UIGameWindowData
{
    public string horseUuid = "";
    public eProfileMode profileMode;

    /// <summary>The player was asked for its name when it was a foal, and may have kept the one that it had.</summary>
    public bool isNamed;
}
