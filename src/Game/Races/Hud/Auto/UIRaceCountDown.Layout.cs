/*
 * Builds a single centred label for the count. It stays empty until coUpdate writes the first
 * number, so nothing shows before the count begins.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIRaceCountDown
{
    [Template("UI/Prefab/UIRaceCountDown")]
    private static SceneObject build()
    {
        var countDown = new UIRaceCountDown { m_count = Ui.bold("Count", new RectTransform { SizeDelta = new(300f, 260f) }, "", 190f, Color.Hex(0x9C4A10)) };
        countDown.m_count.BottomColor = Color.Hex(0xFFD24D);
        return new("UIRaceCountDown", new RectTransform { SizeDelta = new(300f, 260f) }) { Components = [countDown], Children = [countDown.m_count] };
    }
}
