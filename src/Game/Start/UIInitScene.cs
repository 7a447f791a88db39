using Fernhoof.Scenes;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>The interface of the first scene: the name of the game, and boxes about what went wrong before.</summary>
public class UIInitScene : UIGameScene
{
    private const float Patience = 1f;

    internal Label m_startText = null!;

    /// <summary>Says that something is going on, should the start take long. The texts must have been loaded.</summary>
    public void showStartText() => After(Patience, () => m_startText.Text = StringHelper.get("start_wait"));
}
