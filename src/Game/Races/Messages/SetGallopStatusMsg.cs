namespace Fernhoof.Races;

/// <summary>The player starts a gallop (Accel) or ends it (Normal).</summary>
public class SetGallopStatusMsg(eHorseStatus gallopStatus) : Msg
{
    public eHorseStatus m_gallopStatus = gallopStatus;

    public override void action()
    {
        if (WorldScene.instance<RaceScene>() is null || UIScene.instance<IRaceHud>() is not { } hud)
            return;

        hud.setGallopDash(m_gallopStatus);
        RaceHorseHelper.instance.setMyHorseGallopStatus(m_gallopStatus);
    }
}
