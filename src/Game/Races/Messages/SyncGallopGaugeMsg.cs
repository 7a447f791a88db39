/*
 * Hands the interface the kind of gauge together with the gauge's value, which is read from the
 * player's horse when the message runs, not when it is made.
 */
namespace Fernhoof.Races;

/// <summary>The gallop gauge of the player's horse changed.</summary>
public class SyncGallopGaugeMsg(eGallopGauge gallopType) : Msg
{
    public eGallopGauge m_gallopType = gallopType;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is not null && UIScene.instance<IRaceHud>() is { } hud && RaceHorseHelper.instance.getMyHorse() is { } horse)
            hud.setGallopGauge(m_gallopType, horse.getMyHorseStat().gallopGauge);
    }
}
