namespace Fernhoof.Scenes;

/// <summary>Base of the world of every scene in this game.</summary>
public abstract class GameScene : WorldScene;
