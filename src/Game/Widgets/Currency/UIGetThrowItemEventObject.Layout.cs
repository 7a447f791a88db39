/*
 * Builds two templates for one component, one with only an icon and one with only a text. The
 * field left null makes its setter do nothing.
 */
namespace Fernhoof.Widgets;

public partial class UIGetThrowItemEventObject
{
    [Template("UI/Prefab/UIGetThrowItemEventObject")]
    private static SceneObject build()
    {
        var flying = new UIGetThrowItemEventObject { m_icon = Ui.icon("Icon", RectTransform.Fill(), null) };
        return dress(flying, 64f, flying.m_icon);
    }

    [Template("UI/Prefab/UIGetThrowItemEventTextObject")]
    private static SceneObject buildText()
    {
        var flying = new UIGetThrowItemEventObject { m_text = Ui.bold("Text", RectTransform.Fill(), "", 36f) };
        return dress(flying, 160f, flying.m_text);
    }

    /// <summary>
    /// The child fills this root, so the width given here is also the width of the icon or text.
    /// </summary>
    private static SceneObject dress(UIGetThrowItemEventObject flying, float width, Component shown) =>
        new("UIGetThrowItemEventObject", new RectTransform { SizeDelta = new(width, 64f) }) { Components = [flying], Children = [shown] };
}
