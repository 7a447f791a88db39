/*
 * Asks the player to confirm a price in one currency. build makes the box and notes the parts of
 * its pay button; setCurrency then writes icon and amount on it and asks UIPriceCheck whether the
 * player can pay. Until setCurrency runs, the button shows no amount.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Asks for a price. Its button answers only when the player can pay.</summary>
public partial class UIGameMsgBoxCurrency : UIMsgBox
{
    private readonly List<CurrencyButton> m_currencyButtons = [];

    /// <summary>The opener calls it at once.</summary>
    public void setCurrency(eCurrency currencyType, int currencyValue)
    {
        foreach (CurrencyButton price in m_currencyButtons)
        {
            price.icon.Sprite = GameResourceHelper.getInstance().getSprite(currencyType);
            price.value.Text = StringHelper.getCommaInt(currencyValue);
        }

        checkEnoughCurrency(currencyType, currencyValue);
    }

    /// <summary>
    /// Judges by what the player has at the moment of the call: with a price of 500 gold, 499 gives
    /// a dead button and 500 a live one.
    /// </summary>
    public void checkEnoughCurrency(eCurrency currencyType, int currencyValue)
    {
        // Null means that the server gave no usable answer, and the button stays as it was.
        if (UIPriceCheck.hasEnough(currencyType, currencyValue) is { } isEnough)
            m_currencyButtons.ForEach(price => price.button.setInteractable(isEnough));
    }

    [Template("UI/Prefab/UIMsgBoxCurrency")]
    private static SceneObject build()
    {
        var box = new UIGameMsgBoxCurrency();
        FaceButton pay = Ui.byEnter(Ui.priceButton("Ok", RectTransform.At(Anchor.Bottom, 142f, 32f, 250f, 76f), "Cash", "", box.onOk));
        box.m_ok = pay;
        box.m_currencyButtons.Add(new CurrencyButton(
            pay.icon, pay.text, Ui.interactable(pay)));
        return Ui.asWindow(box, Ui.window("UIMsgBoxCurrency", 640f, 380f, "", null,
            Ui.ribbon("Ribbon", RectTransform.At(Anchor.Top, 0f, 30f, 440f, 70f), "", out box.m_title),
            box.m_body = Ui.paragraph("Body", RectTransform.Fill(48f, 60f, 48f, 124f), "", 26f, align: Anchor.Center),
            box.m_cancel = Ui.button("Cancel", RectTransform.At(Anchor.Bottom, -142f, 32f, 250f, 76f), StringHelper.get("common_cancel"), box.onCancel, eButtonLook.Quiet),
            pay));
    }

    /// <summary>The parts of a price button.</summary>
    private sealed record CurrencyButton(Image icon, Label value, UIInteractableButton button);
}
