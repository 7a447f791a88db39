/*
 * Builds the loading screen from the title picture with a gauge at its bottom. The loader and the
 * cover share one CanvasGroup that starts at Alpha 0, so the picture stays invisible until
 * something raises it.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>The loading screen that the game opens with.</summary>
public static class UIStartAppSceneLoader
{
    private const int Order = 800;

    [Template("UI/Prefab/UIStartAppSceneLoader")]
    private static SceneObject build()
    {
        var screen = new UISceneLoader { m_fadeInSpeed = 2.5f, m_fadeOutSpeed = 5f, m_minShowTime = 0.8f, m_canvasGroup = new CanvasGroup { Alpha = 0f } };
        Box cover = TitlePicture.build(
            Ui.gauge("Progress", RectTransform.At(Anchor.Bottom, 0f, 96f, 420f, 24f), Theme.Star, 0f, out Box progress));
        screen.m_progressBar = progress;
        // Without this the loader would hold a group that governs nothing on the screen.
        cover.Owner.Add(screen.m_canvasGroup);
        return new SceneObject("StartAppSceneLoader", new RectTransform())
        {
            Components = [new CanvasRoot { Order = Order }, new DontDestroyObject(), screen],
            Children = [cover],
        };
    }
}
