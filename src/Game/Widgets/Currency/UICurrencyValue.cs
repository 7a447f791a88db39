namespace Fernhoof.Widgets;

/// <summary>A counter of gold or gems. While it exists it hears of every change.</summary>
public class UICurrencyValue : UIValue
{
    public eCurrency m_currencyType = eCurrency.Gold;
    public eCurrencyValueId m_id;

    public eCurrency currencyType => m_currencyType;
    public eCurrencyValueId id => m_id;

    /// <summary>Stands in for another counter from now on.</summary>
    public void changeCurrencyValue(eCurrencyValueId id)
    {
        CurrencyValueBroadcaster.instance.unregist(this);
        m_id = id;
        if (id == eCurrencyValueId.SpinGem)
            m_currencyType = eCurrency.Gem;
        CurrencyValueBroadcaster.instance.regist(this);
    }

    protected override void OnWake()
    {
        base.OnWake();
        CurrencyValueBroadcaster.instance.regist(this);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        CurrencyValueBroadcaster.instance.unregist(this);
    }
}
