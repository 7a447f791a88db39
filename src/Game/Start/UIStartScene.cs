using Fernhoof.Scenes;

namespace Fernhoof.Start;

/// <summary>The interface of the start scene: boxes only.</summary>
public class UIStartScene : UIGameScene;
