using Fernhoof.Scenery;

namespace Fernhoof.Races;

/// <summary>The finish: its world x is the line.</summary>
public partial class RaceGoal : Component
{
    // Metres from the first runner's way to the middle of the track.
    private const float ToMiddle = -12.5f;

    [Template("Model/RaceGoal")]
    internal static SceneObject build() => new("RaceGoal")
    {
        Components = [new RaceGoal()],
        Children = [SceneryPiece.place("goal", 0f, ToMiddle, 90f, fineUpTo: 150f)],
    };
}
