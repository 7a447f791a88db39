namespace Fernhoof.Races;

/// <summary>How wide the race camera opens at each pace of its horse.</summary>
public class CameraFovFSM : MyFiniteStateMachine<eHorseStatus>;
