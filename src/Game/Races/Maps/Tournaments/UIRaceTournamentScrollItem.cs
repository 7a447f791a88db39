using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A tile of the tournaments.</summary>
public abstract class UIRaceTournamentScrollItem : UIScrollItem
{
    /// <summary>A picture with a name below it.</summary>
    protected static Box buildTile(string name, Graphic picture, Label caption, params IEnumerable<SceneObject> more) =>
        Ui.card(name, new RectTransform { SizeDelta = new(206f, 184f) }, [picture, caption, .. more]);

    protected static Label buildCaption(string text) => Ui.label("Name", RectTransform.BottomBar(38f, 10f, 10f, 10f), text, 23f, Theme.Ink, Anchor.Center, FontWeight.Black);
}
