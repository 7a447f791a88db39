using Fernhoof.Scenes;

namespace Fernhoof.Start;

/// <summary>The interface of the restart scene.</summary>
public class UIRestartScene : UIGameScene;
