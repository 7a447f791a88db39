namespace Fernhoof.Missions;

/// <summary>The player: level, last visit, main missions and tutorials.</summary>
public class UserDB : LocalDB
{
    [Serialized] private LevelExp m_userLevel = new(0, 0);
    [Serialized] private long m_lastLoginTime;
    [Serialized] private LocalMissions m_missions = new();
    [Serialized] private eTutorialType m_tutorialStatus;
    [Serialized] private int m_horseShopResetUserLevel;
    [Serialized] private bool m_isShowCorvantaSteam;
    [Serialized] private bool m_isNewcomer;

    public LevelExp userLevel => m_userLevel;
    public LocalMissions missions => m_missions;
    public eTutorialType tutorialStatus => m_tutorialStatus;

    /// <summary>The player's level when the horse shop last renewed its offer.</summary>
    public int horseShopResetUserLevel => m_horseShopResetUserLevel;

    /// <summary>The window about the desktop edition was shown today.</summary>
    public bool isShowCorvantaSteam { get => m_isShowCorvantaSteam; set => m_isShowCorvantaSteam = value; }

    /// <summary>
    /// On the first day the farm's screen shows what the player has come to know. Farms from before this was known have
    /// seen it all.
    /// </summary>
    public bool isNewcomer { get => m_isNewcomer; set => m_isNewcomer = value; }

    public override void initialize(string _name)
    {
        base.initialize(_name);
        m_userLevel.level = 1;
    }

    public override void checkValid() => m_missions.checkValid();

    public override void shiftTimes(TimeShift shift) => m_lastLoginTime = shift.moveDay(m_lastLoginTime);

    /// <summary>Whether the last login was on another date. False before the first one.</summary>
    public bool isNextDayLogin() => m_lastLoginTime != 0 && TimeHelper.toDate(m_lastLoginTime).Date != Clock.Current.Now.Date;

    public void checkLogin(bool isNextDayLogin)
    {
        setLoginTime();
        CheckNextChapter();
        if (isNextDayLogin)
            m_isNewcomer = m_isShowCorvantaSteam = false;
    }

    public void setLoginTime() => m_lastLoginTime = Clock.Current.Now.Ticks;

    /// <summary>
    /// Adds experience for at most one level. <paramref name="need"/> is what this level takes, <paramref name="next"/>
    /// what the one above takes; what would fill that too is lost.
    /// </summary>
    public void addExp(long need, long exp, long next)
    {
        long total = m_userLevel.exp + exp;
        if (total < need)
        {
            m_userLevel.exp = total;
            return;
        }
        m_userLevel.level++;
        m_userLevel.exp = Math.Max(0, Math.Min(total - need, next - 1));
        CheckNextChapter();
    }

    /// <summary>Opens the next chapter when this one is done and the player's level is high enough.</summary>
    public bool CheckNextChapter()
    {
        if (!m_missions.CheckNextChapter())
            return false;
        MainMissionTable table = GameTableHelper.instance.getTable<MainMissionTable>(eTable.MainMission);
        if (m_userLevel.level < table.getChapterPlayerLevel(m_missions.curMainChapter + 1))
            return false;
        m_missions.ChangeChapter();
        return true;
    }

    public void AddMainMission(int id) => m_missions.addMain(id);

    public List<LocalMainMission> GetMainMissions() => m_missions.GetMainMissions();

    public bool CheckAnyMissionPossibleComplete() => m_missions.CheckAnyMissionPossibleComplete();

    public List<int> getPossibleCompleteMissions() => m_missions.getPossibleCompleteMissions();

    public eMissionEvent progressMission(eMission missionType, int value1, int value2) =>
        m_missions.progressMission(missionType, value1, value2);

    public eMissionEvent CompleteMainMission(int id)
    {
        if (!GetMainMissions().Exists(mission => mission.id == id))
            return eMissionEvent.None;
        bool isNew = m_missions.CompleteMain(id);
        isNew |= CheckNextChapter();
        if (CheckAnyMissionPossibleComplete())
            return eMissionEvent.PossibleComplete;
        return isNew ? eMissionEvent.New : eMissionEvent.None;
    }

    public eMissionEvent refreshMainMissions() => m_missions.refreshMains();

    public void addTutorialStatus(eTutorialType tutorialType) => m_tutorialStatus |= tutorialType;

    public void setHorseShopResetUserLevel() => m_horseShopResetUserLevel = m_userLevel.level;
}
