/*
 * Request to change a horse's condition, carrying the ad flag, feed row, event and value; the
 * reply holds only the uuid and a value.
 */
namespace Fernhoof;

public class C2S_AddHorseCondition : C2S
{
    public bool isShowAd;
    public string horseUuid = "";
    public int feedShopId;
    public eItemEvent eEvent;
    public float value;

    public C2S_AddHorseCondition() => m_pid = (int)eProtocol.AddHorseCondition;
}

public class S2C_AddHorseCondition : S2C
{
    public string horseUuid = "";
    public float value;
}
