/*
 * Fills the selling box with the horse's portrait, name, mating chance, grade and quality, looked
 * up by uuid once the base class has taken the data.
 */
namespace Fernhoof;

/// <summary>A horse that may leave the farm: the player sees once more whom it is about.</summary>
public partial class UIGameMsgBoxSellHorse : UIMsgBox
{
    private Image m_portrait = null!;
    private Label m_name = null!;
    private Label m_mateChance = null!;
    private UIHorseGrade m_horseGrade = null!;
    private UIHorseQuality m_horseQuality = null!;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIMsgBoxData box)
            return;

        // An empty body is hidden, not left as a blank paragraph.
        txtBody?.Owner.SetActive(box.body.Length > 0);
        // Without a matching horse the fields keep what the layout gave them.
        if (ItemHelper.instance.findSelectHorseByUuid(uuid) is not { } horse)
            return;

        m_portrait.Sprite = GameResourceHelper.getInstance().getMyHorseIcon(horse.kindId);
        m_name.Text = horse.name;
        m_mateChance.Text = FormattableString.Invariant($"{horse.mateChance}");
        m_horseGrade.initialize(horse.grade);
        m_horseQuality.setQuality(horse.quality);
    }
}
