/*
 * Asks the server for the login reward status as the button starts and, if tomorrow's gift is
 * still to be announced, hangs a preview of it on the button. The click does not depend on that
 * answer; it just opens the reward window.
 */
namespace Fernhoof;

/// <summary>The way to the gifts of the week; once a day it shows what tomorrow brings.</summary>
public class UILoginRewardButton : Component
{
    public SceneObject m_tommorrowLoginRewardPosition = null!;

    public void onClick() => GameUIHelper.getInstance().openLoginRewardWindow(isQueue: false);

    protected override void OnStart()
    {
        base.OnStart();
        GameServer.getInstance().requestGetLoginRewardStatus(s2c =>
        {
            // The answer comes through a callback, so the button is checked for being alive first.
            // A gift whose day equals showTomorrowLoginRewardDay gets no preview.
            if (this.IsAlive()
                && s2c.loginRewards.getTomorrowReward() is { } tomorrow
                && GameTableHelper.instance.getRow<LoginRewardRow>(eTable.LoginReward, tomorrow.loginRewardRowId) is { } row
                && row.day != s2c.showTomorrowLoginRewardDay)
            {
                loadTomorrowLoginReward(row.rewardId, row.rewardCount, row.day);
            }
        });
    }

    private void loadTomorrowLoginReward(int itemId, int itemCount, int day)
    {
        if (GameResourceHelper.getInstance().instantateNotPool<UITomorrowLoginReward>((int)eResource.UITomorrowLoginReward) is not { } preview)
            return;

        preview.initialize(itemId, itemCount, day);
        UIHelper.setParent(m_tommorrowLoginRewardPosition, preview, SetParentOption.notFullAndReset());
    }
}
