/*
 * Builds the window that sells a horse slot and fills the fields for its button, price, currency
 * icon and count. The texts start out blank, since the numbers are known only once initialize has
 * run.
 */
namespace Fernhoof;

public partial class UIAddHorseSlotWindow
{
    [Template("UI/Prefab/UIAddHorseSlotWindow")]
    private static SceneObject build()
    {
        var window = new UIAddHorseSlotWindow();
        window.m_addButton = Ui.priceButton("Buy", RectTransform.At(Anchor.Bottom, 0f, 32f, 280f, 72f), "Gold", "", window.onAdd);
        // The price label and the icon are children that Ui.priceButton makes. They are found by
        // name, so a renamed child would throw here, while the window is being built.
        window.m_price = window.m_addButton.Owner.Find("Price")!.GetComponent<Label>()!;
        window.m_currency = window.m_addButton.Owner.Find("Icon")!.GetComponent<Image>()!;
        return Ui.asWindow(window, Ui.window("UIAddHorseSlotWindow", 520f, 330f, StringHelper.get("common_expansion"), window.onClose,
            Ui.icon("Stall", RectTransform.At(Anchor.Top, 0f, -56f, 96f, 96f), "icon_stable"),
            window.m_currentSlotCount = Ui.label("Count", RectTransform.TopBar(44f, 40f, 40f, 156f), "", 26f),
            window.m_addButton));
    }
}
