using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

/// <summary>What the interface of every scene is made of.</summary>
public static class SceneInterface
{
    extension(Ui)
    {
        /// <summary>
        /// The interface half of a scene: canvases for screens and boxes, and what lies over all of them: notices, and what
        /// keeps touches away while the game waits or plays by itself. <paramref name="children"/> lie on the main canvas, below all windows.
        /// </summary>
        public static SceneObject scene(UIGameScene scene, params IEnumerable<SceneObject> children)
        {
            scene.m_block = Ui.block();
            scene.m_wait = wait(out scene.m_waitText);
            scene.m_toastMsgParent = Ui.group("Toasts", RectTransform.Fill());
            var cover = new SceneObject("CoverCanvas", new RectTransform()) { Components = [new CanvasRoot { Order = 30 }], Children = [scene.m_toastMsgParent, scene.m_block, scene.m_wait, UITips.build()] };
            return new(scene.GetType().Name) { Components = [scene], Children = [Ui.canvas("MainCanvas", 0, children), Ui.canvas("FrontCanvas", 10), Ui.canvas("MsgBoxCanvas", 20), cover] };
        }
    }

    /// <summary>Tells that the game waits for an answer, and lets nobody touch anything.</summary>
    private static SceneObject wait(out Label text)
    {
        var turning = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, -22f, 84f, 84f), "horseshoe");
        Ui.centred(turning).Add(new StateAnimator { DefaultState = "Turn", States = { ["Turn"] = new Clip(1.4f) { Loops = true }.Turn(turning, 0f, -360f, Ease.InOut) } });
        text = Ui.bold("Text", RectTransform.BottomBar(56f, 20f, 20f, 12f), "", 22f);
        text.Wraps = true;
        var wait = Ui.box("Wait", RectTransform.Fill(), Theme.Veil with { Top = Theme.Veil.Top.WithAlpha(0.35f) },
            Ui.box("Panel", new RectTransform { SizeDelta = new(340f, 190f) }, Theme.Toast, turning, text));
        wait.Owner.SetActive(false);
        return wait;
    }
}
