using System.Numerics;

namespace Fernhoof.Widgets;

/// <summary>An item and how many of it the player got, rising from where they came from.</summary>
public partial class UIGetUpItemEventObject : PoolObject
{
    private Image m_icon = null!;
    private Label m_count = null!;

    /// <param name="position">In the world of the interface.</param>
    /// <param name="itemId">Row of the item table.</param>
    /// <param name="itemCount">How many.</param>
    public static UIGetUpItemEventObject? create(Vector3 position, int itemId, int itemCount)
    {
        if (GameResourceHelper.spawn<UIGetUpItemEventObject>(eResource.UIGetUpItemEventObject) is not { } shown)
            return null;

        UIHelper.setParent(UIHelper.instance.mainSafeAreaTopMiddle, shown, SetParentOption.notFullAndReset());
        shown.Transform.Position = position;
        shown.initialize(itemId, itemCount);
        return shown;
    }

    public void initialize(int itemId, int itemCount)
    {
        m_icon.Sprite = GameResourceHelper.getInstance().getItemSprite(itemId);
        m_count.Text = StringHelper.toCount(itemCount, isDigit: true);
    }

    public void onEndAnimationEvent() => Dispose();
}
