/*
 * Shows a card with the player's first grown horse during a tutorial. The build method creates the
 * widgets and stores them in the component's fields; OnStart then calls setInfo once, which picks
 * the horse and fills them. Without a horse house or a grown horse the whole card is switched off.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Horses;

/// <summary>The player's first horse, with everything that a stable says of it.</summary>
public class UIExTutorial200 : UIExTutorial
{
    private Image m_horseIcon = null!;
    private Image m_gender = null!;
    private Label m_name = null!;
    private UIHorseLevelExp m_conditionGauge = null!;
    private UIPotential m_potential = null!;
    private UIHorseGrade m_grade = null!;
    private UIHorseQuality m_quality = null!;

    protected override void OnStart() => setInfo();

    private void setInfo()
    {
        // Takes the first grown horse in the order of the items; those of the shop are left out.
        LocalMyHorse? horse = ItemHelper.instance.findBuildingByType(eFarmHouse.HorseHouse) is null
            ? null
            : ItemHelper.instance.getMyHorseAllByBio(eHorseBio.Adult).FirstOrDefault();
        // Owner is the root that build returns, so this hides the card with everything in it.
        Owner.SetActive(horse is not null);
        if (horse is null)
            return;

        GameResourceHelper resources = GameResourceHelper.getInstance();
        // For another gender the sign keeps the empty picture it was built with.
        if (horse.gender is eGender.Male or eGender.Female)
            m_gender.Sprite = resources.getSprite(horse.gender);
        if (GameTableHelper.instance.getRow<ItemRow>(eTable.Item, horse.id) is { } row)
            m_horseIcon.Sprite = resources.getSprite(row.iconSpriteId);
        // The cast drops the fraction: a condition of 72.9 is shown as 72 out of 100.
        m_conditionGauge.setImmediately((long)horse.condition, 100);
        m_potential.setPotential(horse);
        m_grade.initialize(horse.grade);
        m_quality.setQuality(horse.quality);
        m_name.Text = horse.name;
    }

    [Template("UI/Prefab/UIExTutorial200")]
    private static SceneObject build()
    {
        // The fields are assigned inside the arguments below, so they are filled before the
        // component joins the root and OnStart can use them.
        var card = new UIExTutorial200 { setParentOption = SetParentOption.notFullAndReset() };
        Box tree = Ui.card("Horse", new RectTransform { SizeDelta = new(430f, 190f), AnchoredPosition = new(60f, 60f) },
            card.m_horseIcon = Ui.icon("Icon", RectTransform.At(Anchor.Left, 18f, 0f, 130f, 130f), null),
            card.m_quality = Ui.quality("Quality", RectTransform.At(Anchor.TopRight, -16f, -14f, 50f, 50f)),
            card.m_gender = Ui.gender(RectTransform.At(Anchor.TopLeft, 164f, -18f, 34f, 34f)),
            card.m_name = Ui.label("Name", RectTransform.At(Anchor.TopLeft, 206f, -16f, 150f, 38f), "", 26f, Theme.Ink, Anchor.Left, FontWeight.Black),
            card.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.TopLeft, 164f, -58f, 220f, 32f)),
            card.m_potential = Ui.potential("Potential", RectTransform.At(Anchor.TopLeft, 164f, -96f, 150f, 30f)),
            card.m_conditionGauge = Ui.conditionBar("Condition", RectTransform.At(Anchor.BottomLeft, 164f, 18f, 240f, 36f)));
        return Ui.group("UIExTutorial200", new RectTransform { SizeDelta = default }, tree).Add(card);
    }
}
