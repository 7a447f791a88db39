/*
 * Shows one of the player's stallions with his level and buttons for profile and choice.
 * initialize takes the horse from OwnData and keeps it in m_horse, which onProfile and onSelect
 * use; while it is null both do nothing. setInUse shuts both buttons and changes the text for the
 * horse now in use.
 */
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>A stallion of the player's. The one that the player goes about with has no time.</summary>
public class UIStudOwnScrollItem : UIStudScrollItem
{
    private Label m_level = null!;
    private UIInteractableButton m_profileButton = null!;
    private UIInteractableButton m_selectButton = null!;
    private Label m_selectText = null!;

    internal static SceneObject build()
    {
        var item = new UIStudOwnScrollItem();
        Button profile = Ui.iconButton("Profile", RectTransform.At(Anchor.Right, -204f, 0f, 62f, 60f), "mark_search", item.onProfile, eButtonLook.Calm, tip: "hint_look_horse");
        FaceButton select = Ui.button("Select", RectTransform.At(Anchor.Right, -18f, 0f, 176f, 62f), StringHelper.get("stud_select"), item.onSelect);
        item.m_profileButton = Ui.interactable(profile);
        // One button under two names: setInUse here and setActive of the base both switch it, so
        // the later call wins.
        item.m_selectButton = item.m_button = Ui.interactable(select);
        item.m_selectText = select.text;
        return row(item, item.m_level = Ui.label("Level", RectTransform.At(Anchor.Right, -290f, 0f, 110f, 40f), "", 21f, Theme.InkSoft, Anchor.Right), profile, select);
    }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // The pattern also demands a horse, so data without one fills nothing.
        if (baseData is not OwnData { horse: { } horse } data)
            return;

        m_horse = horse;
        setName(horse.name);
        setGrade(horse.grade);
        m_level.Text = StringHelper.levelToStr(horse.levelExp.level);
        m_portrait.show(horse.uuid, eProfileMode.Mate);
        setInUse(data.inUse);
    }

    public void setInUse(bool inUse)
    {
        m_profileButton.setInteractable(!inUse);
        m_selectButton.setInteractable(!inUse);
        m_selectText.Text = StringHelper.get(inUse ? "stud_in_use" : "stud_select");
    }

    public override void onProfile()
    {
        if (m_horse is not null)
            openHorseProfileWindow(m_horse);
    }

    public override void onSelect()
    {
        // The last value is the id of a hire offer; an own stallion has none, hence 0.
        if (m_horse is not null)
            m_selectCallback?.Invoke(m_horse, eStudHorse.Own, 0);
    }

    public sealed class OwnData : Data
    {
        public LocalMyHorse? horse;
        public bool inUse;
    }
}
