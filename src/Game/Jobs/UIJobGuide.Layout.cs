/*
 * Builds the guide's panel at the bottom of the screen: a badge with the step number, the text and
 * a progress bar. It starts hidden, and show() makes it visible with the first step.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Jobs;

public partial class UIJobGuide
{
    /// <param name="ground">As large as the screen.</param>
    internal static UIJobGuide build(SceneObject ground)
    {
        var guide = new UIJobGuide
        {
            m_ground = ground,
            m_step = Ui.bold("Step", RectTransform.Fill(2f, 0f, 2f, 2f), "", 23f, Color.Hex(0x9C4A10)),
            m_text = Ui.bold("Text", RectTransform.Fill(82f, 8f, 26f, 34f), "", 23f, align: Anchor.Left),
        };
        SceneObject panel = Ui.centred(Ui.box("Guide", RectTransform.At(Anchor.Bottom, 0f, 20f, 600f, 84f), Theme.Toast,
            Ui.box("Badge", RectTransform.At(Anchor.Left, 10f, 0f, 60f, 60f), Theme.Dot with { Top = Color.Hex(0xFFC65C), Bottom = Color.Hex(0xFF9A2E) }, guide.m_step),
            guide.m_text,
            Ui.gauge("Progress", RectTransform.BottomBar(18f, 82f, 26f, 14f), Theme.Go, 0f, out guide.m_progress)).Owner);
        // Inactive parts are included, so that no graphic of the panel takes a touch meant for the
        // work behind it.
        foreach (Graphic part in panel.GetComponentsInChildren<Graphic>(includeInactive: true))
            part.IsTarget = false;
        panel.SetActive(false);
        return panel.Add(guide);
    }
}
