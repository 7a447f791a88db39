/*
 * Saves the quest reward box; checkLogin chooses one only while none is set, so later logins keep
 * it.
 */
namespace Fernhoof.Missions;

public class QuestDB : LocalDB
{
    [Serialized] private LocalQuestRewardBox m_rewardBox = new();

    public LocalQuestRewardBox rewardBox => m_rewardBox;

    public void checkLogin(int chapterId)
    {
        if (m_rewardBox.isEmpty)
            m_rewardBox.create(chapterId);
    }
}
