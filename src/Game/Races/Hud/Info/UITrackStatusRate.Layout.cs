/*
 * Builds the two chips side by side, each with a fixed icon and a level beside it that
 * setStatRateInfo can replace.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UITrackStatusRate
{
    /// <summary>Two small chips, hidden at first: the risk of injury and how fast stamina goes.</summary>
    internal static UITrackStatusRate create(RectTransform rect)
    {
        var rate = new UITrackStatusRate();
        rate.m_objInjury = chip("Injury", 0f, "icon_event_injury", out rate.m_injuryRate);
        rate.m_objStamina = chip("Stamina", 66f, "race_tired", out rate.m_staminaRate);
        return Ui.group("TrackStatusRate", rect, rate.m_objInjury, rate.m_objStamina).Add(rate);
    }

    private static SceneObject chip(string name, float x, string icon, out Image? rate)
    {
        // This middle level stays when no row is found for the track and weather.
        rate = Ui.icon("Rate", RectTransform.At(Anchor.Right, -5f, 0f, 24f, 24f), "icon_level_middle");
        // At 62 wide, chips at 0 and 66 leave a gap of 4 and end at 128.
        Box chip = Ui.box(name, RectTransform.At(Anchor.Left, x, 0f, 62f, 32f), Theme.Toast with { Radius = 16f, BorderWidth = 1.5f },
            Ui.icon("Icon", RectTransform.At(Anchor.Left, 5f, 0f, 25f, 25f), icon), rate);
        chip.IsTarget = false;
        chip.Owner.SetActive(false);
        return chip;
    }
}
