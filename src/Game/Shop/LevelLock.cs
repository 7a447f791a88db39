using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Widgets;

namespace Fernhoof.Shop;

/// <summary>Goods that open at a level of the player: until then their button says so in place of the price.</summary>
internal sealed class LevelLock
{
    private readonly UIInteractableButton m_button;
    private readonly Label m_level;

    public LevelLock(Button buy)
    {
        m_button = Ui.interactable(buy);
        m_level = Ui.bold("OpensAt", RectTransform.Fill(8f, 4f, 8f, 10f), "", 19f, Color.Hex(0x55555E));
        m_level.Owner.SetParent(buy.Owner, keepWorld: false);
    }

    public void setInteractable(bool isInteractable) => m_button.setInteractable(isInteractable);

    /// <returns>Whether the goods are still closed. The price is hidden then, and otherwise left as it is.</returns>
    public bool refresh(ShopRow sold, params ReadOnlySpan<SceneObject> price)
    {
        bool isClosed = sold.userLevel > Math.Max(1, FarmHorseController.getInstance().getUserLevel());
        m_level.Owner.SetActive(isClosed);
        m_button.setInteractable(!isClosed);
        if (!isClosed)
            return false;

        m_level.Text = StringHelper.get("label_unlock_level", sold.userLevel);
        foreach (SceneObject part in price)
            part.SetActive(false);
        return true;
    }
}
