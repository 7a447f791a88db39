/*
 * Shows one card, turns it on a tap and then offers Ok. initialize spawns the card and leaves the
 * tap area on; onTap opens the card, whose callbacks bring up the Ok button and the count. The
 * active flags of tap area and Ok button are the state that back reads.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Items;

/// <summary>One card for the player to turn.</summary>
public partial class UIOpenItemWindow : UIGameWindow
{
    private SceneObject m_cardParent = null!;
    private SceneObject m_tapObject = null!;
    private SceneObject m_okObject = null!;
    private Label m_openItemCount = null!;
    private SceneObject m_openItemCountObject = null!;
    private UICard? m_card;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is UIOpenItemWindowData item)
            loadCard(item.cardData);
        m_tapObject.SetActive(true);
        m_okObject.SetActive(false);
        m_openItemCountObject.SetActive(false);
    }

    public void onTap()
    {
        // Goes off first, so that a second tap or back can't open the card again.
        m_tapObject.SetActive(false);
        openCard();
    }

    /// <summary>Turns the card first.</summary>
    public override void back()
    {
        if (m_tapObject.ActiveSelf)
            onTap();
        else if (m_okObject.ActiveSelf)
            onClose();
    }

    private void loadCard(UICard.Data data)
    {
        m_card = GameResourceHelper.spawn<UICard>(eResource.UICard);
        if (m_card is null)
            return;

        UIHelper.setParent(m_cardParent, m_card.Owner, SetParentOption.fullAndReset());
        m_card.initialize(data);
    }

    private void openCard()
    {
        GameSoundHelper.post(eSfxId.SF_Card_open);
        // Without a card no callback would come, so Ok appears at once and the window can still be
        // closed.
        if (m_card is { } card)
            card.open(() => m_okObject.SetActive(true), data => UICard.showCount(data, m_openItemCountObject, m_openItemCount));
        else
            m_okObject.SetActive(true);
    }
}
