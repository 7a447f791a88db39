namespace Fernhoof.Races;

/// <summary>The modes of the race camera.</summary>
public enum eMode
{
    FollowHorse,
    Backward,
    Start,
    End,
    Cast,
    Auto,
    Result,
}

/// <summary>How the race camera moves in each of its modes.</summary>
public class CameraModeFSM : MyFiniteStateMachine<eMode>;
