/*
 * Hands the gauge and its charge to the race interface, and does nothing without a race scene or
 * an interface.
 */
namespace Fernhoof.Races;

/// <summary>A tap filled the gallop gauge.</summary>
public class ChargeGallopGaugeMsg(eGallopGauge gallopType, float chargeCount) : Msg
{
    public eGallopGauge m_gallopType = gallopType;
    public float m_chargeCount = chargeCount;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not null)
            UIScene.instance<IRaceHud>()?.setGallopGauge(m_gallopType, m_chargeCount);
    }
}
