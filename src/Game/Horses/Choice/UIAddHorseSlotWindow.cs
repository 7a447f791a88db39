/*
 * Sells one horse slot at a time. initialize takes the counts from the window data, and a press
 * sends a request whose answer brings the new counts, so nothing is added up locally. That answer
 * updates this window, then goes to the callback of whoever opened it, and what was paid is posted
 * as a currency message.
 */
namespace Fernhoof;

/// <summary>Buys room for another horse.</summary>
public partial class UIAddHorseSlotWindow : UIGameWindow
{
    private Label m_currentSlotCount = null!;
    private Label m_price = null!;
    private Image m_currency = null!;
    private Button m_addButton = null!;
    private Action<int>? m_setSlotCountCallback;

    /// <summary>What the next slot costs; null when there are no more.</summary>
    public static HorseSlotRow? findNextSlot(int slotCount) => GameTableHelper.instance.getRow<HorseSlotRow>(eTable.HorseSlot, slotCount + 1);

    public override void initialize(UIWidgetData data)
    {
        base.initialize(data);
        if (data is not UIAddHorseSlotWindowData slots)
            return;

        m_setSlotCountCallback = slots.setSlotCountCallback;
        setData(slots.horseCount, slots.slotCount);
    }

    public void onAdd() => requestAddHorseSlot();

    public void requestAddHorseSlot()
    {
        // Without a successful answer the counts, the price and the button stay as they were, and
        // the player can press again.
        if (GameServer.getInstance().request<S2C_AddHorseSlot>(new C2S_AddHorseSlot()) is not { isSuccess: true } answer)
            return;

        setData(answer.horseCount, answer.slotCount);
        m_setSlotCountCallback?.Invoke(answer.slotCount);
        // An answer without an item posts no currency message, though the new slot count has
        // already been shown and passed on.
        if (answer.item is { } paid)
            GameMsgHelper.post(new SetCurrencyItemMsg(GameHelper.getMainCurrencyValueId((eCurrency)paid.id), paid, null, true));
    }

    public void setData(int horseCount, int slotCount)
    {
        setCurrentSlotCount(horseCount, slotCount);
        setPrice(slotCount);
    }

    public void setCurrentSlotCount(int horseCount, int slotCount) =>
        m_currentSlotCount.Text = StringHelper.get("label_current_slot_count", horseCount, slotCount);

    /// <summary>Of the next slot, if there is one.</summary>
    public void setPrice(int slotCount)
    {
        // Rows are found by slot number: with 5 slots this looks for row 6. If there is none, the
        // button is disabled and the price and icon keep their last content.
        HorseSlotRow? next = findNextSlot(slotCount);
        Ui.setEnabled(m_addButton, next is not null);
        if (next is null)
            return;

        m_price.Text = StringHelper.getCommaInt(next.buyCurrencyValue);
        m_currency.Sprite = GameResourceHelper.getInstance().getSprite(next.buyCurrencyType);
    }
}
