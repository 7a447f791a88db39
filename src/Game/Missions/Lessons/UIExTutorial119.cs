/*
 * Builds a ribbon sign and writes its text, the training room string with the number 1, once the
 * component starts. The template method sets m_title, which OnStart relies on.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Missions;

/// <summary>The sign of the ring that a horse trains in.</summary>
public class UIExTutorial119 : UIExTutorial
{
    private Label m_title = null!;

    protected override void OnStart() => m_title.Text = StringHelper.get("common_training_room", 1);

    [Template("UI/Prefab/UIExTutorial119")]
    private static SceneObject build()
    {
        // Replaces the base class default, which doesn't reset; the property can only be set here,
        // at creation.
        var sign = new UIExTutorial119 { setParentOption = SetParentOption.notFullAndReset() };
        Box ribbon = Ui.ribbon("Sign", new RectTransform { SizeDelta = new(252f, 46f), AnchoredPosition = new(0f, 117f) }, "", out sign.m_title);
        return Ui.group("UIExTutorial119", new RectTransform { SizeDelta = default }, ribbon).Add(sign);
    }
}
