/*
 * Resets the shop's horses, free or not; the reply lists the horses before and after, and a
 * currency item that may be null.
 */
namespace Fernhoof;

public class C2S_ResetShopHorse : C2S
{
    public bool isFree;

    public C2S_ResetShopHorse() => m_pid = (int)eProtocol.ResetShopHorse;
}

public class S2C_ResetShopHorse : S2C
{
    public List<LocalMyHorse> beforeHorses = [];
    public List<LocalMyHorse> newHorses = [];
    public CoolTimeListener.RegistCallback? cb;
    public LocalBaseItem? currencyItem;
}
