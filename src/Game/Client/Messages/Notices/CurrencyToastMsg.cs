/*
 * Turns an amount of gold or gems into a localized text once the message runs, and posts it on the
 * bus as a positive ToastMsg.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Tells how much gold or gems came in.</summary>
public class CurrencyToastMsg(eCurrency currencyType, int count) : Msg
{
    public eCurrency m_currencyType = currencyType;
    public int m_count = count;

    public override void action()
    {
        string text = m_currencyType switch
        {
            eCurrency.Gem => StringHelper.get("system_buy_cash", m_count),
            eCurrency.Gold => StringHelper.get("system_buy_gold", m_count),
            _ => "",
        };
        // Any other currency gave an empty text, so no toast is posted.
        if (text.Length > 0)
            GameMsgHelper.post(new ToastMsg(text, isPositive: true));
    }
}
