using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>A line with what the announcer says.</summary>
public class RaceCaption : Component
{
    private const float FadeTime = 0.2f;

    private const float Top = -14f;
    private const float BelowBanner = -158f;

    // The board reaches further in than the clock does.
    private const float MiddleOfSky = 20f;

    private Label m_text = null!;

    /// <summary>Where the sky is, between the board and the clock.</summary>
    public static RaceCaption build()
    {
        var caption = new RaceCaption { m_text = Ui.bold("Text", RectTransform.Fill(18f, 2f, 18f, 4f), "", 21f) };
        Box bar = Ui.box("Caption", RectTransform.At(Anchor.Top, MiddleOfSky, Top, 550f, 44f), new BoxStyle { Radius = 22f, Top = Color.Hex(0x141A44, 0.6f) }, caption.m_text);
        bar.IsTarget = false;
        bar.Owner.Add(new CanvasGroup { Alpha = 0f, StopsPointer = false });
        return bar.Owner.Add(caption);
    }

    /// <param name="text">What is said.</param>
    /// <param name="isBelowBanner">The name of the race fills the sky before the start.</param>
    public void show(string text, bool isBelowBanner = false)
    {
        this.Rect().AnchoredPosition = new(MiddleOfSky, isBelowBanner ? BelowBanner : Top);
        m_text.Text = text;
        this.Animate().FadeTo(1f, FadeTime);
    }

    public void hide() => this.Animate().FadeTo(0f, FadeTime);
}
