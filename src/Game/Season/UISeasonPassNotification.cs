/*
 * Asks the server for the state of the season on each refresh and sets the season button, the mark
 * for waiting rewards and a countdown from the answer. show runs when that answer arrives, not
 * within refresh. Once the countdown ends, endSeason hides button and countdown and closes the
 * season window.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Season;

/// <summary>The season pass has something to give. Its button is there only while a season runs.</summary>
public class UISeasonPassNotification : UIGameNotification
{
    public SceneObject m_seasonPassButton = null!;
    public UICoolTime m_coolTime = null!;

    public override void refresh()
    {
        base.refresh();
        GameServer.getInstance().requestCallback<S2C_GetSeasonPassStatus>(new C2S_GetSeasonPassStatus(), show);
    }

    private void show(S2C_GetSeasonPassStatus s2c)
    {
        // No season (an id of 0 or less) counts as no time left, so both cases hide the button
        // below.
        long seconds = s2c.seasonId > 0 ? TimeHelper.getRemainSecond(s2c.coolTime) : 0;
        m_seasonPassButton.SetActive(seconds > 0);
        if (seconds <= 0)
            return;

        setActive(s2c.localSeasonPassRewards.isEnableAnythingReceive(s2c.passId, s2c.isUpgraded));
        // Capped before the cast, since a larger long would wrap to a wrong int.
        bool isEndNear = GameSettings.instance.seasonPass.showCoolTimeDay >= TimeHelper.secondToDay((int)Math.Min(seconds, int.MaxValue));
        m_coolTime.Owner.SetActive(isEndNear);
        if (isEndNear)
            m_coolTime.start(s2c.coolTime, endSeason);
    }

    private void endSeason()
    {
        m_seasonPassButton.SetActive(false);
        m_coolTime.Owner.SetActive(false);
        UIHelper.instance.closeWindow(nameof(eResource.UISeasonPassWindow));
    }
}
