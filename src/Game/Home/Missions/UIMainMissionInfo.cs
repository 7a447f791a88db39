/*
 * Shows one mission in full and carries out its two buttons. setMainMission writes texts and
 * rewards from the tables, then asks the server for the state, from which setProgress fills the
 * parts and chooses the button. clickMissionGo reads the parts as they were last filled, and
 * clickComplete claims the mission kept in curMission. So setMainMission has to run before either
 * button is of use.
 */
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Items;
using Fernhoof.Missions;
using Fernhoof.Widgets;

namespace Fernhoof.Home;

/// <summary>The chosen mission: who asks for it, how far it is, and what it pays.</summary>
public class UIMainMissionInfo : Component
{
    public Label m_chapterName = null!;
    public Label m_des = null!;
    public List<UIMissionProgress> m_progressList = [];
    public Image m_imgCharacter = null!;
    public Label m_textExp = null!;
    public List<UIMissionReward> m_reward = [];
    public SceneObject missionGoButton = null!;
    public SceneObject missionClearButton = null!;

    /// <summary>The mission that is shown.</summary>
    public int curMission { get; private set; }

    private static GameTableHelper tables => GameTableHelper.instance;

    public void setMainMission(int missionId)
    {
        // Set before the lookup, so a refresh or a claim goes by this id even if the tables have
        // no row for it.
        curMission = missionId;
        if (tables.getRow<MainMissionRow>(eTable.MainMission, missionId) is not { } row)
            return;

        m_chapterName.Text = StringHelper.get(row.nameId);
        // This is the text for a mission under way; setProgress replaces it once the mission can
        // be completed.
        m_des.Text = StringHelper.get(row.desStartId);
        m_textExp.Text = StringHelper.toCount(row.getExp);
        // The label's parent is the whole slot, so icon and frame vanish along with the number.
        m_textExp.Owner.Parent!.SetActive(GameServer.getInstance().canGainExp());
        m_imgCharacter.Sprite = GameResourceHelper.getInstance().getSprite(row.characterSpriteId);
        setRewards(tables.getTable<ItemBundleTable>(eTable.ItemBundleTable).findBundle(row.rewardBundleId));
        // Progress is not in the tables, so it is asked for here. Without an answer that lists
        // this mission, parts and buttons stay as they were.
        if (GameServer.getInstance().request<S2C_GetMainMission>(new C2S_GetMainMission()) is { isSuccess: true } s2c
            && s2c.mainMissions.Find(mission => mission.id == missionId) is { } state)
        {
            setProgress(row, state);
        }
    }

    /// <summary>Takes the player to where the first part that is not done can be worked on.</summary>
    public void clickMissionGo()
    {
        UIHelper.instance.closeWindow(nameof(eResource.UIMissionWindow));
        // Hidden parts are left out because they may still hold data of a mission shown earlier.
        if (m_progressList.Find(static part => part.Owner.ActiveSelf && !part.isComplete) is { } open)
            MissionWay.go(open.missionType, open.missionId);
    }

    /// <summary>Chests are opened before the player's eyes, one after the other.</summary>
    public void clickComplete()
    {
        // Null means that nothing was paid, so no chest is opened.
        if (FarmHorseController.getInstance().requestCompleteMainMission(curMission, getRewardIcons()) is not { } paid)
            return;

        foreach (LocalBaseItem chest in paid.rewardItems.Where(static item => item.parentsType == (int)eItem.Box))
        {
            // Each single chest gets a call of its own, so a count of 3 queues three windows.
            for (int i = 0; i < chest.count; i++)
                GameUIHelper.getInstance().openChestWindow(chest.uuid, chest.id, eBoxOpenType.ShopOpen, isQueue: true);
        }
    }

    public List<SceneObject> getRewardIcons() => [.. m_reward.Select(static reward => reward.icon)];

    private void setRewards(List<ItemBundleRow> bundle)
    {
        // The number of slots is fixed: with four slots and two items the last two are hidden, and
        // a fifth item would not be shown.
        for (int i = 0; i < m_reward.Count; i++)
        {
            m_reward[i].Owner.SetActive(i < bundle.Count);
            if (i < bundle.Count)
                m_reward[i].setReward(bundle[i].itemId, bundle[i].itemCount);
        }
    }

    private void setProgress(MainMissionRow row, LocalMainMission state)
    {
        for (int i = 0; i < m_progressList.Count; i++)
        {
            // A part needs both a mission id in the table row and a state from the server. The
            // lists are matched by position, so missionCounts must have an entry for each part
            // that is shown.
            bool isPart = i < row.missionIds.Count && i < state.localMissions.Count;
            m_progressList[i].Owner.SetActive(isPart);
            if (isPart)
                m_progressList[i].set(state.localMissions[i].id, state.localMissions[i].progress, row.missionCounts[i]);
        }

        // The mission's own check decides, not the parts on the screen. Exactly one of the two
        // buttons is left visible.
        bool isDone = state.CheckPossibleComplete();
        if (isDone)
            m_des.Text = StringHelper.get(row.desEndId);
        missionGoButton.SetActive(!isDone);
        missionClearButton.SetActive(isDone);
    }
}
