/*
 * Builds the cells in which a growth panel shows its odds, one template for each kind. The three
 * templates create their own component and hand it to one shared builder, which makes the parts
 * and fills the component's fields. Those fields start as null, so they must be set here before
 * initialize runs.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

public abstract partial class UIGrowthProbability
{
    protected const float Wide = 92f;

    /// <summary>All five qualities stand side by side.</summary>
    protected const float QualityWide = 56f;

    protected const float High = 74f;

    [Template("UI/Prefab/UIGrowthGradeProbability")]
    private static SceneObject buildGrade()
    {
        var odds = new UIGrowthGradeProbability();
        SceneObject cell = build(nameof(UIGrowthGradeProbability), odds, "mark_star");
        // Grades alone have this label, so it is added once the shared cell is built.
        odds.m_grade = Ui.bold("Grade", RectTransform.At(Anchor.Top, 0f, -8f, 46f, 30f), "", 22f, Color.Hex(0x9C4A10));
        odds.m_grade.Owner.SetParent(cell, keepWorld: false);
        return cell;
    }

    [Template("UI/Prefab/UIGrowthTrackProbability")]
    private static SceneObject buildTrack() => build(nameof(UIGrowthTrackProbability), new UIGrowthTrackProbability(), null);

    /// <summary>
    /// No icon yet: initialize sets it from the quality's row. Five cells of 56 take 280.
    /// </summary>
    [Template("UI/Prefab/UIGrowthQualityProbability")]
    private static SceneObject buildQuality() => build(nameof(UIGrowthQualityProbability), new UIGrowthQualityProbability(), null, QualityWide);

    private static SceneObject build(string name, UIGrowthProbability odds, string? icon, float wide = Wide)
    {
        odds.m_icon = Ui.icon("Icon", RectTransform.At(Anchor.Top, 0f, 0f, 46f, 46f), icon);
        // A cell narrower than Wide gets smaller type: 17 for a quality at 56, 20 for the others
        // at 92.
        odds.m_probability = Ui.label("Probability", RectTransform.BottomBar(28f), "", wide < Wide ? 17f : 20f, Theme.Ink, Anchor.Center, FontWeight.Black);
        Image better = Ui.icon("Upgrade", RectTransform.At(Anchor.TopRight, 0f, -4f, 26f, 26f), "mark_up");
        better.Color = Theme.Go;
        odds.m_upgrade = better.Owner;
        // Sits on the label, so the number pulses and not the whole cell.
        odds.m_probabilityScaleEffect = odds.m_probability.Owner.Add(new UIPoundingScaleEffect { m_destScale = 1.3f, m_speed = 3f });
        return new SceneObject(name, new RectTransform { SizeDelta = new(wide, High) })
        {
            Components = [odds],
            Children = [odds.m_icon, odds.m_probability, odds.m_upgrade],
        };
    }
}
