/*
 * Announces self play with a SetHorseSelfPlayMsg once the farm has gone untouched for a set time,
 * and takes it back on the next press. A routine held in m_coCheck does the waiting: a press stops
 * it and a release starts it again from zero, so a finger held down does not count as absence.
 * While self play is on, neither a release nor the end of a pause starts a wait.
 */
using System.Collections;
using Engine.Input;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>Lets the horses play on their own when nobody has touched the farm for a while; the next touch ends that.</summary>
public class UIFarmScreenModeChecker : Component
{
    private bool m_isHorseSelfPlay;
    private Routine? m_coCheck;
    private float m_selfPlayWaitTime = 30f;
    private bool m_isPause;

    public void initialize()
    {
        m_isHorseSelfPlay = false;
        m_isPause = false;
        setSelfPlayWaitTime();
        startCheck();
    }

    public void setSelfPlayWaitTime()
    {
        // A table value of zero or less is ignored, and the wait stays at 30 seconds or at what
        // was last set.
        if (GameTableHelper.instance.getConstantValue<float>(eConstantId.HorseSelfPlayWaitTime) is var seconds and > 0f)
            m_selfPlayWaitTime = seconds;
    }

    /// <summary>Counts from the beginning.</summary>
    public void startCheck()
    {
        // Without this an earlier routine would run on beside the new one and switch self play on
        // too soon.
        stopCheck();
        m_coCheck = StartRoutine(coCheck(m_selfPlayWaitTime));
    }

    public void stopCheck()
    {
        m_coCheck?.Stop();
        m_coCheck = null;
    }

    public void pause(bool isPause)
    {
        m_isPause = isPause;
        // A pause that ends during self play starts no wait; the next press ends self play and its
        // release starts one.
        if (!isPause && !m_isHorseSelfPlay)
            startCheck();
        else
            stopCheck();
    }

    public void setHorseSelfPlay(bool isHorseSelfPlay)
    {
        if (Logx.isActive)
            Logx.trace("setHorseSelfPlay {0}", isHorseSelfPlay);
        m_isHorseSelfPlay = isHorseSelfPlay;
        GameMsgHelper.post(new SetHorseSelfPlayMsg(isHorseSelfPlay));
    }

    protected override void OnUpdate()
    {
        if (m_isPause)
            return;

        if (InputState.Current.WasPressed())
        {
            // Self play ends on the press, so the release that follows finds the flag cleared and
            // starts a new wait.
            if (m_isHorseSelfPlay)
                setHorseSelfPlay(false);
            stopCheck();
        }
        else if (InputState.Current.WasReleased() && !m_isHorseSelfPlay)
        {
            startCheck();
        }
    }

    [Template("UI/Prefab/UIFarmScreenModeChecker")]
    private static SceneObject build() => new("UIFarmScreenModeChecker", new RectTransform()) { Components = [new UIFarmScreenModeChecker()] };

    /// <summary>
    /// Waits in whole periods: with 30 seconds and a window open at second 30, it looks again at
    /// second 60, even if the window closes at 31. Open windows hold it back only while
    /// FarmPause.isPastureFree is false.
    /// </summary>
    private IEnumerator coCheck(float seconds)
    {
        // Who reads a window is not away.
        do
            yield return Wait.Seconds(seconds);
        while (UIHelper.instance.windowCount > 0 && !FarmPause.isPastureFree);

        m_coCheck = null;
        setHorseSelfPlay(true);
    }
}
