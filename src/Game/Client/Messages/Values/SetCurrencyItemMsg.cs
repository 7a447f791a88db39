/*
 * Passes a currency change on to CurrencyValueBroadcaster when the message runs.
 */
using Fernhoof.Widgets;

namespace Fernhoof.Client;

/// <summary>Gold or gems were earned or spent.</summary>
public class SetCurrencyItemMsg(eCurrencyValueId valueId, LocalBaseItem item, SceneObject? eventStartObject, bool isPlaySfx) : Msg
{
    public eCurrencyValueId m_valueId = valueId;
    /// <summary>
    /// This is the record itself, not a copy: a count changed before the message runs is the one
    /// passed on.
    /// </summary>
    public LocalBaseItem m_item = item;
    public SceneObject? m_eventStartObject = eventStartObject;
    public bool m_isPlaySfx = isPlaySfx;

    public override void action() => CurrencyValueBroadcaster.instance.startEvent(m_valueId, m_item, m_eventStartObject, m_isPlaySfx);
}
