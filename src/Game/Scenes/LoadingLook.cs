/*
 * Assembles the object tree that loading screens share and wires it to the given UISceneLoader.
 * The method build makes the cover with tip, bar and step text, adds the caller's children after
 * them, and stores the title, bar and canvas group in the screen's fields, through which the
 * screen can update and fade them.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Scenes;

/// <summary>What all loading screens look like: a coloured sky, a picture, a hint, and a bar along the bottom.</summary>
internal static class LoadingLook
{
    private const int Order = 800;
    private const int TipCount = 8;

    public static SceneObject build(UISceneLoader screen, BoxStyle ground, params IEnumerable<SceneObject> children)
    {
        // Fully transparent at first, so the cover shows only once the alpha of this group is
        // raised.
        var group = new CanvasGroup { Alpha = 0f };
        var cover = Ui.box("Cover", RectTransform.Fill(), ground,
        [
            Ui.paragraph("Tip", RectTransform.BottomBar(72f, 200f, 200f, 116f), getTip(), 25f, Color.White, Anchor.Center),
            Ui.gauge("Progress", RectTransform.At(Anchor.Bottom, 0f, 74f, 520f, 24f), Theme.Star, 0f, out Box progress),
            screen.m_title = Ui.bold("Step", RectTransform.At(Anchor.Bottom, 0f, 30f, 520f, 32f), "", 20f),
            .. children,
        ]);
        cover.Owner.Add(group);
        screen.m_progressBar = progress;
        screen.m_canvasGroup = group;
        screen.m_fadeOutSpeed = 4f;
        screen.m_fadeInSpeed = 2.5f;
        return new SceneObject(screen.GetType().Name, new RectTransform())
        {
            Components = [new CanvasRoot { Order = Order }, new DontDestroyObject(), screen],
            Children = [cover],
        };
    }

    /// <summary>
    /// Draws a number from 1 to TipCount and pads it to two digits: 3 gives the key "tip_03".
    /// Raising TipCount needs texts under the new keys.
    /// </summary>
    private static string getTip() => StringHelper.get(FormattableString.Invariant($"tip_{RandomSource.Current.Range(1, TipCount + 1):00}"));
}
