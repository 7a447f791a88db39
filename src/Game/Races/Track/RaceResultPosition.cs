namespace Fernhoof.Races;

/// <summary>Where the player's horse stands when the race is over, and from where it is seen.</summary>
public class RaceResultPosition : Component
{
    public SceneObject m_horsePosition = null!;
    public SceneObject m_cameraPosition = null!;

    public SceneObject horsePosition => m_horsePosition;

    public SceneObject cameraPosition => m_cameraPosition;
}
