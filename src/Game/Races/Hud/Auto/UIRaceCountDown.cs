/*
 * Shows one number a second, each with a sound, a message and a spring from 1.7 times its size,
 * and then switches the world scene to the running race. beginCountDownCase starts this by itself;
 * coUpdate can also be run inside another routine.
 */
using System.Collections;
using System.Globalization;
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Races;

/// <summary>Three, two, one: the start of a race that the player watches.</summary>
public partial class UIRaceCountDown : UIRaceObject
{
    private const int From = Define.MAX_RACE_COUNT_DOWN;

    private Label m_count = null!;

    public void beginCountDownCase() => StartRoutine(coUpdate());

    public IEnumerator coUpdate()
    {
        for (int count = From; count > 0; count--)
        {
            GameSoundHelper.post(eSfxId.Race_Betting_count);
            m_count.Text = count.ToString(CultureInfo.InvariantCulture);
            m_count.Transform.LocalScale = new(1.7f);
            m_count.Animate().ScaleTo(1f, 0.35f, Ease.BackOut);
            GameMsgHelper.post(new setCountDown());
            yield return Wait.Seconds(1f);
        }

        // The last number keeps its full second too: three numbers appear at 0, 1 and 2 seconds,
        // and the race runs at 3.
        GameMsgHelper.post(new SetWorldSceneCaseMsg((int)eRaceCase.Run));
    }
}
