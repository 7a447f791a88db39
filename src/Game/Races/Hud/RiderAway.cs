using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Lets a race wait for its rider while another program has the keyboard, as when the game is minimised.</summary>
public class RiderAway : Component
{
    private bool m_isWaiting;

    /// <summary>Who only watches may well do something else meanwhile.</summary>
    private static bool isRidden => RaceHorseHelper.instance.raceControlMode == eGameWatchType.Manual
        && WorldScene.instance<RaceScene>()?.getCurState() is (int)eRaceCase.Ready or (int)eRaceCase.CountDown or (int)eRaceCase.Run;

    protected override void OnUpdate()
    {
        if (World.IsAway && !m_isWaiting && isRidden)
        {
            // Not while something else holds the screen: then in one of the next frames.
            UIHelper.instance.openSinglePauseMsgBox();
            m_isWaiting = UIHelper.instance.isCurrentOpenPauseMsgBox();
        }
        else if (!World.IsAway && m_isWaiting)
        {
            UIHelper.instance.closePauseMsgBox();
            m_isWaiting = false;
        }
    }
}
