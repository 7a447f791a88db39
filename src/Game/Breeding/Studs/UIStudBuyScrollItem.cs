/*
 * Shows one stud from a MatingHorse row and hands him on when chosen. initialize stores the row's
 * id, fills name, grade, fee and portrait, and shows the breeding cost only if there is a mare.
 * The horse object is made from the row by createLocalHorse at first need and kept in m_horse, so
 * portrait, profile and choice share it.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>A stud for hire: his fee, and what the breeding costs beside it.</summary>
public class UIStudBuyScrollItem : UIStudScrollItem
{
    private Image m_costIcon = null!;
    private Label m_costValue = null!;
    private SceneObject m_breeding = null!;
    private Label m_breedingCost = null!;
    private int m_matingHorseId;

    /// <summary>
    /// Looked up on each use from m_matingHorseId; null if the table gives no such row.
    /// </summary>
    private MatingHorseRow? offer => GameTableHelper.instance.getRow<MatingHorseRow>(eTable.MatingHorse, m_matingHorseId);

    internal static SceneObject build()
    {
        var item = new UIStudBuyScrollItem();
        FaceButton hire = Ui.priceButton("Hire", RectTransform.At(Anchor.Right, -18f, 0f, 190f, 62f), "Gold", "", item.onSelect);
        // The button's own icon and text are kept, as initialize replaces the currency and the
        // empty price.
        item.m_costIcon = hire.icon;
        item.m_costValue = hire.text;
        item.m_button = Ui.interactable(hire);
        item.m_breeding = Ui.group("Breeding", RectTransform.At(Anchor.BottomRight, -290f, 14f, 200f, 32f),
            item.m_breedingCost = Ui.label("Cost", RectTransform.Fill(0f, 0f, 30f), "", 18f, Theme.InkSoft, Anchor.Right),
            Ui.icon("Gold", RectTransform.At(Anchor.Right, 0f, 0f, 26f, 26f), "Gold"));
        return row(item, item.m_breeding, Ui.iconButton("Profile", RectTransform.At(Anchor.Right, -218f, 0f, 62f, 60f), "mark_search", item.onProfile, eButtonLook.Calm, tip: "hint_look_horse"), hire);
    }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Set before offer is read, which depends on it; data of another type gives 0.
        m_matingHorseId = (baseData as BuyData)?.matingHorseId ?? 0;
        if (offer is not { } stud)
            return;

        setName(stud.studName);
        setGrade(stud.grade);
        m_costIcon.Sprite = GameResourceHelper.getInstance().getSprite(stud.buyType);
        m_costValue.Text = StringHelper.getCommaInt(stud.buyValue);
        // Not null here, since offer was just found.
        LocalMyHorse horse = createLocalHorse()!;
        m_portrait.show(horse.id);
        LocalMyHorse? mare = (baseData as BuyData)?.mare;
        m_breeding.SetActive(mare is not null);
        if (mare is not null)
            setBreedingCost(mare, horse);
    }

    /// <summary>He is the same each time he is chosen.</summary>
    public LocalMyHorse? createLocalHorse() => m_horse ??= offer?.createHorse();

    public override void onProfile()
    {
        if (createLocalHorse() is { } stud)
            openHorseProfileWindow(stud);
    }

    public override void onSelect()
    {
        // The row's id goes along so that the receiver can tell which offer was taken.
        if (createLocalHorse() is { } stud)
            m_selectCallback?.Invoke(stud, eStudHorse.Buy, m_matingHorseId);
    }

    private void setBreedingCost(LocalMyHorse mare, LocalMyHorse stud)
    {
        // He is passed as Own with id 0, though he is for hire, so no offer enters this sum; his
        // fee stands on the button. The second out value is not shown.
        GameServer.calcMatingCost(mare, stud, eStudHorse.Own, 0, out int gold, out _);
        m_breedingCost.Text = StringHelper.get("stud_breeding", gold);
    }

    public sealed class BuyData : Data
    {
        public LocalMyHorse? mare;
        public int matingHorseId;
    }
}
