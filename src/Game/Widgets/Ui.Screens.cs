namespace Fernhoof.Widgets;

public static partial class Ui
{
    /// <summary>
    /// Makes the tree of <see cref="window"/> or <see cref="screen"/> a window of the game: its behaviour, its opening and
    /// closing motion, and the layer that blocks touches meanwhile. With <paramref name="findLookTime"/> it also closes by itself.
    /// </summary>
    /// <inheritdoc cref="UISelfClosing" path="/param"/>
    public static SceneObject asWindow(UIWindow window, SceneObject tree, Func<float?>? findLookTime = null)
    {
        window.m_block = block();
        window.m_block.SetParent(tree, keepWorld: false);
        tree.Add(window);
        if (findLookTime is not null)
            tree.Add(new UISelfClosing(window, findLookTime));
        // Softer than opening; a click was heard already.
        if (window is UIGameWindow own)
            own.m_closeSfxId = eSfxId.Click_02;
        openAndClose(tree, window.onAnimationOpenEndEvent, window.onAnimationCloseEndEvent);
        return tree;
    }
}
