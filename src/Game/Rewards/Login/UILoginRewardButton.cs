/*
 * Puts the login gift button on the farm, with a preview of tomorrow's gift beside it.
 * initializePart and each Refresh message run showTomorrow, which removes the old preview, asks
 * the server and, if there is something to show, loads a new one. m_tomorrow links these runs: it
 * holds the preview that the next one has to remove.
 */
using Fernhoof.Client;
using Fernhoof.Widgets;

namespace Fernhoof.Rewards;

/// <summary>The way to the gifts of the week; once a day it shows what tomorrow brings.</summary>
public class UILoginRewardButton : Component, IFarmOverlayPart
{
    public SceneObject m_tommorrowLoginRewardPosition = null!;

    private UITomorrowLoginReward? m_tomorrow;

    public void initializePart() => showTomorrow();

    /// <summary>Tomorrow is another day when the farm was left open over midnight.</summary>
    public void recvMessage(eMessageUI message, object? data)
    {
        if (message == eMessageUI.Refresh)
            showTomorrow();
    }

    public void onClick() => GameUIHelper.getInstance().openLoginRewardWindow(isQueue: false);

    internal static UILoginRewardButton build(RectTransform rect)
    {
        // The place for the preview is made before the button's face, which it needs as parent, so
        // it is attached in a second step.
        var button = new UILoginRewardButton { m_tommorrowLoginRewardPosition = Ui.group("Tomorrow", RectTransform.At(Anchor.Left, -84f, 0f, 10f, 10f)) };
        Button face = Ui.iconButton("Gifts", rect, "BoxExp", button.onClick, eButtonLook.Magic, tip: "common_reward_login02");
        button.m_tommorrowLoginRewardPosition.SetParent(face.Owner, keepWorld: false);
        Ui.badge(face, new UILoginRewardNotification(), eNotification.LoginReward);
        return face.Owner.Add(button);
    }

    private void showTomorrow()
    {
        // Removed before asking, so no outdated preview stays when the answer brings nothing to
        // show.
        if (m_tomorrow.IsAlive())
            m_tomorrow.Owner.Destroy();
        GameServer.getInstance().requestGetLoginRewardStatus(s2c =>
        {
            // Four things must hold: the button still exists, there is a reward for tomorrow, its
            // row is in the table, and its day differs from the one the server names as shown. If
            // tomorrow is day 3 and the answer names 3, nothing appears; if it names 2, the
            // preview does.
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

        // Remembered so that the next showTomorrow can destroy it.
        m_tomorrow = preview;
        preview.initialize(itemId, itemCount, day);
        UIHelper.setParent(m_tommorrowLoginRewardPosition, preview, SetParentOption.notFullAndReset());
    }
}
