using Fernhoof.Scenes;

namespace Fernhoof.Start;

/// <summary>The world of the opening story. Its interface leads on.</summary>
public partial class NarrativeScene : GameScene;
