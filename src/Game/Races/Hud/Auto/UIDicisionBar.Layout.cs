/*
 * Builds the bar with the cap and number of the horse on the left, an empty row for the
 * checkpoints and two hidden marks for injury and stamina. The row is filled by initDecision,
 * which calls m_objInstance once for each mark of the track.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIDicisionBar
{
    [Template("UI/Prefab/UIDicisionBar")]
    private static SceneObject build()
    {
        // The method itself is handed over, not its result, so each call makes a new checkpoint
        // with its own UIDicision.
        var bar = new UIDicisionBar { m_objInstance = UIDicision.checkpoint };
        bar.m_imgIcon = Ui.icon("Cap", RectTransform.At(Anchor.Left, 16f, 4f, 62f, 62f), null);
        bar.m_txtNumber = Ui.bold("Number", RectTransform.At(Anchor.Left, 62f, -16f, 40f, 30f), "", 22f);
        bar.m_objpParent = new("Checkpoints", RectTransform.Fill(110f, 0f, 14f, 0f)) { Components = [new HorizontalLayout { ChildWidth = ChildSize.Fill, Align = Anchor.Center }] };
        bar.m_injury = mark("Injury", "icon_event_injury", -4f);
        bar.m_stamina = mark("Stamina", "race_tired", 44f);
        Box ground = Ui.box("Ground", RectTransform.BottomBar(82f), Theme.Toast);
        Box line = Ui.box("Line", RectTransform.Fill(120f, 47f, 24f, 47f), new BoxStyle { Top = Color.White.WithAlpha(0.35f), Radius = 3f });
        return new("UIDicisionBar", RectTransform.Fill())
        {
            Components = [bar, new CanvasGroup { StopsPointer = false }],
            Children = [ground, line, bar.m_imgIcon, bar.m_txtNumber, bar.m_objpParent, bar.m_injury, bar.m_stamina],
        };
    }

    /// <summary>
    /// Starts hidden; setActiveInjury and setActiveStamina bring the marks up.
    /// </summary>
    private static SceneObject mark(string name, string icon, float x)
    {
        SceneObject mark = Ui.icon(name, RectTransform.At(Anchor.TopLeft, x, 30f, 42f, 42f), icon);
        mark.SetActive(false);
        return mark;
    }
}
