using Engine.Scenes;

namespace Fernhoof.Look.Scenes;

/// <summary>What the farm's own buttons open: options, missions, daily gifts, buildings.</summary>
public static class ProgressWindows
{
    private static GameUIHelper Windows => GameUIHelper.getInstance();

    [SceneSource("window/options")]
    public static IEnumerable<SceneObject> Options() => FarmStage.Show(static () => Windows.openOptionWindow(isHighlightCloud: false));

    /// <summary>State "done" has one that can be claimed.</summary>
    [SceneSource("window/missions")]
    public static IEnumerable<SceneObject> Missions() => FarmStage.Show(static () =>
    {
        FarmHorseController.getInstance().requestRefreshMission();
        if (Stage.Has("done"))
            GameServer.getInstance().requestProgressMission(eMission.AnyRace, 1, 1, false);
        Windows.openMissionWindow(0);
    });

    /// <summary>State "later": one gift and one mission taken, the other done, and the chest full.</summary>
    [SceneSource("window/quests")]
    public static IEnumerable<SceneObject> Quests() => FarmStage.Show(static () =>
    {
        GameServer server = GameServer.getInstance();
        if (Stage.Has("later"))
        {
            server.request<S2C_GetQuestStatus>(new C2S_GetQuestStatus());
            foreach (eMission kind in Enum.GetValues<eMission>())
            {
                for (int i = 0; i < 10; i++)
                    server.requestProgressMission(kind, 5000, 1, false);
            }

            server.request<S2C_ReceiveDailyReward>(new C2S_ReceiveDailyReward());
            server.request<S2C_ReceiveDailyMissionReward>(new C2S_ReceiveDailyMissionReward());
            server.request<S2C_DebugAddBoxExp>(new C2S_DebugAddBoxExp { boxExp = 1000 });
        }

        Windows.openQuestWindow(isQueue: false);
    });

    /// <summary>State "later": on the fourth day, with two gifts taken.</summary>
    [SceneSource("window/login")]
    public static IEnumerable<SceneObject> Login() => FarmStage.Show(static () =>
    {
        GameServer.getInstance().requestGetLoginRewardStatus(static s2c =>
        {
            if (!Stage.Has("later"))
                return;

            int day = 0;
            for (var days = s2c.loginRewards.getEnumerator(); days.MoveNext() && day < 4; day++)
                days.Current.receiveStatus = day < 2 ? eReceiveStatus.Complete : eReceiveStatus.Possible;
        });
        Windows.openLoginRewardWindow(isQueue: false);
    });
}
