namespace Fernhoof.Base;

/// <summary>Milestones of the rules, for whoever counts them. The game listens at its start.</summary>
public static class GameEvents
{
    /// <summary>The event's name, and the number that takes the place of "Id" in it.</summary>
    public static Action<eAnalystics, int>? reached { get; set; }

    public static Action<eHorseGrade, eHorseQuality>? born { get; set; }
}
