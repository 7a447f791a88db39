namespace Fernhoof.Races;

/// <summary>
/// The ground plan of every race course: two straights along x, joined by half circles. The models of rails and turf are
/// made to these metres, and laid out by them.
/// </summary>
public static class CourseShape
{
    /// <summary>Half the length of a straight. There the half circles have their centres.</summary>
    public const float HalfStraight = 250f;

    /// <summary>From the middle line of the course. Runners are kept a little inside of both rails.</summary>
    public const float InnerRail = 98.6f;

    /// <inheritdoc cref="InnerRail"/>
    public const float OuterRail = 128.4f;

    /// <summary>Metres of a straight that one model of rails covers.</summary>
    public const float StraightPiece = 50f;

    /// <summary>Degrees of a turn that one model of rails covers.</summary>
    public const float TurnPiece = 22.5f;
}
