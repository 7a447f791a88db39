/*
 * Holds what both kinds of stud row have in common: the left part of the layout, the callback and
 * the way to the profile window. A subclass builds its object through row, which sets the shared
 * widgets, then fills them in its initialize after the base has taken the callback. A click on the
 * row counts as onSelect, which the subclasses override to pass the horse to the callback.
 */
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Widgets;

namespace Fernhoof.Breeding;

/// <summary>One stallion of a list of studs.</summary>
public abstract class UIStudScrollItem : UIScrollItem
{
    public UIHorsePortrait m_portrait = null!;
    public Label m_name = null!;
    public UIHorseGrade m_grade = null!;
    public UIInteractableButton m_button = null!;

    protected Action<LocalMyHorse, eStudHorse, int>? m_selectCallback;

    public LocalMyHorse? m_horse { get; protected set; }

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Null for data of another type, and choosing then does nothing.
        m_selectCallback = (baseData as Data)?.selectCallback;
    }

    public override void onClick() => onSelect();

    /// <summary>Tells all about him.</summary>
    public virtual void onProfile()
    {
    }

    public virtual void onSelect()
    {
    }

    public void setName(string name) => m_name.Text = name;

    public void setName(int stringId) => m_name.Text = StringHelper.get(stringId);

    public void setGrade(eHorseGrade grade) => m_grade.initialize(grade);

    /// <summary>
    /// Switches only the button; the row stays visible.
    /// </summary>
    public void setActive(bool isActive) => m_button.setInteractable(isActive);

    /// <summary>Any horse can be looked at, before anything is paid for it.</summary>
    protected static void openHorseProfileWindow(LocalMyHorse horse)
    {
        ItemHelper possessions = ItemHelper.instance;
        // The profile window gets only a uuid, so a horse that ItemHelper does not have is lent to
        // it as guest before the window opens, and taken back when the window is destroyed.
        if (!possessions.isExist(horse.uuid))
            possessions.guest = horse;
        GameUIHelper.getInstance().openGameWindow<UIWindow>(new UIHorseProfileWindowData
        {
            resourceId = eResource.UIHorseProfileWindow,
            posLayer = eUIPos.MiddleTop,
            horse_uuid = horse.uuid,
            isActiveHelpButton = false,
            isActiveNamingButton = false,
            isInactiveCurrent = false,
            destroyCallback = () => possessions.guest = null,
        });
    }

    /// <summary>Picture, name and grade, and what a list adds at the right.</summary>
    protected static SceneObject row(UIStudScrollItem item, params IEnumerable<SceneObject> more)
    {
        Box row = Ui.box("Stud", new RectTransform { SizeDelta = new(0f, 104f) }, Theme.Row,
        [
            item.m_portrait = Ui.portrait("Picture", RectTransform.LeftBar(124f, 4f, 4f, 6f)),
            item.m_name = Ui.label("Name", RectTransform.At(Anchor.TopLeft, 142f, -14f, 250f, 36f), "", 24f, Theme.Ink, Anchor.Left, FontWeight.Black),
            item.m_grade = Ui.horseGrade("Grade", RectTransform.At(Anchor.BottomLeft, 142f, 18f, 190f, 26f)),
            .. more,
        ]);
        // Names are shown as plain text, so markup inside one has no effect.
        item.m_name.HasMarkup = false;
        row.Owner.Add(item);
        return row.Owner;
    }

    public class Data : BaseData
    {
        public Action<LocalMyHorse, eStudHorse, int>? selectCallback;
    }
}
