/*
 * Adds a shop horse by bundle uuid; the reply pairs the new horse's uuid with a bundle uuid.
 */
namespace Fernhoof;

public class C2S_AddShopHorse : C2S
{
    public string bundleUuid = "";

    public C2S_AddShopHorse() => m_pid = (int)eProtocol.AddShopHorse;
}

public class S2C_AddShopHorse : S2C
{
    public string newHorseUuid = "";
    public string bundleUuid = "";
}
