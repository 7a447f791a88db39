/*
 * Builds the horse card and fills the fields that initialize writes to later. It first makes the
 * component, lets buildHorse create the page of the horse, and sets the reward page to the right
 * of it in one long strip. A PagedView then moves that strip behind a masked view, and the scroll
 * view component gets the PagedView to steer. The order counts: the strip must exist before the
 * scroll view is built, because that looks for the reward inside it.
 */
using Fernhoof.Horses;
using Fernhoof.Player;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

public partial class UIHorseProfileResult
{
    /// <summary>
    /// Card, page and comparison box share this width. PagedView moves by its own width, so the
    /// rect given to build must be this wide too, or the pages stop off their edges.
    /// </summary>
    internal const float Width = 566f;

    /// <summary>The way to the next talent, and what stands there when the horse has all of them.</summary>
    internal SceneObject m_talent = null!;
    internal SceneObject m_talentMax = null!;

    /// <summary>The card with its two pages.</summary>
    internal static UIHorseProfileResult build(RectTransform rect, UITop top)
    {
        var profile = new UIHorseProfileResult();
        // The place in this strip is the page number: the reward is page 1, from 566 to 1132, and
        // the scroll view turns to it by that number.
        var pages = new PagedView { m_content = Ui.group("Pages", RectTransform.LeftBar(Width * 2f), page(0, profile.buildHorse()), page(1, UIRaceResultAdsReward.build(top))) };
        profile.m_scrollView = UIHorseProfileResultScrollView.build(pages);
        // Something unseen to take hold of, wherever the page is empty.
        SceneObject view = new("View", RectTransform.Fill()) { Components = [pages, new Image { Color = Color.Clear }, new RectMask()], Children = [pages.m_content] };
        return Ui.box("Profile", rect, Theme.Window, view, profile.m_scrollView).Owner.Add(profile);
    }

    private static SceneObject page(int index, SceneObject content) =>
        Ui.group($"Page{index + 1}", RectTransform.LeftBar(Width, left: index * Width), content);

    private SceneObject buildHorse()
    {
        m_imgHorse = Ui.icon("Horse", RectTransform.Fill(8f, 8f, 8f, 8f), null);
        m_quality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, 12f, 12f, 54f, 54f));
        m_txtName = Ui.label("Name", RectTransform.At(Anchor.TopLeft, 222f, -18f, 318f, 36f), "", 27f, Theme.Ink, Anchor.Left, FontWeight.Black);
        // A name is shown as it is written, so signs in it are not read as markup.
        m_txtName.HasMarkup = false;
        m_gender = Ui.gender(RectTransform.At(Anchor.TopLeft, 186f, -20f, 32f, 32f));
        m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 190f, -58f, 180f, 26f));
        m_preference = Ui.preference("Preference", RectTransform.At(Anchor.TopLeft, 190f, -92f, 260f, 30f));
        UIGauge condition = Ui.valueGauge("Gauge", RectTransform.Fill(136f, 3f, 0f, 3f), Theme.Go, UIGauge.eValueDisplay.Percentage);
        condition.m_isCondition = true;
        UIGauge talent = Ui.valueGauge("Gauge", RectTransform.Fill(136f, 3f, 0f, 3f), Theme.Magic, UIGauge.eValueDisplay.Percentage);
        SceneObject conditionRow = bar("Condition", -136f, "race_condition", condition), talentRow = bar("Talent", -174f, "race_next_talent", talent);
        // The gauge only draws; this component on the row is what initialize hands the values to.
        m_conditionBar = conditionRow.Add(new UIHorseLevelExp { m_exp = [condition], m_aniTime = 1.6f });
        m_potentialBar = talentRow.Add(new UIHorseLevelExp { m_exp = [talent], m_aniTime = 1.6f });
        m_talent = talentRow;
        m_talentMax = Ui.label("TalentMax", RectTransform.At(Anchor.TopLeft, 190f, -174f, 352f, 32f), "", 18f, Theme.Magic, Anchor.Left, FontWeight.Black);
        // It lies in the same place as the talent row, so only one of the two may be active. The
        // row is seen until the window's setPotentialMax decides.
        m_talentMax.SetActive(false);
        m_potential = Ui.potential("Potential", RectTransform.At(Anchor.BottomLeft, 190f, 14f, 150f, 34f));
        return Ui.group("Horse", RectTransform.Fill(),
            Ui.box("Frame", RectTransform.At(Anchor.Left, 20f, 6f, 152f, 170f), Theme.well(Theme.Calm), m_imgHorse, m_quality),
            m_txtName, m_gender, m_grade, m_preference, conditionRow, talentRow, m_talentMax, m_potential);
    }

    /// <summary>
    /// The caption ends at 130 and the gauges start at 136, which leaves a gap of 6.
    /// </summary>
    private static SceneObject bar(string name, float y, string code, UIGauge gauge) =>
        Ui.group(name, RectTransform.At(Anchor.TopLeft, 190f, y, 352f, 32f),
            Ui.label("Caption", RectTransform.At(Anchor.Left, 0f, 0f, 130f, 30f), StringHelper.get(code), 18f, Theme.InkSoft, Anchor.Left), gauge);
}
