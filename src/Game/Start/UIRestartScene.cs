namespace Fernhoof;

/// <summary>The interface of the restart scene.</summary>
public class UIRestartScene : UIGameScene;
