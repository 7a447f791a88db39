/*
 * Fills the controls made by build and leads the player on to naming. initialize looks the horse
 * up, shows its values and compares it with the other adults; when the opening animation has
 * ended, the naming window may follow. The uuid, the profile mode and m_isNamed are kept by
 * initialize for these later steps, and OnDestroyed uses the mode to delete the matching cut
 * scene.
 */
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>Introduces a new horse, and asks for its name unless the player was asked when it was a foal.</summary>
public partial class UIHorseCreateWindow : UIGameWindow
{
    private Label m_horseName = null!;
    private UIPreference m_preference = null!;
    private UIHorseGrade m_horseGrade = null!;
    private Label m_trackName = null!;
    private UIHorsePortrait m_horseIcon = null!;
    private Image m_horseGender = null!;
    private Image m_trackIcon = null!;
    private UIBarManager m_barAbility = null!;
    private UIPotential m_potential = null!;
    private UIHorseQuality m_horseQuality = null!;
    private UIMateChance m_mateChance = null!;
    private Label m_totalStat = null!;
    private Label m_standing = null!;
    private SceneObject m_best = null!;
    private string m_horseUuid = "";
    private eProfileMode m_profileMode;
    private bool m_isNamed;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIHorseCreateWindowData created)
            return;

        // While it queued the player may have made room for another one.
        if (ItemHelper.instance.findSelectHorseByUuid(created.horseUuid) is not { } horse)
        {
            onClose();
            return;
        }

        m_horseUuid = horse.uuid;
        m_profileMode = created.profileMode;
        m_isNamed = created.isNamed;
        m_horseIcon.show(horse.uuid, m_profileMode);
        m_horseName.Text = horse.name;
        m_horseGender.Sprite = GameResourceHelper.getInstance().getSprite(horse.gender);
        m_preference.initialize(horse.stat.prefer);
        m_horseGrade.initialize(horse.grade);
        m_trackIcon.Sprite = GameResourceHelper.getInstance().getSprite(horse.preferTrack);
        m_trackName.Text = StringHelper.get(horse.preferTrack);
        m_barAbility.SetValueAll(horse.uuid, eStatViewType.NoItem, 0, 0, null);
        m_potential.setPotential(horse);
        m_horseQuality.setQuality(horse.quality);
        m_mateChance.setMateChance(horse);
        setTotalStat(horse);
        setStanding(horse);
    }

    public override void onAnimationOpenEndEvent()
    {
        base.onAnimationOpenEndEvent();
        // The flag comes with the window data; the horse's present name says nothing about whether
        // the player was asked.
        if (m_isNamed)
            return;

        GameUIHelper.getInstance().openHorseNamingWindow(m_horseUuid, m_horseName.Text ?? "", name =>
        {
            // The naming window can outlast this one, so the label is touched only while it still
            // exists.
            if (this.IsAlive())
                m_horseName.Text = name;
        });
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Tested first, because the helper may be gone before the window is.
        if (!GameCutSceneHelper.isNullInstance())
            GameCutSceneHelper.getInstance().deleteCutSceneManually(m_profileMode);
    }

    private void setTotalStat(LocalMyHorse horse)
    {
        // Puts the current total before the slash in the label's own style, and the ceiling after
        // it, white and smaller: 310 of 450 reads 310/450, with the 450 in size 18.
        m_totalStat.Text = string.Create(CultureInfo.InvariantCulture, $"{HorseStats.getCurrent(horse).totalStat}/<color=white><size=18>{HorseStats.getCeiling(horse).totalStat}</size></color>");
    }

    /// <summary>What the player wants to know first: is it better than the best he had?</summary>
    private void setStanding(LocalMyHorse horse)
    {
        // The new horse can already be among the adults, so it is left out; compared with itself
        // it could never be better. Without another adult MaxBy gives null, and both lines at the
        // bottom stay hidden.
        LocalMyHorse? best = ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult)
            .Where(other => other.uuid != horse.uuid)
            .MaxBy(static other => HorseStats.getCeiling(other).totalStat);
        // Compares ceilings, not current totals, and strictly: against a best of 450, a horse with
        // 451 gets the star line, while one with 450 gets the line that names the other horse.
        bool isBest = best is not null && HorseStats.getCeiling(horse).totalStat > HorseStats.getCeiling(best).totalStat;
        m_best.SetActive(isBest);
        m_standing.Owner.SetActive(best is not null && !isBest);
        if (best is not null)
            m_standing.Text = StringHelper.get("horse_best_other", best.name, StringHelper.toAbilitySum(best));
    }
}
