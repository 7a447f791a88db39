/*
 * Fills one place of the scroll view with either a chest or a faded picture of one. Both
 * initialize and UIBoxScrollView.refresh end in setBox, so a place can be filled and emptied again
 * without being rebuilt.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Farm;

/// <summary>A place for a chest, which may be empty.</summary>
public class UIBoxScrollItem : UIScrollItem
{
    private UIBoxProfile m_box = null!;
    private SceneObject m_empty = null!;

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        // Missing or foreign data counts as an empty place.
        setBox((baseData as Data)?.itemUuid ?? "");
    }

    /// <summary>Shows what lies here now.</summary>
    public void setBox(string uuid)
    {
        // A uuid that the player's items do not know is treated like an empty one, and the place
        // forgets it.
        bool isEmpty = !ItemHelper.instance.isExist(uuid);
        m_empty.SetActive(isEmpty);
        m_box.Owner.SetActive(!isEmpty);
        itemUuid = isEmpty ? "" : uuid;
        if (!isEmpty)
            m_box.initialize(uuid);
    }

    internal static SceneObject build()
    {
        var item = new UIBoxScrollItem
        {
            m_box = UIBoxProfile.build("Box", RectTransform.Fill()),
            m_empty = Ui.box("Empty", RectTransform.Fill(), Theme.Place, Ui.icon("Icon", RectTransform.Fill(22f, 26f, 22f, 30f), "icon_Chest01")).Owner,
        };
        fade(item.m_empty);
        return new SceneObject("Place", new RectTransform { SizeDelta = new(UIBoxProfile.Wide, UIBoxProfile.High) }) { Components = [item], Children = [item.m_empty, item.m_box] };
    }

    private static void fade(SceneObject empty)
    {
        // Relies on the name "Icon" that build gives the child; renaming it there would break this
        // lookup.
        Image ghost = empty.Find("Icon")!.GetComponent<Image>()!;
        (ghost.GrayScale, ghost.Color) = (1f, Color.White.WithAlpha(0.25f));
    }

    public sealed class Data : BaseData
    {
        public string itemUuid = "";
    }
}
