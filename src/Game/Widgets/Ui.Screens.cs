using Fernhoof.Scenes;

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

    /// <summary>
    /// The interface half of a scene: canvases for screens and boxes, and what lies over all of them: notices, and what
    /// keeps touches away while the game waits or plays by itself. <paramref name="children"/> lie on the main canvas, below all windows.
    /// </summary>
    public static SceneObject scene(UIGameScene scene, params IEnumerable<SceneObject> children)
    {
        scene.m_block = block();
        scene.m_wait = wait(out scene.m_waitText);
        scene.m_toastMsgParent = group("Toasts", RectTransform.Fill());
        var cover = new SceneObject("CoverCanvas", new RectTransform()) { Components = [new CanvasRoot { Order = 30 }], Children = [scene.m_toastMsgParent, scene.m_block, scene.m_wait, UITips.build()] };
        return new(scene.GetType().Name) { Components = [scene], Children = [canvas("MainCanvas", 0, children), canvas("FrontCanvas", 10), canvas("MsgBoxCanvas", 20), cover] };
    }

    /// <summary>Tells that the game waits for an answer, and lets nobody touch anything.</summary>
    private static SceneObject wait(out Label text)
    {
        var turning = icon("Icon", RectTransform.At(Anchor.Top, 0f, -22f, 84f, 84f), "horseshoe");
        centred(turning).Add(new StateAnimator { DefaultState = "Turn", States = { ["Turn"] = new Clip(1.4f) { Loops = true }.Turn(turning, 0f, -360f, Ease.InOut) } });
        text = bold("Text", RectTransform.BottomBar(56f, 20f, 20f, 12f), "", 22f);
        text.Wraps = true;
        var wait = box("Wait", RectTransform.Fill(), Theme.Veil with { Top = Theme.Veil.Top.WithAlpha(0.35f) },
            box("Panel", new RectTransform { SizeDelta = new(340f, 190f) }, Theme.Toast, turning, text));
        wait.Owner.SetActive(false);
        return wait;
    }
}
