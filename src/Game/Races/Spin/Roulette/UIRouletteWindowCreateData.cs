using Fernhoof.Widgets;

namespace Fernhoof.Races;

public class UIRouletteWindowCreateData : UIGameWindowData
{
    /// <summary>Told after each turn of the wheel: the horse of the bet, all stakes, and how often one was paid.</summary>
    public Action<SafeInt, SafeInt, SafeInt>? cbSetHorseNumber;

    public LocalAiHorses? aiHorses;

    /// <summary>The player wants to go to the race.</summary>
    public Action? cbStart;
}
