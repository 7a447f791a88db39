/*
 * Asks the server for the login reward status at each refresh and turns the notification on only
 * while a reward can be received.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The reward for today's visit waits.</summary>
public class UILoginRewardNotification : UIGameNotification
{
    public override void refresh()
    {
        base.refresh();
        GameServer.getInstance().requestGetLoginRewardStatus(s2c => setActive(s2c.loginRewards.isEnableReceive()));
    }
}
