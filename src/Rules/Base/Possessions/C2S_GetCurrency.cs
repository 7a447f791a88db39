namespace Fernhoof.Base;

/// <summary>Every price asks for it. The rule stands with the possessions, in Items.</summary>
public class C2S_GetCurrency : C2S
{
    public C2S_GetCurrency() => m_pid = (int)eProtocol.GetCurrency;
}

public class S2C_GetCurrency : S2C
{
    public long gold;
    public long cash;
}
