using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Names the horse that would do better than the runner, and what keeps it from the start.</summary>
public class UIStrongerHorse : Component
{
    private Image m_horse = null!;
    private Label m_name = null!;
    private Label m_reason = null!;

    /// <param name="horse">The better one.</param>
    /// <param name="race">That it would run.</param>
    /// <param name="isStronger">False where the runner isn't admitted: then it may be the weaker one, and only its name is told.</param>
    public void show(LocalMyHorse horse, RaceRow race, bool isStronger)
    {
        m_horse.Sprite = GameResourceHelper.getInstance().getItemSprite(horse.id);
        m_name.Text = isStronger ? StringHelper.get("race_stronger", horse.name) : horse.name;
        m_reason.Text = StringHelper.get(findReason(horse, race));
    }

    internal static SceneObject build(RectTransform rect, out UIStrongerHorse notice)
    {
        notice = new UIStrongerHorse
        {
            m_horse = Ui.icon("Horse", RectTransform.At(Anchor.Left, 16f, 0f, 50f, 50f), null),
            m_name = Ui.label("Name", RectTransform.TopBar(26f, 82f, 16f, 4f), "", 20f, Theme.Ink, Anchor.Left, FontWeight.Black),
            m_reason = Ui.label("Reason", RectTransform.BottomBar(24f, 82f, 16f, 5f), "", 18f, Theme.Ink, Anchor.Left, FontWeight.Medium),
        };
        notice.m_name.HasMarkup = false;
        return Ui.box("Stronger", rect, Theme.Bubble, notice.m_horse, notice.m_name, notice.m_reason).Owner.Add(notice).Owner;
    }

    private static string findReason(LocalMyHorse horse, RaceRow race) => horse.itemEvent switch
    {
        eItemEvent.Disease => "horse_state_disease",
        eItemEvent.RaceInjury or eItemEvent.SelfPlayInjury => "horse_state_injury",
        eItemEvent.Training => "horse_state_training",
        eItemEvent.TrainingDone => "horse_state_training_end",
        eItemEvent.Pragnant => "horse_state_pregnant",
        eItemEvent.PragnantDone => "horse_state_pregnant_end",
        eItemEvent.GrowUp => "horse_state_care",
        eItemEvent.Child => "horse_state_care_end",
        eItemEvent.Rent => "horse_state_rent",
        _ => WinChances.needsFeed(RaceSetup.findStat(horse, race), race.trackLength) ? "race_stronger_tired" : "race_stronger_free",
    };
}
