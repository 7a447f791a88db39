namespace Fernhoof.Widgets;

public static partial class Ui
{
    /// <summary>
    /// Makes the tree of <see cref="window"/> or <see cref="screen"/> a window of the game: its behaviour, its opening and
    /// closing motion, and the layer that blocks touches meanwhile.
    /// </summary>
    public static SceneObject asWindow(UIWindow window, SceneObject tree)
    {
        window.m_block = block();
        window.m_block.SetParent(tree, keepWorld: false);
        tree.Add(window);
        // Softer than opening; a click was heard already.
        if (window is UIGameWindow own)
            own.m_closeSfxId = eSfxId.Click_02;
        openAndClose(tree, window.onAnimationOpenEndEvent, window.onAnimationCloseEndEvent);
        return tree;
    }
}
