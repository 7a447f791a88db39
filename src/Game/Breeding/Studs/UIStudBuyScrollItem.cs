using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>A stud for hire, and his fee.</summary>
public class UIStudBuyScrollItem : UIStudScrollItem
{
    private Image m_costIcon = null!;
    private Label m_costValue = null!;
    private int m_matingHorseId;

    private MatingHorseRow? offer => GameTableHelper.instance.getRow<MatingHorseRow>(eTable.MatingHorse, m_matingHorseId);

    internal static SceneObject build()
    {
        var item = new UIStudBuyScrollItem();
        FaceButton hire = Ui.priceButton("Hire", RectTransform.At(Anchor.Right, -18f, 0f, 190f, 62f), "Gold", "", item.onSelect);
        item.m_costIcon = hire.icon;
        item.m_costValue = hire.text;
        item.m_button = Ui.interactable(hire);
        return row(item, Ui.iconButton("Profile", RectTransform.At(Anchor.Right, -218f, 0f, 62f, 60f), "mark_search", item.onProfile, eButtonLook.Calm, tip: "hint_look_horse"), hire);
    }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        m_matingHorseId = (baseData as BuyData)?.matingHorseId ?? 0;
        if (offer is not { } stud)
            return;

        setName(stud.studName);
        setGrade(stud.grade);
        m_costIcon.Sprite = GameResourceHelper.getInstance().getSprite(stud.buyType);
        m_costValue.Text = StringHelper.getCommaInt(stud.buyValue);
        m_portrait.show(createLocalHorse()!.id);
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
        if (createLocalHorse() is { } stud)
            m_selectCallback?.Invoke(stud, eStudHorse.Buy, m_matingHorseId);
    }

    public sealed class BuyData : Data
    {
        public int matingHorseId;
    }
}
