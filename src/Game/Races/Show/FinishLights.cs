using System.Collections;

namespace Fernhoof.Races;

/// <summary>Lights at the goal that flash for each runner who crosses the line.</summary>
public class FinishLights : Component
{
    public SceneObject m_pointLights = null!;
    public float m_turnOnTime = 0.2f;

    private Routine? m_coTurnOn;

    public void turnOn()
    {
        m_coTurnOn?.Stop();
        m_coTurnOn = StartRoutine(coTurnOn());
    }

    protected override void OnStart() => m_pointLights.SetActive(false);

    private IEnumerator coTurnOn()
    {
        m_pointLights.SetActive(true);
        yield return Wait.Seconds(m_turnOnTime);
        m_pointLights.SetActive(false);
    }
}
