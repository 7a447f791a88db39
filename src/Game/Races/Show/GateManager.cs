/*
 * Passes opening and closing on to the stalls that build() put into m_gates; opening also sounds
 * the gate, with one more sound in Spin mode.
 */
namespace Fernhoof.Races;

/// <summary>The start gate.</summary>
public partial class GateManager : Component
{
    public List<GateController> m_gates = [];

    public void OnGateOpenAll()
    {
        m_gates.ForEach(static gate => gate.OnGateOpen());
        RaceSounds.play(eSfxId.Race_Gate_open);
        if (RaceHorseHelper.instance.raceMode == eRaceMode.Spin)
            RaceSounds.play(eSfxId.Race_Betting_go);
    }

    public void OnGateCloseAll() => m_gates.ForEach(static gate => gate.OnGateClose());
}
