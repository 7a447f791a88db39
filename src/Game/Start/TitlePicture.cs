using Engine.Hosting;
using Fernhoof.Widgets;

namespace Fernhoof.Start;

/// <summary>The name of the game on a bright sky. All scenes of the start show it, so that they look like one.</summary>
internal static class TitlePicture
{
    public static Box build(params IEnumerable<SceneObject> children)
    {
        Label name = Ui.bold("Title", RectTransform.At(Anchor.Center, 0f, -20f, 900f, 120f), AppInfo.Name, 88f, Theme.InkDark);
        name.BottomColor = Color.Hex(0xFFE9A8);
        return Ui.box("TitlePicture", RectTransform.Fill(), Theme.Sky,
            [Ui.icon("Icon", RectTransform.At(Anchor.Center, 0f, 116f, 132f, 132f), "horseshoe"), name, .. children]);
    }
}
