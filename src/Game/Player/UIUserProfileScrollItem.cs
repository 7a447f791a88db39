/*
 * Shows one picture that can be chosen. initialize keeps the picture's name and the callback from
 * Data, and a press calls that callback with the name. The item doesn't mark itself: the list
 * calls setEnableSelect, so that one frame at a time is shown.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Player;

/// <summary>A picture that a player can go by.</summary>
public class UIUserProfileScrollItem : UIScrollItem
{
    internal const float Side = 126f;

    private Image m_icon = null!;

    /// <summary>The frame of the chosen one.</summary>
    private SceneObject m_select = null!;

    private Action<string>? m_cbSelect;
    private string m_profileName = "";

    public override void initialize(UIScrollView scrollView, BaseData? baseData, int itemIndex)
    {
        base.initialize(scrollView, baseData, itemIndex);
        if (baseData is not Data data)
            return;

        (m_profileName, m_cbSelect) = (data.profileName, data.cbSelect);
        Owner.Name = m_profileName;
        // The name is also the key of the sprite.
        m_icon.Sprite = GameResourceHelper.getInstance().getSpriteInAtlas(m_profileName);
    }

    public void onSelect() => m_cbSelect?.Invoke(m_profileName);

    public void setEnableSelect(bool isEnabled) => m_select.SetActive(isEnabled);

    internal static SceneObject build()
    {
        var item = new UIUserProfileScrollItem();
        // Reaches 5 past the slot on all sides, with clear fills, so just the border shows around
        // the picture.
        Box frame = Ui.box("Chosen", RectTransform.Fill(-5f, -5f, -5f, -5f), Theme.CardChosen with { Top = Color.Clear, Bottom = Color.Clear, Shadow = Color.Clear, Border = Theme.Go, BorderWidth = 7f });
        // Lets a press go through to the slot below.
        frame.IsTarget = false;
        item.m_select = frame;
        Box slot = Ui.slot("Picture", new RectTransform { SizeDelta = new(Side) }, null, Theme.Calm, out item.m_icon);
        frame.Owner.SetParent(slot.Owner, keepWorld: false);
        Ui.pressable(slot, item.onSelect);
        return slot.Owner.Add(item).Owner;
    }

    public sealed class Data : BaseData
    {
        public string profileName = "";
        public Action<string> cbSelect = null!;
    }
}
