namespace Fernhoof;

/// <summary>The interface of the first scene: the name of the game, and boxes about what went wrong before.</summary>
public class UIInitScene : UIGameScene;
