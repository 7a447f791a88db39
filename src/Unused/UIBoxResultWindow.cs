/*
 * Plays the opening of a chest as a short sequence of coroutines and touches. initialize starts
 * coSend, which asks the server; the answer comes back through recvMessage to messageGetBoxItems,
 * which keeps the items and starts coOpenChest. From then on m_index marks the item on view, and
 * onClickBox moves it on until the last item, when openFinal lays out the row and m_isFinal turns
 * the next touch into the way out. setTouchable locks the chest while a stage is not ready for
 * touches, and the back key obeys the same lock.
 */
using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Missions;
using Fernhoof.Scenery;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

/// <summary>A chest that throws out one thing at a touch. When it is empty, all of them lie in a row; the next touch leaves.</summary>
public partial class UIBoxResultWindow : UIGameWindow
{
    private const float ChestDelay = 0.5f;
    private const float FinalDelay = 0.2f;

    private readonly List<UIItemProfile> m_flying = [];
    private Label m_lastCount = null!;
    private UIChestPicture m_chest = null!;
    private SceneObject m_content = null!;
    private SceneObject m_cards = null!;
    private SceneObject m_final = null!;
    private UIItemProfile m_card = null!;

    /// <summary>Where a card begins its flight, and where it ends.</summary>
    private SceneObject[] m_path = [];

    private Button m_boxButton = null!;
    private SceneObject m_hint = null!;
    private List<ProtocolGetBoxItem.Data> m_boxItems = [];
    private BoxModel? m_boxModel;
    private int m_itemId;
    private int m_index;
    private bool m_isFinal;

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        m_card.Owner.SetActive(false);
        setTouchable(false);
        if (data is not UIBoxResultWindowData box)
            return;

        (itemUuid, m_itemId) = (box.itemUuid, box.itemId);
        // Starts last, since coSend reads itemUuid, which is set just above.
        StartRoutine(coSend(box));
    }

    public override void recvMessage(object message, object? data) => advanceMessage(message, data);

    /// <summary>The back key touches the chest.</summary>
    public override void back()
    {
        if (m_boxButton.Interactable)
            onClickBox();
    }

    /// <summary>
    /// With three items the first is thrown without a touch. Touches one and two throw the items at
    /// index 1 and 2, the third opens the row, and the fourth closes the window.
    /// </summary>
    public void onClickBox()
    {
        if (m_isFinal)
        {
            onClose();
            GameUIHelper.getInstance().sendMessageUIAll(eMessageUI.Refresh, 0);
            return;
        }

        // Clears the card on view and those in m_flying before the next one is thrown or the row
        // is laid out.
        putCardsAway();
        if (m_index == m_boxItems.Count - 1)
        {
            openFinal();
            return;
        }

        m_index++;
        throwCard();
        m_boxModel.OrNull()?.reOpen();
    }

    public override void Dispose(bool disposing)
    {
        if (disposing)
            m_chest.clear();
        base.Dispose(disposing);
    }

    /// <summary>
    /// Takes the first list that has something in it. An empty one leaves m_boxItems empty, which
    /// coSend reads as a refusal.
    /// </summary>
    protected override void messageGetBoxItems(object? data)
    {
        // Another chest's content, while this one is on view.
        if (m_boxItems.Count > 0 || data is not List<ProtocolGetBoxItem.Data> { Count: > 0 } items)
            return;

        m_boxItems = items;
        showLeft(items.Count);
        StartRoutine(coOpenChest());
    }

    protected override void eventNone(object? obj) => onClose();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The counterpart of the message in coSend, which turns the front camera on.
        GameMsgHelper.post(new setFrontCameraEnable(false));
    }

    private IEnumerator coSend(UIBoxResultWindowData box)
    {
        yield return null;
        GameMsgHelper.post(new setFrontCameraEnable(true));
        GameServer server = GameServer.getInstance();
        // The count is checked right after this call, so the answer must have passed through
        // messageGetBoxItems before it returns.
        server.requestGetBoxItem(itemUuid, box.eOpenType, box.cbReturnItemEvent);
        // Refused: the player was told why, and there is nothing to see here.
        if (m_boxItems.Count == 0)
            onClose();
        else
            server.requestProgressMission(eMission.OpenBox, 0, 0, isShowToast: true);
    }

    private IEnumerator coOpenChest()
    {
        yield return Wait.Seconds(ChestDelay);
        m_boxModel = m_chest.showBox(m_itemId);
        // With a model the first card waits for the callback of startOpen; without one it is
        // thrown at once, so the chest still becomes touchable.
        if (m_boxModel is { } box)
            box.startOpen((_, _) => showFirstItem());
        else
            showFirstItem();
    }

    private void showFirstItem()
    {
        throwCard();
        setTouchable(true);
    }

    private void throwCard()
    {
        ProtocolGetBoxItem.Data thrown = m_boxItems[m_index];
        // With three items the label goes from 3 on arrival to 2, 1 and 0. It is set before the
        // card is spawned, so it is right even when no card can be had.
        showLeft(m_boxItems.Count - m_index - 1);
        if (GameResourceHelper.spawn<UIItemProfile>(eResource.UIItemProfileCard) is not { } card)
            return;

        UIHelper.setParent(m_cards, card.Owner, SetParentOption.notFullAndReset());
        m_flying.Add(card);
        // The count is captured here because the callback hands back just the uuid.
        card.initializeCardTest(thrown.itemUuid, thrown.itemCount, m_path, (_, uuid) => showCard((string)uuid!, thrown.itemCount));
    }

    /// <summary>A card has arrived.</summary>
    private void showCard(string uuid, int count)
    {
        m_card.Owner.SetActive(true);
        m_card.setCardInfo(uuid, count);
        m_card.Transform.LocalScale = new(0.9f);
        m_card.Animate().Unscaled().ScaleTo(1f, 0.25f, Ease.BackOut);
    }

    private void putCardsAway()
    {
        m_card.Owner.SetActive(false);
        foreach (UIItemProfile card in m_flying)
            Disposable.destroy(card);
        m_flying.Clear();
    }

    private void openFinal()
    {
        m_isFinal = true;
        setTouchable(false);
        m_content.SetActive(false);
        // Dispose clears the chest again later, so clear has to bear being called twice.
        m_chest.clear();
        StartRoutine(coFinal());
    }

    private IEnumerator coFinal()
    {
        foreach (ProtocolGetBoxItem.Data item in m_boxItems)
        {
            // The wait comes before the card, so five items take about a second to appear. An item
            // without a card is passed over, and the chest is touchable again after the last.
            yield return Wait.Seconds(FinalDelay);
            if (GameResourceHelper.spawn<UIItemProfile>(eResource.UIItemProfileCardMini) is not { } card)
                continue;

            UIHelper.setParent(m_final, card.Owner, SetParentOption.notFullAndReset());
            card.initializeCardTest(item.itemUuid, item.itemCount, [], null);
        }

        setTouchable(true);
    }

    private void setTouchable(bool isTouchable)
    {
        m_boxButton.Interactable = isTouchable;
        m_hint.SetActive(isTouchable);
    }

    private void showLeft(int count) => m_lastCount.Text = count.ToString(CultureInfo.CurrentCulture);
}
