namespace Fernhoof.Client;

/// <summary>The currencies are known; counters show them without a show.</summary>
public class SetCurrencyItemFirstMsg : Msg
{
    public override void action() => Receivers.tell<ITopBar>(bar => bar.setCurrencies());
}
