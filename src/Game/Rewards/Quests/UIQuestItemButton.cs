/*
 * Shows the first item of a reward bundle as a picture with a count, and lets its owner set the
 * ground colour and whether it can be pressed.
 */
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>An item that can be taken from here.</summary>
public class UIQuestItemButton : Component
{
    public Image m_bg = null!;
    public Image m_icon = null!;
    public Label m_count = null!;

    public Color bgColor { set => m_bg.Color = value; }

    /// <summary>
    /// Needs a Button on the same object.
    /// </summary>
    public bool isInteractable { set => GetComponent<Button>()!.Interactable = value; }

    public SceneObject icon => m_icon.Owner;

    public void initialize(int bundleId) => GameTableHelper.instance.findBundleFirstItem(bundleId, (row, count) =>
    {
        // Without an item row the picture is cleared, so an earlier one does not stay.
        m_icon.Sprite = row is null ? null : GameResourceHelper.getInstance().getSprite(row.iconSpriteId);
        m_count.Text = StringHelper.toCount(count, isDigit: true);
    });
}
