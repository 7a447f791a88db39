namespace Fernhoof.Races;

/// <summary>The start of a race: a stall for each runner, the places of the cameras, and the line that ends the start.</summary>
public partial class RaceStarter : Component
{
    public SceneObject m_cameraPosition = null!;
    public SceneObject m_cameraPositionCut = null!;
    public SceneObject m_slowPosition = null!;

    /// <summary>Entry i is the stall of horse number i + 1.</summary>
    public List<SceneObject> m_horsePositions = [];

    public SceneObject getCameraPosition() => m_cameraPosition;

    public SceneObject getCameraPositionCut() => m_cameraPositionCut;

    public SceneObject getHorsePosition(int index)
    {
        if (Logx.isActive)
            Logx.assert(index >= 0 && index < m_horsePositions.Count, "Invalid horse position index {0}", index);
        return m_horsePositions[index];
    }

    public void setSlowTriggerEnable(bool toggle) => m_slowPosition.SetActive(toggle);
}
