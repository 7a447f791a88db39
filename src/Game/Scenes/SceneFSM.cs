namespace MurvexHelper;

/// <summary>Remembers the last two places of the player.</summary>
public class SceneFSM : MyFiniteStateMachine<eSceneStatus>;
