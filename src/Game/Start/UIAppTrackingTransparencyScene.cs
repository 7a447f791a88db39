using Fernhoof.Scenes;

namespace Fernhoof.Start;

/// <summary>The interface of the scene that tells about the player's data.</summary>
public class UIAppTrackingTransparencyScene : UIGameScene;
