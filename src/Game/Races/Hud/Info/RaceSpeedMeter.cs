/*
 * Shows the speed of the player's horse as a whole number of km/h. build leaves the group switched
 * off, and OnUpdate touches the label only when the rounded figure changes.
 */
using System.Globalization;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>The speed of the player's horse in large figures, for whoever tunes races.</summary>
public class RaceSpeedMeter : Component
{
    private Label m_text = null!;
    /// <summary>
    /// Starts at -1 so that a speed of 0 is written too.
    /// </summary>
    private int m_shown = -1;

    internal static SceneObject build()
    {
        var meter = new RaceSpeedMeter { m_text = Ui.bold("Text", RectTransform.At(Anchor.Left, 16f, 66f, 220f, 50f), "", 34f, align: Anchor.Left) };
        SceneObject group = Ui.group("SpeedMeter", RectTransform.Fill(), meter.m_text);
        group.Add(meter);
        group.SetActive(false);
        return group;
    }

    protected override void OnUpdate()
    {
        if (RaceHorseHelper.isNullInstance() || RaceHorseHelper.instance.getMyHorse() is not { } horse)
            return;

        // Metres a second times 3.6 gives km/h: 16.7 becomes 60.12 and is shown as 60.
        int speed = (int)MathF.Round(horse.getTotalSpeed() * 3.6f);
        if (speed == m_shown)
            return;

        m_shown = speed;
        m_text.Text = string.Create(CultureInfo.InvariantCulture, $"{speed} km/h");
    }
}
