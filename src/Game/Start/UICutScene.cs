using Fernhoof.Scenes;

namespace Fernhoof.Start;

/// <summary>The interface of the cut-scene scene.</summary>
public class UICutScene : UIGameScene;
