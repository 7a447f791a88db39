namespace Fernhoof;

/// <summary>The finish: its world x is the line.</summary>
public partial class RaceGoal : Component
{
    [Template("Model/RaceGoal")]
    internal static SceneObject build() => new("RaceGoal") { Components = [new RaceGoal()] };
}
